/*
 * Plays the sect war through real client requests against test worlds whose clock the tests move
 * by hand. A Warrior couples a client with its world: gm orders bring the war to a wanted stage,
 * requests fight it, and `read` looks at the server's own state. The first test walks one war from
 * its opening to the next one, and the later ones each start a fresh world for a single rule. Time
 * passes in a test when the clock is shifted, so waiting for robots means shifting it step by
 * step.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, onTestFinished, test } from 'vitest';
import { BossRefusal } from '@/core/const/contest/boss';
import { MaterialType, ResourceId } from '@/core/const/items';
import { TitleId } from '@/core/const/lineup/attire';
import { RAID_MAP, WarLine, WarLog, WarMail, WarRefusal } from '@/core/const/sect/jzlx';
import { SectRefusal } from '@/core/const/sect/sect';
import { msgJuezhanlingxiao as msg, msgScene, msgSect } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import { DAY, MINUTE } from '../../kit/calendar';
import type { Role } from '../../kit/Role';
import { titleRecord } from '../../ledger/lineup/titles';
import { countOf } from '../../ledger/pay';
import { mailsOf } from '../../ledger/social/mail';
import { scenes } from '../../scene/Scenes';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';
import type { World } from '../../World';
import { warOf } from '../../war/war';

const MERIT = 100000014;
const HALL_MAP = 21301;
const LONG = { timeout: 60_000 };

/**
 * A test player. What he does goes through `client` like any player's request, while `read`
 * bypasses the protocol and sees what the server holds, also what it has not told him.
 */
class Warrior {
  constructor(
    readonly world: World,
    readonly client: TestClient,
  ) {}

  static async enter(world: World, account: string, ...orders: string[]): Promise<Warrior> {
    const warrior = new Warrior(world, await TestClient.enter(world, account));
    await warrior.gm(...orders);
    return warrior;
  }

  /**
   * The orders run one after another, because later ones build on earlier ones: 'war attack' needs
   * the raid that 'war gather' has called.
   */
  async gm(...lines: string[]): Promise<void> {
    for (const line of lines) await this.client.gm(line);
  }

  /**
   * The look happens inside a turn of the world; the role must exist there, or `look` is handed
   * undefined.
   */
  read<T>(look: (role: Role) => T): T {
    return this.world.turn(turn => look(turn.role(this.client.role.uid)!));
  }

  owned = (id: number) => this.read(role => countOf(role, { t: MaterialType.Resource, id }));
  mails = (id: WarMail) => this.read(role => mailsOf(role).filter(mail => mail.id === id)).length;
  war = () => this.client.ask(msg.CSJuezhanlingxiaoQuery);
  goTo = (sceneId: number) => this.client.ask(msgScene.CSSceneEnter, { sceneId });
  /**
   * Undefined once no foe is left on the map, which the loops take as their end. The role has to
   * stand on a map when this is called.
   */
  foe = () => this.read(role => scenes(role.turn).of(role)!.npcs[0]?.npcUid);

  /**
   * Enters the map and strikes its first foe until none is left. A rejected fight ends the loop
   * with an error, which the test with the weak raider swallows on purpose.
   */
  async clearMap(mapId: number, fight: RequestType<{ npcUid: number }>): Promise<void> {
    await this.goTo(mapId);
    while (this.foe()) await this.client.ask(fight, { npcUid: this.foe() });
  }

  /** Lets the seconds pass, for half an hour at most; tells how many it took. */
  watch(isOver: () => boolean): number {
    // The condition is asked before each step, so 0 comes back when it already holds. Reaching
    // 1800 raises no error; callers check the outcome themselves.
    let seconds = 0;
    for (; !isOver() && seconds < 1800; seconds++) this.world.shiftClock(1000);
    return seconds;
  }

  /** Calls a raid, waits for the robots and leads it. */
  async startRaid(sid: string): Promise<void> {
    // The order matters: a raid is launched, gathers for 4 × 2 = 8 seconds, is sent to attack, and
    // only then can be entered.
    await this.client.ask(msg.CSJuezhanlingxiaoMassLaunch, { sid });
    for (let waits = 0; waits < 4; waits++) this.world.shiftClock(2000);
    await this.client.ask(msg.CSJuezhanlingxiaoMassAttack, { sid });
    await this.client.ask(msg.CSJuezhanlingxiaoMassEnter, { sid });
  }

  async raid(sid: string): Promise<void> {
    await this.startRaid(sid);
    await this.clearMap(RAID_MAP, msg.CSJuezhanlingxiaoMassBattle);
  }
}

