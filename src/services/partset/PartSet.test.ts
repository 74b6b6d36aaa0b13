/*
 * Checks the rules of `PartSet` against the tables that `readTables` loads, so the expected
 * numbers depend on the config as well as on the code. `setWith` and `fresh` build a set from
 * plain objects without any service, and `worth` adds up the power of what a seat really gains.
 */
import { readTables } from '@server/kit/tables';
import { expect, test } from 'vitest';
import { powerOf } from '@/config/rows/properties';
import { EQUIP_PARTS, EquipPart } from '@/core/const/items';
import { PartSet, type SetKind, type SetPiece, SetStep, SUITS } from './PartSet';

const { Weapon, Armour, Helmet, Ring } = EquipPart;
const tables = readTables();

/**
 * Finds a part's piece by the last two digits of its id, the reverse of `setPieceId`: 508 is grade
 * 5 of part 8. A part without a match counts as not active.
 */
const setWith = (kind: SetKind, ...pieces: SetPiece[]) =>
  new PartSet(kind, tables, part => pieces.find(({ id }) => id % 100 === part));
const fresh = (...ids: number[]) => setWith('lingxiao', ...ids.map(id => ({ id, level: 0 })));
const worth = (set: PartSet) => set.gains().reduce((sum, gain) => sum + powerOf(gain), 0);

test.each([
  ['lingxiao', 102, { name: '星·凌霄之剑', hpmax: 5772, att: 2164, def: 601, refinemax: 90, skill: 9006001 }],
  ['lingxiao', 508, { hpmax: 46172, att: 3607, def: 4509, refinemax: 300, skill: 9006015 }],
  ['leiming', 102, { name: '雷鸣之剑', hpmax: 5291, att: 1984, def: 551, skill: 9007001 }],
  ['leiming', 508, { hpmax: 42324, att: 3307, def: 4133, skill: 9007015 }],
] as const)('the generated row of %s %i', (kind, id, row) => {
  expect(setWith(kind, { id, level: 0 }).row(id % 100)).toMatchObject(row);
});

test.each([
  ['lingxiao', { hpmax: 634.87, att: 238.08, def: 66.13 }, [1042, 2937, 6913, 9971, 12497]],
  ['leiming', { hpmax: 561.12, att: 210.42, def: 58.45 }, [808, 2277, 5361, 7730, 9688]],
] as const)('quenching %s gets dearer up to each cap, and ends there', (kind, perLevel, totals) => {
  const prices: number[] = [];
  const piece = { id: 0, level: 0 };
  const set = setWith(kind, piece);
  const paid = totals.map((_, index) => {
    const from = prices.length;
    // The set calls `pieceOn` anew each time, so changing this one object moves it from 102
    // through to 502. The level carries over, and each total therefore covers only the prices
    // between two caps.
    piece.id = 102 + 100 * index;
    for (; set.costOf(SetStep.Quench, Weapon); piece.level++)
      prices.push(set.costOf(SetStep.Quench, Weapon)!.n);
    return prices.slice(from).reduce((sum, price) => sum + price);
  });
  // Equality with the sorted copy shows that no price is lower than the one before it, across
  // grades too.
  expect([paid, prices]).toEqual([totals, prices.toSorted((a, b) => a - b)]);
  expect([set.unit(Weapon), set.costOf(SetStep.Advance, Weapon)]).toMatchObject([perLevel, undefined]);
});

test('the panel counts suits that the seat gains nothing from yet', () => {
  const sword = setWith('lingxiao', { id: 102, level: 10 });
  expect([fresh().shownPower(), worth(fresh())]).toEqual([66662, 0]);
  expect([sword.shownPower() - 66662, worth(sword)]).toEqual([30123, 30123]);
  // The portions of the single pieces cancel out, which leaves the suit power that only the two
  // together bring.
  expect(worth(fresh(101, 105)) - worth(fresh(101)) - worth(fresh(105))).toBe(33860);
});

test.each([
  {
    ids: [300 + Weapon, 500 + Armour],
    levels: [3, 1, 1, 1],
    complete: [1],
    skills: [9006003, 9006015, 9006103],
  },
  { ids: [500 + Helmet, 500 + Ring], levels: [1, 1, 1, 1], complete: [2], skills: [] },
  {
    ids: EQUIP_PARTS.map(part => 500 + part),
    levels: [5, 5, 5, 5],
    complete: SUITS,
    skills: [9006005, 9006015, 9006105, 9006115],
  },
])('suits follow the lowest grade of their parts: $ids', ({ ids, levels, complete, skills }) => {
  const set = fresh(...ids);
  expect(SUITS.map(suit => set.suitLevel(suit))).toEqual(levels);
  expect([SUITS.filter(suit => set.isSuitComplete(suit)), set.skills()]).toEqual([complete, skills]);
  // With `next` the parts must reach one grade above their lowest, except at 5, where `suitLevel`
  // stops rising.
  expect(set.isSuitComplete(1, true)).toBe(levels[0] === 5);
});

test.each([
  [{}, []],
  [{ 1: 50 }, [43]],
  [{ 1: 100 }, []],
])('at its cap a leiming piece asks only for open sub-parts that are not full: %j', (partsDict, prices) => {
  // The piece itself adds no price at level 90, so the lists show its sub-parts alone: 43 at level
  // 50, nothing at 100.
  const costs = setWith('leiming', { id: 102, level: 90, partsDict }).costsOf(SetStep.Quench, Weapon);
  expect(costs.map(cost => cost.n)).toEqual(prices);
});
