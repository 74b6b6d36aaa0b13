/*
 * Plays the shared field bosses, the duels fought around them and the VIP bosses through test
 * clients, and checks what those clients are told, paid and refused. A test opens its own world,
 * puts accounts on a boss's field with `enter`, and sets the scene with gm orders: `boss 1 10100
 * 1` leaves that world boss one per cent of its life. The steps within a test depend on each
 * other, since a fight that doesn't kill leaves the player down and may already have cost an
 * attempt. Robots act on the same fields by chance, so where they take part the tests check who
 * was paid or ranked, not exact damage.
 */
import { expect, test } from 'vitest';
import { BOSS_SPOILS_MAIL, BossRefusal, BossType, type FieldKind } from '@/core/const/contest/boss';
import { MaterialType } from '@/core/const/items';
import { msgScene, msgVipboss } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { BOSS_WIRES } from '@/services/boss/bossWires';
import { DAY } from '../../kit/calendar';
import { grant, hindranceOf } from '../../ledger/grant';
import { timesLeft } from '../../ledger/times';
import { openTestWorld } from '../../testing/openTestWorld';
import { replayRecord } from '../../testing/replayRecord';
import { TestClient } from '../../testing/TestClient';
import type { World } from '../../World';

const { WorldBoss, MingYuBoss } = BossType;
const world = BOSS_WIRES[WorldBoss];
const mingyu = BOSS_WIRES[MingYuBoss];
/**
 * The id alone doesn't tell the boss: 10000 is used below both with the world boss wires and with
 * the mingyu ones.
 */
const bossId = 10000;

/**
 * Logs in and enters the map named in the boss's row, because the server finds the raid by the map
 * on which the role stands. The account 'new' is raised to level 50 first, so that the level check
 * before a fight lets it through.
 */
async function enter(place: World, account: string, kind: FieldKind, id = bossId) {
  const client = await TestClient.enter(place, account);
  if (account === 'new') await client.gm('level 50');
  const sceneId = place.tables.bossContainer.getBossInfoById(kind, id)!.map;
  const scene = await client.ask(msgScene.CSSceneEnter, { sceneId });
  return Object.assign(client, { scene, uid: client.role.uid });
}

/**
 * Goes second by second, for tests in which robots must get many turns to act; elsewhere the clock
 * jumps in one step.
 */
function pass(place: World, seconds: number): void {
  for (let second = 0; second < seconds; second++) place.shiftClock(1000);
}

/**
 * Counter 28 is the one that world boss fights spend, and 67 the one for mingyu bosses.
 */
const attemptsOf = (place: World, uid: string, counter: number) =>
  place.turn(turn => timesLeft(turn.role(uid)!, counter));

test('two players wear one world boss down; both are paid, the killer more, and it comes back whole', async () => {
  const place = await openTestWorld();
  // One that the weaker player hurts, but can't kill in two fights.
  const bossId = 10100;
  const weak = await enter(place, 'lv30', WorldBoss, bossId);
  const strong = await enter(place, 'rich', WorldBoss, bossId);
  await weak.gm('level 40');
  await weak.ask(world.battle, { bossId });
  const { hp, hpmax, leaderBoard } = strong.heard('SCWorldbossChange')[0].boss;
  // The board has a single entry, so the weak player's hurt must account for the whole loss of
  // life.
  expect(leaderBoard.map(entry => entry.hurt)).toEqual([hpmax - hp]);
  expect(await weak.codeOf(world.battle, { bossId })).toBe(BossRefusal.PlayerIsDown);
  // Reviving works only on the fallen: the first call brings him back, and the second is refused
  // because he is alive.
  await weak.ask(world.relive, { bossId });
  expect(await weak.codeOf(world.relive, { bossId })).toBe(BossRefusal.PlayerIsAlive);
  await weak.ask(world.battle, { bossId });

  // One per cent of life is left, so that the strong player's next fight is the last blow.
  await strong.gm(`boss 1 ${bossId} 1`);
  await strong.ask(world.battle, { bossId });
  const [[share], [kill]] = [weak, strong].map(client => client.heard('SCWorldbossDead'));
  expect([share.killerUid, share.awards.length, share.killAwards.length, kill.killAwards.length]).toEqual([
    strong.uid,
    4,
    0,
    2,
  ]);
  // He fought twice but joined once, and only joining costs an attempt at a world boss.
  expect(attemptsOf(place, weak.uid, 28)).toBe(4);
  expect(await strong.codeOf(world.battle, { bossId })).toBe(BossRefusal.BossIsDown);

  place.shiftClock(180_000);
  // The new life starts from nothing: full health, an empty board, and players who count as not
  // having joined.
  expect(weak.heard('SCWorldbossChange').at(-1)!.boss).toMatchObject({ hp: hpmax, leaderBoard: [] });
  expect([
    weak.heard('SCWorldbossReborn').length,
    weak.heard('SCWorldbossPlayerChange').at(-1)!.player.isJoin,
  ]).toEqual([1, false]);
});