/** A day of January 2030 in the world's zone; the home server opened on the 2nd. */
function setClock(world: World, day: number, clock: string): void {
  // Day 4 at '06:00' becomes 2030-01-04T06:00+08:00; without the padding a one-digit day would not
  // be a valid ISO date.
  const time = Date.parse(`2030-01-${String(day).padStart(2, '0')}T${clock}+08:00`);
  // The clock takes a difference, not a time, so the world's present moment is subtracted.
  world.shiftClock(time - world.turn(turn => turn.now));
}

test('a whole war on the clock, with a restart in the middle, pays every reward once', LONG, async () => {
  // The world is kept in a file here, since a second world has to open the same data after the
  // restart. The folder is removed when the test ends, whether it passes or fails.
  const folder = mkdtempSync(join(tmpdir(), 'war-'));
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }));
  const dataFile = join(folder, 'world.db');
  let world = await openTestWorld({ dataFile });
  let rich = await Warrior.enter(world, 'rich');
  expect(await rich.war()).toMatchObject({ isOpen: false, isOpened: false });

  // With the opening on the 2nd counted as day one, the 4th is the third day, on which the first
  // war begins. At six it is announced, but the cities still refuse to be entered.
  setClock(world, 4, '06:00');
  expect(rich.client.heard('SCJuezhanlingxiaoBegin').map(({ islands }) => islands.length)).toEqual([4]);
  expect(await rich.client.codeOf(msg.CSJuezhanlingxiaoCityEnter)).toBe(WarRefusal.OutOfHours);

  setClock(world, 4, '08:30');
  // Noted before the first city, so that the gain can be compared with what the client was shown.
  const merit = rich.owned(MERIT);
  for (const mapId of [21001, 21002, 21003, 21004, 21005]) {
    await rich.client.ask(msg.CSJuezhanlingxiaoCityEnter);
    await rich.clearMap(mapId, msg.CSJuezhanlingxiaoCityBattle);
  }
  const ends = rich.client.heard('SCJuezhanlingxiaoCityWarEnd');
  const shown = ends.flatMap(end => [...end.awards, ...end.sectAwards]).filter(({ id }) => id === MERIT);
  // Five cities, each ending with the player's sect in first place with the same score.
  expect(ends.map(({ sectName, rank, score }) => [sectName, rank, score])).toEqual(
    Array(5).fill(['万宝楼', 1, 1500]),
  );
  // The merit gained equals the sum of the awards shown, personal and for the sect together. With
  // no City or Capture mail beside it, nothing was paid a second way.
  expect(rich.owned(MERIT) - merit).toBe(shown.reduce((sum, { n }) => sum + n, 0));
  expect(rich.mails(WarMail.City) + rich.mails(WarMail.Capture)).toBe(0);
  // The guards belong to this war: the check on the 25th expects isDefned to be false again.
  await rich.client.ask(msg.CSJuezhanlingxiaoMassDefend);

  setClock(world, 5, '12:05');
  await rich.goTo(21105);
  await rich.client.ask(msg.CSJuezhanlingxiaobossBattle);
  // The snapshot is taken after a blow that has left the boss wounded, so the comparison after the
  // restart also covers his lost hp.
  const before = await rich.war();
  expect(before.bossBriefly!.hp).toBeLessThan(before.bossBriefly!.hpmax);

  // The first world is closed before the second opens the same data file; whatever the war still
  // knows afterwards must have been stored there.
  world.close();
  world = await openTestWorld({ dataFile });
  rich = await Warrior.enter(world, 'rich');
  expect(await rich.war()).toEqual(before);
  await rich.goTo(21105);
  // The boss keeps his wounds between fights, so reviving and striking again brings him down in
  // the end; bossBriefly disappears with him.
  while ((await rich.war()).bossBriefly) {
    await rich.client.ask(msg.CSJuezhanlingxiaobossRelive);
    await rich.client.ask(msg.CSJuezhanlingxiaobossBattle);
  }
  // Whoever is online gets the boss's reward as a message, and must not find it in a mail as well.
  expect([rich.client.heard('SCJuezhanlingxiaobossReward').length, rich.mails(WarMail.Boss)]).toEqual([1, 0]);

  setClock(world, 6, '08:10');
  await rich.raid(before.islands[0].sid);
  expect(rich.client.heard('SCJuezhanlingxiaoMassWarEnd')).toMatchObject([{ isWin: true }]);
  // The raid, too, pays without a mail. The two Prosperity mails stem from the two midnights
  // passed since the 4th.
  expect([rich.mails(WarMail.Raid), rich.mails(WarMail.Prosperity)]).toEqual([0, 2]);

  // Sign-up is tried on both sides of its start: refused at 19:20, accepted at 19:40. The hall is
  // fought for from 20:00.
  setClock(world, 14, '19:20');
  expect(await rich.client.codeOf(msg.CSJuezhanlingxiaoSignup)).toBe(WarRefusal.NoSignupNow);
  setClock(world, 14, '19:40');
  await rich.client.ask(msg.CSJuezhanlingxiaoSignup);
  expect((await rich.client.ask(msg.CSJuezhanlingxiaoSignupQuery)).servers).toHaveLength(2);
  setClock(world, 14, '20:00');
  await rich.client.ask(msg.CSJuezhanlingxiaoOccupyEnter);
  await rich.clearMap(HALL_MAP, msg.CSJuezhanlingxiaoOccupyBattle);
  expect(rich.client.heard('SCJuezhanlingxiaoOccupyEnd')).toMatchObject([
    { lingxiaoOccupy: { sectName: '万宝楼' } },
  ]);
  expect(rich.mails(WarMail.Hall)).toBe(1);

  // The player is offline from here to the 24th, so the end of the war and its rewards have to
  // reach him without his being there.
  rich.client.close();
  setClock(world, 24, '12:00');
  rich = await Warrior.enter(world, 'rich');
  // From noon on the 24th back to noon on the 21st, then forward to 12:01 on the 24th: three
  // midnights are crossed a second time. The mail counts below show that this pays nothing twice.
  world.shiftClock(-3 * DAY);
  world.shiftClock(3 * DAY + MINUTE);
  expect(await rich.war()).toMatchObject({
    isOpen: false,
    isOpened: true,
    lingxiaoOccupy: { sectName: '万宝楼' },
  });
  // Those of midnights that are six days past have expired into one mail.
  expect([rich.mails(WarMail.Victory), rich.mails(WarMail.Prosperity)]).toEqual([1, 6]);
  expect(rich.read(titleRecord).titleDict).toHaveProperty(String(TitleId.LordOfLingxiao));

  // The next war begins 21 days after the first. It starts with no holder of the hall, no guards
  // and no boom on the own island, while the old Victory mail stays a single one.
  setClock(world, 25, '06:00');
  const next = await rich.war();
  expect([next.isOpen, next.lingxiaoOccupy, next.isDefned]).toEqual([true, undefined, false]);
  expect(next.islands.find(({ sid }) => sid === next.mainSid)!.boom).toBe(0);
  expect(await rich.client.codeOf(msg.CSJuezhanlingxiaoCityEnter)).toBe(WarRefusal.OutOfHours);
  expect(rich.mails(WarMail.Victory)).toBe(1);
});

