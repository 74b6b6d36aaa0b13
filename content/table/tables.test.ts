/*
 * Checks the generated tables through the same containers that look rows up by id, kind or level.
 * All table sources are gathered and merged once, before the tests, and every test reads that one
 * shared configuration. Some tests pin sample rows, others check that references between tables
 * and from code lead to existing rows.
 */
import { gather } from '@tools/gather';
import { expect, test } from 'vitest';
import { Containers } from '@/config/Containers';
import type { TableName } from '@/config/tables';
import { MaterialType } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { range } from './amounts';
import type { Tables } from './defineTables';

const sources = await gather<{ default: Tables }>(new URL('.', import.meta.url), '.table.ts');
/**
 * Several sources may fill one table, so their rows are joined; a source without that table adds
 * nothing.
 */
const cfg = new Containers().fill(name =>
  sources.flatMap((source): object[] => source.default[name as TableName] ?? []),
);
const { materialContainer: items, userContainer: user } = cfg;

/**
 * A cost that names no id, only the quality, star and level that the one piece given up must have.
 */
const spare = (level: number) => ({ qual: 5, star: 0, level, num: 1 });

// The samples pin ids together with columns derived from them. Some also pin a merge: four of
// 170510010 and two spares make 170613010.
test.each([
  [MaterialType.Equip, 140602050, { stype: 2, qual: 6, wearLv: 50, isGod: 1 }],
  [
    MaterialType.Equip,
    140602000,
    { name: '乾坤神剑', wear: items.getEquipInfoById(140602050)?.cfgData.wear },
  ],
  [MaterialType.Jewel, 150001001, { name: '1级生命宝石', qual: 2, icon: 10110, hpmax: 240, next: 150001002 }],
  [MaterialType.Jewel, 150003010, { qual: 6, icon: 10134, def: 12776, next: undefined, des: '' }],
  [MaterialType.MountEquip, 200513004, { qual: 5, stype: 1, star: 3, wearLv: 4 }],
  [MaterialType.PetEquip, 170510010, { mixId: 170511010, mixCost: [{ id: 170510010, num: 1 }, spare(10)] }],
  [
    MaterialType.PetEquip,
    170512010,
    { mixId: 170613010, mixCost: [{ id: 170510010, num: 4 }, spare(10), spare(10)] },
  ],
  [
    MaterialType.FabaoEquip,
    181501030,
    { ascription: 1, qual: 5, star: 0, stype: 1, grade: 1, mixId: 181511030 },
  ],
  [MaterialType.Hero, 1240010, { qual: 4, star: 0, stype: 2, mixId: 1240011 }],
  [
    MaterialType.Hero,
    1240013,
    {
      mixId: 1250010,
      mixCost: [
        { id: 1240013, num: 1 },
        { id: 1240010, num: 3 },
        { qual: 4, star: 0, num: 3 },
        { qual: 3, star: 0, num: 6 },
      ],
    },
  ],
  [MaterialType.Hero, 1350110, { name: '九天玄女', stype: 3 }],
  [MaterialType.Props, 120124002, { qual: 5 }],
])('the generated item of kind %i and id %i is %j', (kind, id, columns) => {
  // Further columns in a row are allowed, but a list such as mixCost must match in length and
  // order. An id without an item gives undefined and fails.
  expect(items.getItemOfAnyKind(kind, id)?.cfgData).toMatchObject(columns);
});

test('every item says of itself the kind under which it is found', () => {
  // Counting through the kinds relies on their numbers running on from Hero to Pattern.
  for (let kind = MaterialType.Hero; kind <= MaterialType.Pattern; kind++) {
    // Comparing the strays with an empty list makes a failure show the offending rows.
    expect(items.getMaterialByQuality(kind).filter(row => row.cfgData.type !== kind)).toEqual([]);
  }
});

test('the rebirths share out all levels without gap or overlap', () => {
  // Both ends belong to a rebirth, hence the + 1: levels 5 to 7 give a length of 3 and the list 5,
  // 6, 7.
  const covered = user
    .getAllRebornDefines()
    .flatMap(({ cfgData: { minlv, maxlv } }) =>
      Array.from({ length: maxlv - minlv + 1 }, (_, index) => minlv + index),
    );
  // The order counts too, so a missing level, a doubled one or a rebirth out of turn breaks the
  // match.
  expect(covered).toEqual(user.userlvMap.keys());
});

test('every chapter and every level of a talent asks for a level that a player can reach', () => {
  // A chapter asks for a single level, a talent for a list of them, which flatMap lays flat.
  const asked = [
    ...cfg.copyContainer.getAllStoryChapters().map(row => row.cfgData.level),
    ...user.userTalentMap.values().flatMap(row => row.cfgData.userLv),
  ];
  // Zero means that no level is asked for, so it needs no row.
  expect(asked.filter(level => level > 0 && !user.getUserLvInfo(level))).toEqual([]);
});

test('every next form of a partner has a level cap and raises a skill', () => {
  // Forms without a next one end their line and are left out.
  for (const hero of items.getAllHeroDefines().filter(hero => hero.nextHeroId)) {
    const { qual, star } = items.getHeroDefine(hero.nextHeroId)!.cfgData;
    // Caps are found by quality and star joined with a dash, such as "4-0".
    expect(items.getHeroMaxLv(`${qual}-${star}`), `cap after ${hero.key}`).toBeDefined();
    expect(hero.nextSkillIdx, `skill after ${hero.key}`).toBeGreaterThan(0);
  }
});

test('every counter that code names has a row', () => {
  // A numeric enum also lists its names among its values, so only the numbers are kept.
  const named = Object.values(TimesId).filter(id => typeof id === 'number');
  expect(named.filter(id => !cfg.coreContainer.timesMap.has(id))).toEqual([]);
});

test('the system shop sells the jewels and the net from the rows where code looks for them', () => {
  const { shopContainer: shop } = cfg;
  expect([1, 2, 3].map(kind => shop.getJewelShopInfoByStype(kind)?.goods.id)).toEqual([
    150001001, 150002001, 150003001,
  ]);
  expect(shop.getSystemShopInfoByMaterialId(120000006)?.shopId).toBe(7);
});

test('the jumps that other tables name by number lead where those expect', () => {
  // Only the final step of a jump's guide tells where it ends.
  const lastStep = (id: number) => cfg.coreContainer.getJumpInfoById(id)?.cfgData.guide?.at(-1);
  // Jump 51 must end on tab 0 and jump 58 on tab 7, in unbroken order.
  expect(range(51, 58).map(id => lastStep(id)?.param?.tab)).toEqual(range(0, 7));
  expect([10, 13, 15].map(id => lastStep(id)?.npc)).toEqual([106, 106, 11001]);
});
