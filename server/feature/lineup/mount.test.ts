/*
 * Tests the rules and requests of the mount and the wings. The first test feeds plain values to
 * `RideRules`; the others play through a `TestClient`, using GM commands to reach the state they
 * need. They cover refusal codes and their order, what a new grade adds to the fight and the
 * board, and the way from a dungeon's gift to a worn piece.
 */
import { expect, test } from 'vitest';
import { MaterialType } from '@/core/const/items';
import { RankType } from '@/core/const/social/social';
import { msgBag, msgDailydungeon, msgEquip, msgMount, msgWing } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { nextPartOf, RIDE_PARTS, type RidePiece, RideRules, ridePieceId } from '@/services/mount/RideRules';
import { RIDE_CODES, RIDE_WIRES } from '@/services/mount/rideWires';
import { fightersOf } from '../../battle/fighters';
import { skillsOfSeat } from '../../ledger/lineup/heroes';
import { lineup } from '../../ledger/lineup/lineup';
import { mount } from '../../ledger/lineup/Ride';
import { propertiesOfSeat } from '../../ledger/power';
import { standingsOn } from '../../ledger/social/boards';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';
import rides from './mount';

const { AtTheLimit, ConditionNotMet, NotEnoughItems, NotOpen } = ResultCode;

/**
 * Opens a world on each call, so that a test can change its account freely.
 */
async function enter(account: 'new' | 'lv30' | 'rich') {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  return {
    client,
    act: client.act,
    gm: client.gm,
  };
}

test('tiers, turns, previews and prices of the equipment', async () => {
  const { tables } = await openTestWorld();
  const [rules, wingRules] = [new RideRules('mount', tables), new RideRules('wing', tables)];
  // Takes one form for each part, beginning with part 1. A part without a form is bare, which is
  // how the third set below gets an empty fourth place.
  const wearing = (...forms: [qual: number, star: number, grade: number][]) =>
    RIDE_PARTS.map(part => {
      const [qual, star, grade] = forms[part - 1] ?? [];
      return {
        part,
        level: 0,
        piece: qual
          ? rules.facts.piece(ridePieceId('mount', { part, qual, star, grade }))!.cfgData
          : undefined,
      };
    });
  // Forms are quality, star and grade; the expected pairs are tier and factor. The weakest part
  // holds a set back: three pieces of 5, 3, 3 with a bare part stay at tier 1, and so do three of
  // 5, 3, 9 beside one of 4, 0, 9.
  const sets = [
    wearing([5, 3, 3], [5, 3, 3], [5, 3, 3], [5, 1, 4]),
    wearing([6, 1, 3], [6, 1, 3], [6, 1, 3], [6, 1, 3]),
    wearing([5, 3, 3], [5, 3, 3], [5, 3, 3]),
    wearing([5, 3, 9], [5, 3, 9], [5, 3, 9], [4, 0, 9]),
    wearing([6, 3, 12], [6, 3, 12], [6, 3, 12], [5, 3, 12]),
  ];
  expect(sets.map(parts => [rules.tierOf(parts).id, rules.tierFactor(parts)])).toEqual([
    [2, 1],
    [2, 1.01],
    [1, 1],
    [1, 1],
    [20, 1.1],
  ]);

  const turnAt = (...levels: number[]) =>
    nextPartOf(levels.map((level, at) => ({ part: at + 1, level }))).part;
  // The turn goes to the first part with the lowest level: part 3 at 3, 3, 2, 2, part 1 when all
  // are even, and part 2 at 1, 0, 0, 0.
  expect([turnAt(3, 3, 2, 2), turnAt(3, 3, 3, 3), turnAt(1, 0, 0, 0)]).toEqual([3, 1, 2]);

  const saddle = (level: number, hpGrow: number, hpmax: number) => ({
    part: 1,
    level,
    piece: { hpGrow, hpmax } as RidePiece,
  });
  // Two neighbouring levels show the growth. For the wings it is 65 + 10 × 26.6 = 331, then 65 +
  // 11 × 26.6 = 357.6, rounded up to 358. The same piece gives more on the mount.
  const life = (of: RideRules) =>
    [10, 11].map(level => Math.ceil(of.partProperties(saddle(level, 26.6, 65)).hpmax!));
  expect([life(rules), life(wingRules)]).toEqual([
    [509, 554],
    [331, 358],
  ]);
  // 44 + 10 × 17.77 is 221.7, which has to be rounded up to 222 before it is multiplied.
  expect(rules.equipPower([saddle(10, 17.77, 44)])).toBe(5 * 222);
  // Asked with the level already reached. Level 199 still has a price, while 200 has none and is
  // therefore the cap.
  expect([0, 1, 2, 199, 200].map(level => rules.strengthenCost(level)?.n)).toEqual([
    290,
    580,
    880,
    9522110,
    undefined,
  ]);
});

