/** The world's side of the towers, the field battles, the pet islands and the team dungeon. */
import { describe, expect, test } from 'vitest';
import { TeamRefusal } from '@/core/const/adventure/teamdungeon';
import { IslandRefusal } from '@/core/const/adventure/xuanwudao';
import { ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import {
  msgImmortal,
  msgStartower,
  msgSumerutower,
  msgTeamdungeon,
  msgXuanwudao,
  msgYezhan,
} from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import { HOUR, startOfDay } from '../../kit/calendar';
import { bonusOf } from '../../team/raid';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const { CSTeamdungeonBattle, CSTeamdungeonCreate, CSTeamdungeonJoin, CSTeamdungeonQuery, CSTeamdungeonQuit } =
  msgTeamdungeon;
/**
 * The lv30 account may enter this copy, while 11050 in the table below is refused to it as too
 * high. The team tests can therefore use one id for both of their roles.
 */
const MOUNTS_AT_30 = 11030;

// Each row names a console order, a request with its fields, and the one code the request must
// come back with. A row gets a world and an lv30 role of its own, so nothing an order sets can
// reach the next row. The body sends the order for every row, so that column cannot be left empty.
test.for<[string, string, RequestType, object, number]>([
  ['a sweep below ten floors', 'towers 9 0 0', msgImmortal.CSImmortalSaodang, {}, ResultCode.ConditionNotMet],
  [
    'a sweep of no floor',
    'towers 9 0 0',
    msgSumerutower.CSSumerutowerSaodang,
    {},
    ResultCode.ConditionNotMet,
  ],
  ['a fight above the top', 'towers 0 600 0', msgStartower.CSStartowerBattle, {}, ResultCode.AtTheLimit],
  ['a tower before its task', 'task 40', msgSumerutower.CSSumerutowerBattle, {}, ResultCode.NotOpen],
  ['a target of its own choice', 'vip 1', msgYezhan.CSYezhenBattle, { uid: '9001059' }, ResultCode.NotFound],
  ['an island out of reach', 'vip 1', msgXuanwudao.CSXuanwudaoEnter, { id: 4 }, ResultCode.LevelTooLow],
  ['an encounter off the islands', 'vip 1', msgXuanwudao.CSXuanwudaoBattle, {}, IslandRefusal.NotEntered],
  ['a copy out of reach', 'vip 1', CSTeamdungeonCreate, { dungeonId: 11050 }, ResultCode.LevelTooLow],
  [
    'a team without a try',
    'times 60 9',
    CSTeamdungeonCreate,
    { dungeonId: MOUNTS_AT_30 },
    ResultCode.NoTimesLeft,
  ],
  [
    'a team that is not',
    'vip 1',
    CSTeamdungeonJoin,
    { dungeonId: MOUNTS_AT_30, teamUid: 77 },
    TeamRefusal.NoTeam,
  ],
  ['a fight without a team', 'vip 1', CSTeamdungeonBattle, {}, TeamRefusal.NotInTeam],
])('%s is refused', async ([, order, type, fields, code]) => {
  const client = await TestClient.enter(await openTestWorld(), 'lv30');
  // The star tower opens on the server's second day.
  await client.gm('time', '+1d');
  // The order follows the move to the next day, so that a counter it sets, such as the one in
  // `times 60 9`, is not cleared again by the turn of the day.
  await client.gm(order);
  expect(await client.codeOf(type, fields)).toBe(code);
});

// Saturday and Monday must pay differently, and Sunday must pay what those two pay together.
test("a sumeru sweep pays by the weekday of the world's calendar", async () => {
  const client = await TestClient.enter(await openTestWorld(), 'rich');
  const kinds = [];
  // Saturday, Sunday, Monday.
  for (const day of ['05', '06', '07']) {
    // Six o'clock lies past five, when the world's day begins, so each date counts as its own
    // weekday and not as the one before.
    await client.gm(`time 2030-01-${day} 06:00`);
    kinds.push((await client.ask(msgSumerutower.CSSumerutowerSaodang)).awards.map(({ id }) => id));
  }
  const [even, sunday, odd] = kinds;
  expect(even).not.toEqual(odd);
  // Sets are compared because neither the order of the awards nor an id that both days share
  // should matter.
  expect(new Set(sunday)).toEqual(new Set([...even, ...odd]));
});

describe('field battles', () => {
  // The rich account is given the supreme card when it is prepared. The 25 coupons are thus five
  // times an ordinary 5.
  test('pay the holder of the supreme card five times the coupons', async () => {
    const client = await TestClient.enter(await openTestWorld(), 'rich');
    const { targets } = await client.ask(msgYezhan.CSYezhanMatch);
    // The target is taken from the list that was just matched. A uid sent without such a match is
    // refused in the table above.
    const { awards } = await client.ask(
      msgYezhan.CSYezhenBattle,
      targets.find(one => one.difficulty === 1),
    );
    expect(awards.find(({ id }) => id === ResourceId.Jinquan)?.n).toBe(25);
  });

  // The counter holds uses, so coming back lowers it: ten uses less the six that return leave 4. A
  // recover time of 0 goes with it, although the counter is not yet empty.
  test('come back no more than six times a day', async () => {
    const world = await openTestWorld();
    const client = await TestClient.enter(world, 'rich');
    await client.gm('time 2030-01-05 05:30');
    await client.gm(`times ${TimesId.Yezhan} 10`);
    // Four in the morning still belongs to the world's day that began at five on the 5th. What
    // comes back here is therefore recovery over 22.5 hours and not the reset of a new day.
    await client.gm('time 2030-01-06 04:00');
    world.tick();
    // Setting the counter may have sent a notice as well, so the last one with this id is read,
    // after the tick.
    const { times } = client
      .heard('SCTimesChangeNoitce')
      .findLast(notice => notice.times.id === TimesId.Yezhan)!;
    expect([times.num, times.recoverTime]).toEqual([4, 0]);
  });
});

describe('a team', () => {
  // The rich role creates the team and so leads it. The join names no team and still has to land
  // in this one, which is why the leader must have created it first.
  async function teamOfTwo() {
    const world = await openTestWorld();
    const [leader, member] = [await TestClient.enter(world, 'rich'), await TestClient.enter(world, 'lv30')];
    await leader.ask(CSTeamdungeonCreate, { dungeonId: MOUNTS_AT_30 });
    await member.ask(CSTeamdungeonQuery, { dungeonId: MOUNTS_AT_30 });
    await member.ask(CSTeamdungeonJoin, { dungeonId: MOUNTS_AT_30 });
    return { world, leader, member };
  }
  // Asks the server anew on each call, so it can be polled until the team has changed.
  const ownTeam = async (client: TestClient) =>
    (await client.ask(CSTeamdungeonQuery, { dungeonId: MOUNTS_AT_30 })).team;

  // The three refusals come first because the battle dissolves the team: after it even the leader
  // is answered with NotInTeam.
  test('obeys only its leader, and fights one battle that pays each member by his own record', async () => {
    const { leader, member } = await teamOfTwo();
    expect(await member.codeOf(CSTeamdungeonBattle)).toBe(TeamRefusal.NotLeader);
    expect(await member.codeOf(CSTeamdungeonQuit, { uid: leader.role.uid })).toBe(TeamRefusal.NotLeader);
    expect(await member.codeOf(CSTeamdungeonCreate, { dungeonId: MOUNTS_AT_30 })).toBe(TeamRefusal.InTeam);
    await leader.ask(CSTeamdungeonBattle);
    const after = await member.ask(CSTeamdungeonQuery, { dungeonId: MOUNTS_AT_30 });
    // Takes the first push that each client heard. The leader's is `again`, for the rich role that
    // has passed this copy before, and the member's is `first`. The battle is the same, but the
    // member's leading award must be missing from the leader's.
    const [[again], [first]] = [leader, member].map(client => client.heard('SCTeamdungeonBattlePush'));
    expect(first.battle).toEqual(again.battle);
    expect(again.awards.map(({ id }) => id)).not.toContain(first.awards[0].id);
    // The query after the fight shows no team any more, and the copy is now on the member's own
    // list of passes.
    expect([after.team, after.passIds]).toEqual([undefined, [MOUNTS_AT_30]]);
    expect(await leader.codeOf(CSTeamdungeonBattle)).toBe(TeamRefusal.NotInTeam);
  });

  test('passes to the next member when its leader goes offline', async () => {
    const { leader, member } = await teamOfTwo();
    leader.close();
    // The server learns of the closed connection some time after `close` returns, so the team is
    // polled and not read once.
    await expect.poll(async () => (await ownTeam(member))?.uids).toEqual([member.role.uid]);
  });

  // The hour is a decimal, so 22.5 is half past ten in the evening. The first two rows stand on
  // either side of eleven, where two members go from no bonus to half as much again.
  test.for([
    [10.9, 2, 1],
    [11, 2, 1.5],
    [14, 3, 1.3],
    [22.5, 3, 1.8],
  ])('at %f o’clock with %i members earns %f times as much', ([hour, members, bonus]) => {
    // The day starts at five, so the clock hour is turned into hours since then: 11 becomes 6
    // hours after the start of day 22,000. Closeness is enough, since the factors are fractions.
    expect(bonusOf(startOfDay(22_000) + (hour - 5) * HOUR, members)).toBeCloseTo(bonus);
  });
});