test('left alone, the robots take the cities and fight out the hall', LONG, async () => {
  const world = await openTestWorld();
  // Nobody is online while the clock jumps to the 15th at 09:00, so every city and the hall must
  // be settled without a player's help.
  (await TestClient.enter(world, 'rich')).close();
  setClock(world, 15, '09:00');
  const { islands, mainSid, lingxiaoOccupy } = await (await Warrior.enter(world, 'rich')).war();
  expect(islands.find(({ sid }) => sid === mainSid)!.citys.every(city => city.sect)).toBe(true);
  expect(lingxiaoOccupy).toBeDefined();
});

// A row holds the words for the title, the orders that prepare the war, the map to stand on and
// the log entry expected at the end. `test.for` hands the row over as one array, hence the
// destructuring.
test.for<[string, string[], number, WarLog]>([
  ['take a city', ['war open'], 21001, WarLog.CityTaken],
  ['slay the boss', ['war city 1', 'war boss'], 21101, WarLog.BossSlain],
  ['win a raid', ['war city 1', 'war gather', 'war attack'], RAID_MAP, WarLog.RaidWon],
])(
  'before the eyes of an idle player the robots %s, in their own time',
  LONG,
  async ([, orders, mapId, outcome]) => {
    const rich = await Warrior.enter(await openTestWorld(), 'rich', ...orders);
    await rich.goTo(mapId);
    // The player never strikes, so the foes can vanish only through the robots.
    const seconds = rich.watch(() => !rich.foe());
    // More than half a minute must go by: an outcome reckoned at once, as for a war without
    // onlookers, would fail here.
    expect(seconds).toBeGreaterThan(30);
    expect((await rich.war()).logs.map(({ id }) => id)).toContain(outcome);
  },
);

