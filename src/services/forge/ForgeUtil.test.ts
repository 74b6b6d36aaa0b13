/*
 * Checks the forging rules against the config tables, first on seat records built by hand and then
 * through real presses in a test session. The hand-made records go through seatWith, which also
 * puts them on seat 0, because some rules take a record and others a seat number. Sessions are
 * started inside the tests, before any record is placed.
 */
import { startSession } from '@test/support/services';
import { expect, test } from 'vitest';
import { ForgeDataKey } from '@/core/const/equipment/forge';
import { EquipPart, ResourceId } from '@/core/const/items';
import { msgSeat } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';
import { FighterInfo } from '../seat/FighterInfo';
import { ForgeUtil } from './ForgeUtil';
import { CYCLE } from './forgeRules';

const { EquipStreng, EquipRefine, EquipForge } = ForgeDataKey;

/** The lead's seat with these levels along the cycle; the last one given goes for the rest. */
function seatWith(kind: ForgeDataKey, ...levels: number[]): FighterInfo {
  // Levels 8, 7 put the first part of the cycle at 8 and all others at 7.
  const partsDict = Object.fromEntries(
    CYCLE.map((part, at) => [part, { [kind]: levels[at] ?? levels.at(-1) }]),
  );
  const wire = msgSeat.Seat.decode(
    msgSeat.Seat.encode(msgSeat.Seat.create({ id: 0, heroUid: 0, partsDict })),
  );
  const record = new FighterInfo().parseJson(wire);
  // Rules that take a seat number find the record through this service, so it has to be placed
  // before they are asked.
  ServiceCenter.battleListService.setBattleInfoList(0, record);
  return record;
}

test('the cursor stands behind the last of the highest parts, and the walk runs from there', async () => {
  await startSession();
  const cursor = (...levels: number[]) =>
    ForgeUtil.getEquipStrengEffectSartIndex(seatWith(EquipStreng, ...levels), EquipStreng);
  // With all parts at 10 the last of the highest ends the cycle, so the cursor wraps to 0. With 5,
  // 5, 6, 5 it stands behind the 6, at 3.
  expect([cursor(10), cursor(11, 11, 11, 10), cursor(5, 5, 6, 5)]).toEqual([0, 3, 3]);
  const walk = (before: number[], after: number[]) =>
    ForgeUtil.getStreEffectData(seatWith(EquipForge, ...before), seatWith(EquipForge, ...after), EquipForge);
  // The old cursor is 6, behind the six parts at 1. Positions 0, 6 and 7 rose, three of eight, so
  // no full round is counted and the stop is 3 + 6 = 9; it is not wrapped to the cycle's length.
  expect(walk([1, 1, 1, 1, 1, 1, 0], [2, 1])).toEqual({ effectNum: 0, stopIndex: 9 });
  // All eight parts rose: one full round, remainder 0, and the stop falls on the old cursor, 2.
  expect(walk([1, 1, 0], [2, 2, 1])).toEqual({ effectNum: 1, stopIndex: 2 });
  expect(walk([3], [3])).toEqual({ effectNum: 0, stopIndex: 0 });
});

