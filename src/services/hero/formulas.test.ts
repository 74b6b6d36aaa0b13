/*
 * Checks the growth formulas and the matching of recipes against small hand-made tables instead of
 * the real config. `ROWS` feeds a `Containers` instance, short helpers wrap the formulas with
 * fixed arguments, and a table of cases compares their results with worked figures. A second group
 * runs recipes against five owned heroes, first for the candidates and then for the progress they
 * allow.
 */
import { describe, expect, test } from 'vitest';
import { Containers } from '@/config/Containers';
import type { MixCost } from '@/config/rows/hero';
import { powerOf } from '@/config/rows/properties';
import { godActivationTarget, godUpgradeTarget, gradeProperties, wornProperties } from './formulas';
import { candidatesOf, progressOf } from './recipes';

const all = (n: number) => ({ hpmax: n, att: n, def: n });
/**
 * The id follows from the wear level, so 9050 is the piece worn from level 50. `wear` is the value
 * that decides which piece is better.
 */
const god = (wearLv: number, wear: number) => ({ id: 9000 + wearLv, stype: 2, isGod: 1, wearLv, wear });
const hero = (id: number, qual: number, star = 0) => ({ id, qual, star });

/**
 * The god pieces are listed out of order on purpose of the sort in `godPiecesOf`: the search stops
 * at the first piece out of reach and needs rising wear levels. The piece for level 0 has a wear
 * of 300, yet must never be offered, since targets start at level 30 here.
 */
const ROWS: Record<string, object[]> = {
  cfgHero: [
    { ...hero(1, 4), hpmax: 100, att: 20.5, def: 10, speed: 99, hpGrow: 10, attGrow: 2.5, defGrow: 1 },
    hero(2, 3),
    hero(3, 3),
    hero(4, 3, 1),
  ],
  cfgHeroMaxLv: [{ id: '4-0', max: 90 }],
  cfgJiBan: [{ id: 101, hpmax: 358, att: 75, def: 37 }],
  cfgUserreborn: [
    { id: 0, minlv: 1, maxlv: 89 },
    { id: 1, minlv: 90, maxlv: 109 },
  ],
  cfgWing: [
    { id: 1, max: 30, baseprop: all(100), prop: all(10), extraProp: all(20) },
    { id: 2, max: 40, prop: all(1), extraProp: all(50) },
    { id: 3, max: 0, prop: all(7), extraProp: all(7) },
  ],
  cfgEquip: [
    god(70, 400),
    god(0, 300),
    god(30, 200),
    god(50, 300),
    { id: 1, stype: 2, wear: 250, att: 100, attGrow: 2.5, attRefine: 10, attForge: 100 },
  ],
  cfgEquipGodCost: [0, 30, 50, 70].map(id => ({ id, cost: [{ t: 3, id: 4, n: id || 50 }] })),
  cfgJewel: [{ id: 5, hpmax: 40 }],
  cfgEquipWash: [{ id: 1, prop: 'crit' }],
};

const tables = new Containers();
// Tables that `ROWS` doesn't name are filled as empty.
tables.fill(name => ROWS[name] ?? []);
/**
 * These lookups are called without their container, so they must not depend on `this`.
 */
const { getHeroDefine, getEquipInfoById, getHeroJibanDefine } = tables.materialContainer;
const { userContainer } = tables;

/**
 * Grade 1 at 10 of 30 experience gives 100 + 10/30 × 20 = 106.67, rounded up to 107. Grade 2 at 20
 * of 40 adds half of 50 to the 130 left behind, which makes 155. Grade 3 has a `max` of 0, so its
 * experience is ignored and 130 + 51 = 181 remains.
 */
const wing = (level: number, exp: number) => gradeProperties(userContainer.getWingDefine, level, exp).att;
const worn = (part: object, wash: { id: number; val: number }[] = []) =>
  powerOf(wornProperties(tables, getEquipInfoById(1)!, part, wash));
/**
 * Answers the same amount for whatever item is asked about.
 */
const buyer = (level: number, held: number) => ({ tables, level, countOf: () => held });
/**
 * What the present piece cost is credited. From 9030, with 30 already paid, 9070 costs 70 − 30 =
 * 40: holding 39 leaves the target at 9050, and holding 40 reaches 9070.
 */