test(
  'robots sign up for a master who is too young, call to the hall, and fight it out on its map',
  LONG,
  async () => {
    // Level 79 is one below the 80 that the war asks for, so he cannot sign up himself. That the
    // hall battle is announced to him all the same shows that his sect was entered.
    const master = await Warrior.enter(await openTestWorld(), 'rich', 'level 79', 'war city 5', 'war hall');
    expect(master.client.heard('SCChatJuezhanlingxiaoNoitfy').at(-1)).toMatchObject({
      id: WarLine.HallBattle,
    });
    await master.goTo(HALL_MAP);
    // He stands by until no foe is left; only a fight that was really finished leaves a holder of
    // the hall.
    master.watch(() => !master.foe());
    expect((await master.war()).lingxiaoOccupy).toBeDefined();
  },
);

describe('the world refuses', () => {
  const { CSJuezhanlingxiaoMassLaunch: Launch, CSJuezhanlingxiaoCityEnter: Enter } = msg;
  // Another server's island, given by the name that clients see. The row about the own island uses
  // the home server's name in the same field and gets NotFound.
  const RIVAL = { sid: '7区 桃源春晓' };

  // A row reads: title, account, orders, request, its fields, expected code. Each row opens its
  // own world, so no case depends on another, and the orders go just far enough that the wanted
  // refusal is the first one met.
  test.for<[string, string, string[], RequestType<object>, object, number]>([
    ['a war that is not open', 'rich', [], Enter, {}, ResultCode.ActivityClosed],
    ['a player without a sect', 'new', ['war open'], Enter, {}, SectRefusal.NoSect],
    ['one under level 80', 'lv30', ['war open'], Enter, {}, ResultCode.LevelTooLow],
    ['a sixth city', 'rich', ['war city 5'], Enter, {}, ResultCode.AtTheLimit],
    [
      'a fight from afar',
      'rich',
      ['war open'],
      msg.CSJuezhanlingxiaoCityBattle,
      { npcUid: 1 },
      BossRefusal.NotOnTheField,
    ],
    [
      'to revive the living',
      'rich',
      ['war open'],
      msg.CSJuezhanlingxiaoCityRelive,
      {},
      BossRefusal.PlayerIsAlive,
    ],
    ["an elder's call to arms", 'lv30', ['level 80', 'war city 3'], Launch, RIVAL, ResultCode.NoRight],
    [
      'a raid on the own island',
      'rich',
      ['war city 3'],
      Launch,
      { sid: '10区 云海仙踪' },
      ResultCode.NotFound,
    ],
    ['a raid on a bare island', 'rich', ['war open'], Launch, RIVAL, WarRefusal.NoCityHeld],
    [
      'guards without a city',
      'rich',
      ['war open'],
      msg.CSJuezhanlingxiaoMassDefend,
      {},
      WarRefusal.NoCityHeld,
    ],
    [
      'a sign-up with four cities',
      'rich',
      ['war city 4', 'war signup'],
      msg.CSJuezhanlingxiaoSignup,
      {},
      ResultCode.ConditionNotMet,
    ],
    [
      'a boss that has not risen',
      'rich',
      ['war city 1'],
      msg.CSJuezhanlingxiaoBossEnter,
      {},
      ResultCode.NotFound,
    ],
  ])('%s', async ([, account, orders, type, fields, code]) => {
    const { client } = await Warrior.enter(await openTestWorld(), account, ...orders);
    expect(await client.codeOf(type, fields)).toBe(code);
  });

  test(
    "raids past the day's limits, but for that on the hall's holder, which wins nothing but the hall",
    LONG,
    async () => {
      const rich = await Warrior.enter(await openTestWorld(), 'rich', 'war city 5', 'war hall');
      const { islands, lingxiaoOccupy } = await rich.war();
      // The island that holds the hall comes first in the list, which the next line makes sure of;
      // the other two serve as ordinary targets.
      const [holder, second, third] = islands.map(({ sid }) => sid);
      expect(lingxiaoOccupy!.sid).toBe(holder);
      await rich.raid(second);
      // The same island cannot be raided twice in a day, even while a raid is left.
      expect(await rich.client.codeOf(Launch, { sid: second })).toBe(WarRefusal.PlunderedToday);
      await rich.raid(third);
      // Two raids are won by now. The third, on the holder, is let through, yet merit stays as
      // noted here and robNum stays 2; what changes is the hall's owner.
      const merit = rich.owned(MERIT);
      await rich.raid(holder);
      expect(await rich.war()).toMatchObject({ robNum: 2, lingxiaoOccupy: { sectName: '万宝楼' } });
      // Once the hall has been taken from it, the former holder is an ordinary target, and the
      // limit of two applies to it as well.
      expect([rich.owned(MERIT), await rich.client.codeOf(Launch, { sid: holder })]).toEqual([
        merit,
        WarRefusal.NoRaidsLeft,
      ]);
      // A new day lifts both limits: code 0 means that the island plundered before can be raided
      // again.
      await rich.gm('war day');
      expect(await rich.client.codeOf(Launch, { sid: second })).toBe(0);
    },
  );
});