// Each row names only the values it is about. Refining caps at 36 for this player level, and a
// single part at 35 keeps the seat below it. The stage follows the lowest part: 8, 7 is still
// stage 0 with 7 of 8. Past the last stage the progress shows that stage's own threshold, as in 97
// of 95.
test.each([
  [EquipStreng, [0], { cost: 20, stage: 0, progress: [0, 0], atCap: false }],
  [EquipStreng, [199], { cost: 541030, next: undefined, atCap: true }],
  [EquipStreng, [200], { cost: undefined }],
  [EquipStreng, [3], { now: 91, next: 121 }],
  [EquipRefine, [36], { atCap: true }],
  [EquipRefine, [36, 36, 35, 36], { atCap: false }],
  [EquipRefine, [8, 7], { stage: 0, progress: [7, 8] }],
  [EquipRefine, [8], { stage: 1, progress: [8, 16] }],
  [EquipRefine, [158], { cost: 1229, next: 3053 }],
  [EquipRefine, [159], { cost: undefined, next: undefined }],
  [EquipForge, [22], { atCap: true }],
  [EquipForge, [98, 97], { stage: 19, progress: [97, 95] }],
  [EquipForge, [98], { cost: 201 }],
])('at player level 45, %s %j gives %j', async (kind, levels, expected) => {
  await (await startSession()).gm('level', 45);
  seatWith(kind, ...levels);
  expect({
    cost: ForgeUtil.getEquipCost(0, kind)?.n,
    now: ForgeUtil.getEquipInfo(0, kind, EquipPart.Weapon)?.att,
    next: ForgeUtil.getEquipInfo(0, kind, EquipPart.Weapon, true)?.att,
    stage: ForgeUtil.getEquipPropLevel(0, kind),
    progress: ForgeUtil.getEquipPropProgress(0, kind),
    atCap: ForgeUtil.equipStrengIsMaxLevel(0, kind),
  }).toMatchObject(expected);
});

test.each([EquipStreng, EquipRefine, EquipForge])('each press of %s adds what the parts show', async kind => {
  const session = await startSession('lv30');
  for (const id of [ResourceId.Coin, 120000013, 120000014]) await session.gm('give', id, 100_000);
  const { forgeService, playerService, heroService } = ServiceCenter;
  const sum = (values: number[]) => values.reduce((all, value) => all + value);
  const stage = () => ForgeUtil.getStages(1, kind).reached;
  const shownPower = () =>
    sum(CYCLE.map(part => ForgeUtil.getEquipSeatPower(1, kind, part))) + (stage()?.getPower() ?? 0);
  const shownAttack = () =>
    sum(CYCLE.map(part => ForgeUtil.getEquipInfo(1, kind, part)?.att ?? 0)) + (stage()?.cfgData.att ?? 0);
  const hero = () => heroService.getUserHeroByUid(ServiceCenter.battleListService.getHeroUid(1))!;
  // What remains of the player's power and the hero's attack once the forging shares are taken
  // off. It stays constant only if a press adds to the totals just what the parts and the stage
  // show.
  const rest = () => [playerService.userInfo.power - shownPower(), hero().heroProp.att! - shownAttack()];
  const [before, attack] = [rest(), shownAttack()];
  for (let press = 0; press < 6; press++) {
    forgeService[kind](1);
    // The press is not awaited, so the reply must be applied before the totals are read.
    await session.settle();
    expect(rest()).toEqual(before);
  }
  // Without this the loop would also pass if no press had raised anything.
  expect(shownAttack()).toBeGreaterThan(attack);
});

test('a jewel hole opens by VIP level or by rebirth, and a put-on tells the holes that it filled', async () => {
  const session = await startSession();
  const open = () => [0, 1, 2].map(hole => ForgeUtil.isCanPutJewel(EquipPart.Helmet, hole));
  await session.gm('level', 109);
  expect(open()).toEqual([true, false, false]);
  await session.gm('level', 110);
  expect(open()).toEqual([true, false, true]);
  // Part 1 ends with fewer jewels, so it is left out although hole 0 changed. Part 2 has a new
  // jewel in hole 1 and a filled hole 2; part 3 fills hole 0. Position 0 of the cycle is part 2,
  // hence holes 1 and 2.
  const before = { 1: { jewelDict: { 0: 7, 1: 7 } }, 2: { jewelDict: { 0: 7, 1: 7 } }, 3: { jewelDict: {} } };
  const after = {
    1: { jewelDict: { 0: 8 } },
    2: { jewelDict: { 0: 7, 1: 8, 2: 7 } },
    3: { jewelDict: { 0: 7 } },
  };
  expect(ForgeUtil.getPutJewelChangePartIds(before, after, 0)).toEqual({
    changePartIds: [2, 3],
    changeJewelIdxs: [1, 2],
  });
});