test('a full bag keeps nobody from the last blow, and its share comes by mail', async () => {
  const place = await openTestWorld();
  const client = await enter(place, 'rich', MingYuBoss);
  const { equipMap, marketMap } = place.tables.materialContainer;
  client.act(role => {
    for (const [t, rows] of [
      [MaterialType.Equip, equipMap],
      [MaterialType.Market, marketMap],
    ] as const) {
      const item = { t, id: rows.values()[0].cfgData.id, n: 1 };
      // Fills each part of the bag one item at a time until the ledger reports a hindrance,
      // without needing to know how much it holds.
      while (!hindranceOf(role, [item])) grant(role, [item]);
    }
  });
  await client.gm(`boss 2 ${bossId} 1`);
  expect(await client.codeOf(mingyu.battle, { bossId })).toBe(0);
  const mails = client.heard('SCMailAddNotice').flatMap(notice => notice.addMails);
  // The equality also shows that the spoils came in one mail and that nothing else was sent.
  expect(mails.map(({ id }) => id)).toEqual([BOSS_SPOILS_MAIL]);
});

test('a boss that outlasts a strong player is seen to strike his whole side down', async () => {
  const place = await openTestWorld();
  const client = await enter(place, 'rich', WorldBoss, 11200);
  await client.gm('level 150');
  const { battle } = await client.ask(world.battle, { bossId: 11200 });
  const { faults, lives } = replayRecord(place.tables, battle);
  // No faults in the replay, and just one fighter with life left, which is the boss.
  expect([faults, [...lives.values()].filter(life => life > 0).length]).toEqual([[], 1]);
});

test('robots rank, raise the shield and finish a world boss; who has left is paid by mail', async () => {
  const place = await openTestWorld();
  const client = await enter(place, 'new', WorldBoss);
  // One fight makes him a joiner. Without it the robots would stop short of the last blow, and no
  // share would be due to him.
  await client.ask(world.battle, { bossId });
  await client.gm('boss 1 10000 21');
  pass(place, 20);
  const { leaderBoard, immuneTime } = client.heard('SCWorldbossChange').at(-1)!.boss;
  expect([leaderBoard[0].nick !== client.role.nick, immuneTime > 0]).toEqual([true, true]);
  // Robots may have struck him down or left him alone, so `codeOf` is used and its answer ignored.
  // He has to be alive for the next check, as a fallen player is refused before the shield is
  // looked at.
  await client.codeOf(world.relive, { bossId });
  expect(await client.codeOf(world.battle, { bossId })).toBe(BossRefusal.Shielded);

  await client.ask(msgScene.CSSceneLeave);
  // With nobody left on the field for a minute after the last blow, the tick fells the boss in a
  // robot's name. The client is paid by mail and hears no death notice.
  place.shiftClock(60_000);
  const mails = client.heard('SCMailAddNotice').flatMap(notice => notice.addMails);
  expect([
    mails.filter(mail => mail.id === BOSS_SPOILS_MAIL).length,
    client.heard('SCWorldbossDead'),
  ]).toEqual([1, []]);
});