test('who loses in a raid may not come back, and is mailed his share when the robots win it', async () => {
  const world = await openTestWorld();
  await Warrior.enter(world, 'rich', 'war city 2', 'war gather', 'war attack');
  const weak = await Warrior.enter(world, 'new', 'level 80');
  // No sect is named, yet he must land in the one that 'rich' leads, since the raid is read from
  // his own list next.
  await weak.client.ask(msgSect.CSSectApply, {});
  const [{ sid }] = (await weak.war()).masses;
  await weak.client.ask(msg.CSJuezhanlingxiaoMassEnter, { sid });
  // He is expected to be beaten; the fight that is refused afterwards rejects and breaks the loop,
  // and that error is the wanted end.
  await weak.clearMap(RAID_MAP, msg.CSJuezhanlingxiaoMassBattle).catch(() => {});
  expect(await weak.client.codeOf(msg.CSJuezhanlingxiaoMassEnter, { sid })).toBe(WarRefusal.Fought);
  await weak.client.ask(msgScene.CSSceneLeave);
  // 16 steps of 8 seconds give the robots 128 seconds to win the raid without him.
  for (let blows = 0; blows < 16; blows++) world.shiftClock(8000);
  const { logs, masses } = await weak.war();
  // The raid is gone from the list, and one mail brings the share of the raider who had already
  // left the map.
  expect([logs.at(-1)!.id, masses, weak.mails(WarMail.Raid)]).toEqual([WarLog.RaidWon, [], 1]);
});

test('in the hall only the other camp can be fought, and a beaten rival leaves the map', async () => {
  const rich = await Warrior.enter(await openTestWorld(), 'rich', 'war city 5', 'war enrol', 'war hall');
  const { players } = await rich.goTo(HALL_MAP);
  const duel = (tarUid: string) => rich.client.codeOf(msg.CSJuezhanlingxiaoOccupyPK, { tarUid });
  // Camp 0 is the player's own side; anyone in another camp may be challenged.
  const rival = players.find(({ camp }) => camp !== 0)!.uid;
  const comrade = players.find(({ camp, uid }) => camp === 0 && uid !== rich.client.role.uid)!.uid;
  // The duels run in the order written, so the third meets a rival whom the second has already
  // beaten off the map.
  expect([await duel(comrade), await duel(rival), await duel(rival)]).toEqual([
    WarRefusal.Comrade,
    0,
    BossRefusal.RivalIsGone,
  ]);
  // Noted to show that a refused revival costs no gold.
  const gold = rich.owned(ResourceId.Gold);
  expect(await rich.client.codeOf(msg.CSJuezhanlingxiaoOccupyRelive)).toBe(BossRefusal.PlayerIsAlive);
  expect(rich.owned(ResourceId.Gold)).toBe(gold);
});

test.each([
  ['the map', (raider: Warrior) => raider.client.ask(msgScene.CSSceneLeave)],
  ['the sect', (raider: Warrior) => raider.client.ask(msgSect.CSSectQuit)],
])('an attack is lost a minute after its last raider has left %s', async (_what, leave) => {
  const world = await openTestWorld();
  await Warrior.enter(world, 'rich', 'war city 2', 'war gather', 'war attack');
  const last = await Warrior.enter(world, 'new', 'level 80');
  await last.client.ask(msgSect.CSSectApply, {});
  const [{ sid }] = (await last.war()).masses;
  await last.client.ask(msg.CSJuezhanlingxiaoMassEnter, { sid });
  // Marks everybody but this player as dead, directly in the server's state, so that he alone
  // keeps the attack alive.
  last.read(role => {
    const [raid] = warOf(role).raids;
    raid.deadUids = raid.uids.filter(uid => uid !== role.uid);
  });
  // Longer than the minute of grace: as long as he is in, the raid has to stand.
  world.shiftClock(2 * MINUTE);
  expect((await last.war()).masses).toHaveLength(1);
  await leave(last);
  // Now 70 seconds pass without him, in two steps, and the raid must be gone.
  world.shiftClock(10_000);
  world.shiftClock(MINUTE);
  expect(last.read(role => warOf(role).raids)).toEqual([]);
});
