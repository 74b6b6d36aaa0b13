/*
 * Checks how raw rows become lookups: first key order and replaced rows in the tables themselves,
 * then the searches, sort orders and fallbacks of several containers. Each case hands a few raw
 * rows, by table name, to `containersOf` and compares what the lookups give. Where a lookup
 * depends on the running game, the case first puts a function into `live`, and may replace it
 * between two calls. The activity cases share one set of tables and one claims record, so a change
 * to those rows touches several expectations at once.
 */
import { containersOf } from '@test/support/tables';
import { describe, expect, test } from 'vitest';
import { BossType } from '@/core/const/contest/boss';
import { MaterialType } from '@/core/const/items';
import type { CfgDefine } from './CfgDefine';
import { tableNames } from './tables';

/**
 * Lets undefined through, since a lookup such as `getActLimitDefines` may give no list at all.
 */
const keys = (rows: CfgDefine[] | undefined) => rows?.map(row => row.key);
/**
 * For cases that the id alone decides; these rows lack their other columns.
 */
const withIds = (...ids: number[]) => ids.map(id => ({ id }));

test('every table belongs to one container', () => {
  // The set keeps one of equal names, so a name declared twice makes the right side shorter and
  // the comparison fails.
  expect(tableNames).toEqual([...new Set(tableNames)]);
});

describe('key order', () => {
  test('whole numbers rise, other keys follow as they came, and 5 is "5"', () => {
    const ids = ['2-1', '140602050', 'login.timeout', '5', '1-1', '0'];
    const { langMap } = containersOf({ cfgLang: ids.map(id => ({ id })) }).coreContainer;
    expect(langMap.keys()).toEqual(['0', '5', '140602050', '2-1', 'login.timeout', '1-1']);
    // The key is found as a number, yet the row still reports its id as the data has it, here the
    // text.
    expect(langMap.get(5)?.key).toBe('5');
    // A name that plain objects inherit must not turn up as a row.
    expect(langMap.get('constructor')).toBeUndefined();
  });

  test('a second row of a key takes the place of the first, and derived lists see both in file order', () => {
    const cfgHeroMaxLv = [
      { id: '4-1', max: 1 },
      { id: '2-0', max: 2 },
      { id: '4-1', max: 3 },
    ];
    const { heroMaxLvMap, getHeroMaxList } = containersOf({ cfgHeroMaxLv }).materialContainer;
    // The second "4-1" takes over the place of the first, so 3 stands before 2 although its row
    // came last.
    expect(heroMaxLvMap.values().map(row => row.cfgData.max)).toEqual([3, 2]);
    expect(getHeroMaxList()).toEqual([1, 2, 3]);
  });

  test('sorting a list of all rows leaves the table as it was', () => {
    const { getAllFunOpenDefines } = containersOf({ cfgFunOpen: withIds(2, 1) }).funcContainer;
    // Reverses in place: if the lookup gave out the table's own list, the next call would show 2,
    // 1.
    getAllFunOpenDefines().reverse();
    expect(keys(getAllFunOpenDefines())).toEqual([1, 2]);
  });
});

test('a location is found by id, and by name when given any text', () => {
  const { funcContainer } = containersOf({ cfgLocation: [{ id: 1, name: 'gm.GMView' }] });
  // The type of the argument picks the search. The text "1" is taken as a name and finds nothing,
  // though a table by itself would treat it as key 1.
  expect([1, 'gm.GMView', '1', 2].map(key => funcContainer.getLocationDefine(key)?.key)).toEqual([
    1,
    1,
    undefined,
    undefined,
  ]);
});

test('an error text is keyed by its code, not by its key column', () => {
  const { getErrorCode } = containersOf({
    cfgErrorCode: [{ key: 'OK', code: 0, desc: '成功' }],
  }).coreContainer;
  // Code 0 is a real code and must not pass for a missing one.
  expect(getErrorCode(0)?.cfgData.desc).toBe('成功');
  expect(getErrorCode('OK')).toBeUndefined();
});