const upgrade = (id: number, level: number, held: number) =>
  godUpgradeTarget(buyer(level, held), getEquipInfoById(id)!, 2);
/**
 * Nothing is credited here, so 9070 takes the full 70. The ordinary piece 1 has a wear of 250,
 * which rules out 9030 with its 200 and makes 9050 the first better one.
 */
const activate = (level: number, held: number, wornId?: number) =>
  godActivationTarget(buyer(level, held), 2, getEquipInfoById(wornId));

test.each<[string, () => unknown, unknown]>([
  ['a hero at level 1, its speed worth nothing', () => powerOf(getHeroDefine(1)!.propertiesAt(1)), 195],
  ['a hero at level 4, rounded once', () => powerOf(getHeroDefine(1)!.propertiesAt(4)), 258],
  ['the cap of the form', () => getHeroDefine(1)!.levelCap(150), 90],
  ['the cap of the player', () => getHeroDefine(1)!.levelCap(40), 40],
  ['a bond', () => getHeroJibanDefine(101)!.power, 706],
  [
    'rebirths at both ends of a range',
    () => [89, 90, 109, 0].map(level => userContainer.getRebornOfLevel(level)?.cfgData.id),
    [0, 1, 1, undefined],
  ],
  ['the first grade, untrained', () => wing(1, 0), 100],
  ['the first grade, a third trained', () => wing(1, 10), 107],
  ['a later grade', () => wing(2, 20), 155],
  ['the last grade, whatever its experience', () => wing(3, 99), 181],
  ['a worn piece without levels', () => [worn({}), worn({ equipStre: 0, equipForge: -1 })], [310, 310]],
  [
    'a worn piece with levels, jewels and wash lines',
    () =>
      worn({ equipStre: 3, equipRefine: 2, equipForge: 1, jewelDict: { 0: 5, 1: 0 } }, [
        { id: 1, val: 10 },
        { id: 99, val: 10 },
      ]),
    778,
  ],
  ['a god upgrade counts what was paid', () => [upgrade(9030, 99, 39), upgrade(9030, 99, 40)], [9050, 9070]],
  ['a god upgrade stops at the wear level', () => upgrade(9030, 69, 999), 9050],
  ['a god upgrade out of reach is still named', () => upgrade(9030, 1, 0), 9050],
  ['no god upgrade from the best', () => upgrade(9070, 99, 999), undefined],
  ['an activation never goes below level 30', () => activate(1, 0), 9030],
  ['an activation pays in full', () => [activate(99, 69), activate(99, 70)], [9050, 9070]],
  ['an activation beats what is worn', () => activate(1, 0, 1), 9050],
])('%s', (_, figure, expected) => expect(figure()).toEqual(expected));

describe('the price of a form', () => {
  // Uids 11 to 13 are of form 2, 14 is of form 3, and 15 is of form 4, whose star of 1 keeps it
  // out of `any`.
  const owned = [2, 2, 2, 3, 4].map((id, index) => ({ uid: 11 + index, define: getHeroDefine(id)! }));
  const named = (num: number) => ({ id: 2, num });
  const any = (num: number) => ({ qual: 3, star: 0, num });

  // In the first case 13 and 12 serve the named entry, which leaves 11 and 14 for the other: 4 of
  // 5. In the second, 12 is used up by name and 14 remains, so 2 of 3. In the third, both entries
  // draw on the same three heroes, so 3 of 4.
  test.each<[string, MixCost[], number[], number | undefined, number[][], number]>([
    [
      'a merge takes its seated hero first, and only there',
      [named(2), any(3)],
      [13],
      undefined,
      [
        [13, 12, 11],
        [11, 12, 14],
      ],
      4,
    ],
    ['an awakening counts neither itself nor the seated', [named(2), any(1)], [13], 11, [[12], [12, 14]], 2],
    [
      'a form that is named twice counts once',
      [named(1), named(3)],
      [],
      undefined,
      [
        [11, 12, 13],
        [11, 12, 13],
      ],
      3,
    ],
  ])('%s', (_, recipe, seated, awakened, candidates, min) => {
    expect(candidatesOf(recipe, owned, seated, awakened)).toEqual(candidates);
    // Works from the candidates written in the table, not from those computed above.
    expect(progressOf(recipe, candidates).min).toBe(min);
  });
});