test('robots leave the last blow at a mingyu boss to people, and only that blow costs an attempt', async () => {
  const place = await openTestWorld();
  const [killer, other] = [await enter(place, 'rich', MingYuBoss), await enter(place, 'new', MingYuBoss)];
  await other.ask(mingyu.battle, { bossId });
  await killer.gm('boss 2 10000 5');
  // A robot takes at most a quarter of what is left here, so even 120 seconds can't bring the boss
  // to zero. The killer hasn't fought yet, so robots don't pick him as a victim and he is still
  // standing for his blow.
  pass(place, 120);
  await killer.ask(mingyu.battle, { bossId });
  const paid = [killer, other].map(client =>
    client.heard('SCMingyubossDead').map(death => death.awards.length > 0),
  );
  // Both hear of the death, but only the killer's notice holds awards. He has one attempt fewer
  // than the other player, whose fight was free because it didn't kill.
  expect([paid, attemptsOf(place, killer.uid, 67), attemptsOf(place, other.uid, 67)]).toEqual([
    [[true], [false]],
    2,
    3,
  ]);
  const firstKills = other.heard('SCActivityChange').flatMap(notice => notice.activityDict[21101] ?? []);
  expect(firstKills.at(-1)?.act20?.serverKillDict).toEqual({ 1001: killer.role.nick });
});

test("a duel's loser is dead by the winner's hand, and can't be attacked again", async () => {
  const place = await openTestWorld();
  const [weak, strong] = [await enter(place, 'new', WorldBoss), await enter(place, 'rich', WorldBoss)];
  await strong.ask(world.pk, { tarUid: weak.uid });
  expect(weak.heard('SCWorldbossPlayerChange')[0].player.killerName).toBe(strong.role.nick);
  // The three targets are one already beaten, the attacker himself, and a uid that belongs to
  // nobody.
  const codes = [weak.uid, strong.uid, '404'].map(tarUid => strong.codeOf(world.pk, { tarUid }));
  expect(await Promise.all(codes)).toEqual([
    BossRefusal.RivalIsDown,
    BossRefusal.RivalIsGone,
    BossRefusal.RivalIsGone,
  ]);
});

// The columns are the field entered, the boss asked for, a gm order and the expected refusal.
// `times 28 5` uses up the attempts, while `times 28 0` leaves them whole and so serves as an
// order without effect on the case.
test.each([
  ['a boss above his level', 10500, 10500, 'times 28 0', ResultCode.LevelTooLow],
  ["another field's boss", 10100, bossId, 'times 28 0', BossRefusal.NotOnTheField],
  ['after a kick', bossId, bossId, 'kick', BossRefusal.NotOnTheField],
  ['without attempts', bossId, bossId, 'times 28 5', ResultCode.NoTimesLeft],
  ['before the function opens', bossId, bossId, 'task 30', ResultCode.NotOpen],
])('a player may not fight %s', async (_, fieldId, asked, order, code) => {
  const client = await enter(await openTestWorld(), 'lv30', WorldBoss, fieldId);
  await client.gm(order);
  expect(await client.codeOf(world.battle, { bossId: asked })).toBe(code);
});

test('a VIP boss needs its level, and is dead until the next day', async () => {
  const place = await openTestWorld();
  const client = await TestClient.enter(place, 'rich');
  await client.gm('vip 1');
  // At VIP 1 boss 3 is out of reach. Boss 1 is then asked for twice, and the second request must
  // already find it dead from the first.
  const codes = [3, 1, 1].map(id => client.codeOf(msgVipboss.CSVipbossBattle, { bossId: id }));
  expect(await Promise.all(codes)).toEqual([ResultCode.NotFound, 0, ResultCode.NoTimesLeft]);
  client.heard('SCVipbossBornNotify');
  place.shiftClock(DAY);
  expect(
    client
      .heard('SCVipbossBornNotify')
      .at(-1)!
      .newBoss.map(boss => boss.isDead),
  ).toEqual([false, false]);
});