describe('items', () => {
  const { materialContainer: items } = containersOf({
    cfgItem3: [
      { id: 9, sort: 1, qual: 2 },
      { id: 3, sort: 2, qual: 2 },
      { id: 7, sort: 1, qual: 3 },
    ],
    cfgWingEquip: withIds(9),
    cfgHero: [
      { id: 1, same: 8, star: 1 },
      { id: 2, same: 8, star: 0 },
    ],
    cfgFabaoEquip: [
      { id: 1, qual: 5, star: 0, wearLv: 30 },
      { id: 2, qual: 5, star: 0, wearLv: 60 },
    ],
  });

  test('come in display order, of one quality or of all', () => {
    // Key order would be 3, 7, 9. At equal `sort` the higher quality of 7 puts it before 9, and at
    // equal quality the smaller `sort` of 9 puts it before 3.
    expect(keys(items.getMaterialByQuality(MaterialType.Props))).toEqual([7, 9, 3]);
    expect(keys(items.getMaterialByQuality(MaterialType.Props, 2))).toEqual([9, 3]);
  });

  test('of wings are not found by the lookups by kind', () => {
    expect(items.getMaterial(MaterialType.WingEquip, 9)).toBeUndefined();
    expect(items.getMaterialByQuality(MaterialType.WingEquip)).toEqual([]);
    expect(items.getItemOfAnyKind(MaterialType.WingEquip, 9)?.key).toBe(9);
  });

  test('are searched by their columns', () => {
    // Both heroes have `same` 8; the one with star 0 is wanted, although the other has the lower
    // key.
    expect(items.getHeroDefineBySame(8)?.key).toBe(2);
    // Gives one result per request, in its place. Id 0 counts as none, so the first request goes
    // by quality, star and level and finds `wearLv` 60; no row has quality 6; the last goes by id.
    const found = items.searchFabaoEquip([
      { id: 0, qual: 5, star: 0, level: 60 },
      { qual: 6, star: 0, level: 60 },
      { id: 1 },
    ]);
    expect(found.map(row => row?.key)).toEqual([2, undefined, 1]);
  });
});

test('a grade with skill 0 has a skill, and looks are listed by sex, price and visibility', () => {
  const { userContainer: user } = containersOf({
    cfgMount: [{ id: 3, skill: 7 }, { id: 1 }, { id: 2, skill: 0 }],
    cfgUserClothes: [
      { id: 100, lead: 0, isshow: 1 },
      { id: 101, lead: 0, isshow: 1, item: 5, cost: [] },
      { id: 102, lead: 0, isshow: 0, item: 6, cost: [] },
      { id: 201, lead: 1, isshow: 1, item: 5, cost: [] },
    ],
  });
  // Row 1 lacks the column and drops out, while 0 counts as a skill. The ids keep file order, 3
  // before 2.
  expect(user.getMountSkillList()).toEqual([3, 2]);
  // 100 has neither item nor cost and appears when the flag is set; 102 is not shown in either
  // list.
  expect(keys(user.getUserClothesDefines(0))).toEqual([101]);
  expect(keys(user.getUserClothesDefines(0, true))).toEqual([100, 101]);
  expect(user.getUserClothesDefineByItemId(5, 1)?.key).toBe(201);
  expect(user.getUserClothesDefineByItemId(6, 0)).toBeUndefined();
});

test('shops: the first goods but the last shop row of an item, and only what is on sale', () => {
  const goods = { t: 3, id: 77, n: 1 };
  const { shopContainer: shop } = containersOf({
    cfgGoods: [
      { id: 16001, goods },
      { id: 12001, goods },
    ],
    cfgSystemShop: [
      { id: 4, goodsid: 16001 },
      { id: 2, goodsid: 16001 },
    ],
    cfgDiscountShop: [
      { id: 1, isSell: 0 },
      { id: 2, isSell: 1 },
    ],
  });
  // First means lowest key here: 12001 wins although 16001 stands before it in the file.
  expect(shop.getSystemShopInfoById(77)?.key).toBe(12001);
  // Last means last in the file: row 2 follows row 4, whereas by key the last would be 4.
  expect(shop.getSystemShopInfoByMaterialId(77)?.shopId).toBe(2);
  expect([2, 4].map(kind => shop.getJewelShopInfoByStype(kind)?.key)).toEqual([16001, undefined]);
  expect(keys(shop.getDiscountShops())).toEqual([2]);
});

test.each([
  [1, 1],
  [4, 2],
  [5, 2],
  [1001, 3],
  [0, 3],
])('arena rank %i is paid by band %i', (rank, band) => {
  // The last band has no `max` and is open upwards. Rank 0 lies within no band and falls to the
  // last one as well.
  const cfgArenaRank = [
    { id: 1, min: 1, max: 1 },
    { id: 2, min: 4, max: 5 },
    { id: 3, min: 1001 },
  ];
  expect(containersOf({ cfgArenaRank }).arenaContainer.getRankRewardByRank(rank)?.key).toBe(band);
});

test('the strongest open boss leads the list, which keeps that order while none is open', () => {
  const { bossContainer, live } = containersOf({ cfgWorldBoss: withIds(2, 1, 3, 4) });
  expect(() => bossContainer.getWorldBossArr()).toThrow('live.strongestBoss');
  live.strongestBoss = () => undefined;
  expect(keys(bossContainer.getWorldBossArr())).toEqual([2, 1, 3, 4]);
  live.strongestBoss = kind => (kind === BossType.WorldBoss ? 3 : undefined);
  expect(keys(bossContainer.getWorldBossArr())).toEqual([3, 1, 2, 4]);
  live.strongestBoss = () => undefined;
  // The same answer as in the first successful call now gives another order, because the last move
  // is kept between calls.
  expect(keys(bossContainer.getWorldBossArr())).toEqual([3, 1, 2, 4]);
});