test('gates, owners, prices and caps are checked, and a worn piece is not smelted', async () => {
  const { client, gm, act } = await enter('new');
  const codes = RIDE_CODES.mount;
  // Feeds, puts on and strengthens, one after the other, since each result depends on what the
  // request before it changed. A code of 0 means success.
  const attempts = async () => [
    await client.codeOf(msgMount.CSMountUpgrade),
    await client.codeOf(msgMount.CSMountequipPuton),
    await client.codeOf(msgMount.CSMountequipStre),
  ];
  // Feeding fails for want of items; both equipment requests fail because the mount's grade is
  // still too low.
  expect(await attempts()).toEqual([NotEnoughItems, ConditionNotMet, ConditionNotMet]);
  // In turn: a price that can't be paid, a skin already owned, one not owned, one that doesn't
  // exist, and one that can't be had for items.
  expect([
    await client.codeOf(msgMount.CSMountSkinActive, { skinId: 1 }),
    await client.codeOf(msgMount.CSMountSkinActive, { skinId: 7 }),
    await client.codeOf(msgMount.CSMountSkinShow, { skinId: 1 }),
    await client.codeOf(msgMount.CSMountSkinShow, { skinId: 99 }),
    await client.codeOf(msgWing.CSWingSkinActive, { skinId: 8 }),
  ]).toEqual([NotEnoughItems, codes.SKIN_HAS, codes.SKIN_UNOWN, codes.SKIN_NOTFOUND, ConditionNotMet]);

  await gm('mountgrade', '12');
  // Two equal pieces: one to wear and one to remain as a spare.
  await gm('give', `${ridePieceId('mount', { part: 2 })} 2`);
  await gm('give', '100000001 10000');
  expect(await attempts()).toEqual([codes.LEVEL_MAX, 0, 0]);
  // On the second round the spare is no better than the worn piece, and the earlier press has left
  // strengthening at its limit.
  expect(await attempts()).toEqual([codes.LEVEL_MAX, codes.NO_BETTER_EQUIP, AtTheLimit]);
  const [worn, spare] = act(role => mount.pieces.all(role).map(({ uid }) => uid));
  const smelt = (uid: number) => client.codeOf(msgEquip.CSEquipDecompose, { equipUids: [uid] });
  expect([await smelt(worn), await smelt(spare)]).toEqual([ConditionNotMet, 0]);

  // Going back to an early task closes the function. The grade and the worn piece are still there,
  // so these answers show that the gate is checked before everything else.
  await gm('task', '23');
  expect(await attempts()).toEqual([NotOpen, NotOpen, NotOpen]);
});

test('a grade brings its skin, its skills and its properties to the fight, and a place on the board', async () => {
  const { client, gm, act } = await enter('lv30');
  // Attack of the lead's seat and of the first partner's seat.
  const attacks = () =>
    act(role =>
      lineup(role)
        .slice(0, 2)
        .map(seat => propertiesOfSeat(role, seat).att!),
    );
  // Narrows the lead's skills to the ids from 9001000 to 9001999, the range in which those of the
  // wings lie.
  const skills = () =>
    act(role => skillsOfSeat(role, lineup(role)[0]).filter(id => Math.floor(id / 1000) === 9001));
  // Must be read before the grade changes, as the gains below are differences from it.
  const before = attacks();
  expect(skills()).toEqual([9001011]);

  // Sets grade 5 with so much experience that a single bought feeding reaches grade 6.
  await gm('winggrade', '5 1769');
  const { level, skinIds } = await client.ask(msgWing.CSWingUpgrade, { isBuy: true });
  await client.ask(msgWing.CSWingSkinShow, { skinId: 12 });
  const [lead, partner] = attacks().map((attack, seat) => attack - before[seat]);
  expect([level, skinIds.includes(12), skills()]).toEqual([6, true, [9001011, 9001021, 9001031]]);
  // Both seats gain the same amount, so the wings strengthen the whole lineup and not just their
  // wearer. The lead's fighter also carries the chosen skin.
  expect([lead > 2000, partner, act(role => fightersOf(role)[0].unit.wingSkin)]).toEqual([true, lead, 12]);

  const board = act(role => standingsOn(role, rides.boards![RankType.WingPower]));
  // More than ten places shows that others stand on the board too; the player only has to be among
  // the first two.
  expect([board.length > 10, board.slice(0, 2).map(({ uid }) => uid)]).toEqual([
    true,
    expect.arrayContaining([client.role.uid]),
  ]);
});

test.for([
  [1, 'mount'],
  [2, 'wing'],
] as const)(
  'material copy %i leads to a piece of the chosen grade, which can be worn',
  async ([id, kind]) => {
    const { client, gm } = await enter('lv30');
    // The prepared wings are at grade 2 and the mount at 3. Only the wings need raising before
    // equipment is allowed, and for the mount the command changes nothing that matters.
    await gm('winggrade', '3');
    // Opens the first gift among the awards of an earlier answer and returns its own answer, so
    // that calls can be nested.
    const open = async ({ awards }: { awards: readonly { t: number; id: number }[] }, selectKey?: number) => {
      const giftId = awards.find(({ t }) => t === MaterialType.Gift)!.id;
      return client.ask(msgBag.CSBagGift, { giftId, num: 1, selectKey });
    };
    // Reads from the inside out: the battle awards a gift, key 3 chooses from it, and what comes
    // out is a gift again, which holds the piece.
    await open(await open(await client.ask(msgDailydungeon.CSDailydungeonBattle, { id }), 3));
    expect(await client.codeOf(RIDE_WIRES[kind].putOn)).toBe(0);
  },
);