test('claimed flower rewards go last, and the next of today skips them', () => {
  const { wudaohuiContainer: flowers, live } = containersOf({
    cfgWudaohuiFlower: withIds(1, 2, 3),
    cfgWudaohuiPopularDaily: withIds(50, 10, 30),
  });
  live.flowerClaims = () => ({ flowerGotIds: [2], todayFlowerGotIds: [10] });
  expect(keys(flowers.getFlowerDefines())).toEqual([1, 3, 2]);
  // By key the rows are 10, 30, 50. After 0 would come 10, but it is claimed, so 30 is next; after
  // 50 nothing is left.
  expect([0, 30, 50].map(given => flowers.getNextTodayFlowerDefine(given)?.key)).toEqual([30, 50, undefined]);
});

describe('activities', () => {
  const ACT = 7;
  // `num` equals the id and `rmb` is ten times the id, so the expected keys can be worked out from
  // the amounts below.
  const four = [1, 2, 3, 4].map(id => ({ id, actid: ACT, max: 2, num: id, rmb: 10 * id, round: 1 }));
  // The fifth row belongs to activity 8 and must stay out of each list asked for activity 7.
  const rows = [...four, { ...four[0], id: 5, actid: 8 }];
  const { activityContainer: acts, live } = containersOf({
    cfgActivity: [
      { id: ACT, type: 40 },
      { id: 6, type: 11 },
      { id: 8, type: 11 },
    ],
    cfgAct11: rows,
    cfgAct24: rows,
    cfgAct33: rows,
    cfgAct35_online: rows,
    cfgAct35_recharge: rows,
    cfgAct36: rows,
    cfgAct40: rows,
    cfgAct42: rows,
    cfgAct21: withIds(6, ACT),
    cfgAct15_lucky: ['1-2', '11-1', '1-1'].map(id => ({ id })),
  });
  // Leaves out `act42` on purpose of the table below: without that part the rows keep their plain
  // order.
  live.activityClaims = () => ({
    act24: { taskDict: { 1: { claimed: false }, 2: { claimed: true }, 3: { claimed: true } } },
    act35: { onlineGotIds: [3, 2], rechargeGotDict: { 1: 2, 2: 1 }, consumeGotIds: [] },
    act40: { buyDict: { 2: 2, 3: 2 } },
  });

  test.each([
    ['getAct24Defines', [1, 4, 3, 2]],
    ['getAct35OnlineDefines', [1, 4, 2, 3]],
    ['getAct35RechargeDefines', [2, 3, 4, 1]],
    ['getActLimitDefines', [1, 3, 4, 2]],
    ['getAct42Defines', [1, 2, 3, 4]],
    ['getAct21Defines', [ACT]],
  ] as const)('%s gives %j', (lookup, order) => {
    // For `getActLimitDefines`, activity 7 has type 40, so `num` is the limit: 2 bought of 2 sends
    // row 2 to the end, 2 of 3 leaves row 3 in place. The online claims are 3, 2, yet their rows
    // end as 2, 3, in table order.
    expect(keys(acts[lookup](ACT))).toEqual(order);
  });

  test('past their last row the draws stay on it', () => {
    // With 20 paid, the rows at 30 and 40 lie ahead; with 40 paid none does, and row 4 is
    // repeated.
    expect([20, 40].map(amount => acts.getNextAct33Ids(amount, ACT))).toEqual([[3, 4], [4]]);
    expect(acts.getNextAct33Ids(0, 99)).toEqual([]);
    // The lookup wants `num` one above the count: 2 drawn gives row 3, while 9 drawn asks for a
    // tenth and gets row 4.
    expect([0, 2, 9].map(drawn => acts.getAct36DefineByNum(drawn, ACT)?.key)).toEqual([1, 3, 4]);
  });

  test('group 1 is not group 11', () => {
    expect(keys(acts.getAct15LuckyDefines(1))).toEqual(['1-2', '1-1']);
  });

  test('the sign-in is that of the first open activity', () => {
    live.isActivityOpen = () => false;
    expect(acts.getAct11Defines(1)).toEqual([]);
    live.isActivityOpen = id => id === 8;
    // Activity 6 has the same type but is closed, so the search goes on to 8, whose row is 5.
    expect(keys(acts.getAct11Defines(1))).toEqual([5]);
  });
});
