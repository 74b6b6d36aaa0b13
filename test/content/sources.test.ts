import { JumpId } from '@content/table/ids';
import { readContentIndex } from '@tools/content/contentIndex';
import { expect, test } from 'vitest';
import type { ItemData } from '@/config/rows/ItemDefine';
import { type ItemRef, MaterialType, Quality } from '@/core/const/items';
import { TitleId } from '@/core/const/lineup/attire';
import { dealsOf, gainsOf } from './deals';
import { Economy } from './Economy';
import { PAID_AT, SPENT_BY_CODE } from './payers';

const { Equip, FabaoEquip, Fashion, Hero, MountEquip, PetEquip, Props, Resource, WingEquip } = MaterialType;
const PARTNER = 2;

const economy = new Economy(readContentIndex().tables);
const earned = economy.reached({ forMoney: false });
const items = [...economy.items.values()].filter(({ type, stype }) => type !== Hero || stype === PARTNER);

const isGear = ({ type }: ItemData) => [Equip, PetEquip, FabaoEquip, WingEquip, MountEquip].includes(type);
const names = (rows: { name?: string }[]) => rows.map(({ name }) => name);

test('every item, pet and partner is paid by something that costs no money', () => {
  const unearned = items.filter(item => !isGear(item) && !earned.has(item.id));
  const bought = economy.reached({ forMoney: true });
  expect(names(unearned.filter(({ id }) => bought.has(id)))).toEqual(['钻石', '永恒的祝福']);
  // Flowers are the tournament's.
  expect(names(unearned.filter(({ id }) => !bought.has(id)))).toEqual(['鲜花']);
});

test('gear can be earned for every part and level, and in all its finest forms', () => {
  const gear = items.filter(isGear);
  const placeOf = ({ type, stype, wearLv }: ItemData) => `kind ${type}, part ${stype}, level ${wearLv}`;
  const filled = new Set(gear.filter(({ id }) => earned.has(id)).map(placeOf));
  expect([...new Set(gear.map(placeOf))].filter(place => !filled.has(place))).toEqual([]);
  expect(names(gear.filter(({ id, qual }) => qual === Quality.Red && !earned.has(id)))).toEqual([]);
});

test('every material and currency is spent on something', () => {
  const isSpent = (id: number) => economy.spent.has(id) || economy.yields(id) || SPENT_BY_CODE.includes(id);
  const materials = items.filter(({ type }) => [Resource, Props, Fashion].includes(type));
  expect(names(materials.filter(({ id }) => !isSpent(id)))).toEqual([]);
});

test('no currency buys what can be turned into more of it', () => {
  const deals = dealsOf(economy.cfg);
  const gains = items
    .filter(({ type }) => type === Resource)
    .flatMap(({ id, name }) => gainsOf(id, deals).map(gain => `${name}: ${gain}`));
  expect(gains).toEqual([]);
});

test('every source that an item names pays it; for gear, pieces of that kind and quality', () => {
  const sortOf = (item: ItemData) => (isGear(item) ? `kind ${item.type}, quality ${item.qual}` : item.name);
  const ofTasks = economy.paidBy(/^Title\./);
  const promises = Object.entries(PAID_AT).flatMap(([jump, columns]) => {
    const paid = economy.paidBy(columns);
    const sorts = new Set(items.filter(({ id }) => paid.has(id)).map(sortOf));
    // The item of a title leads to where its task is done.
    const naming = items.filter(
      item => item.jump?.[Number(jump)] && earned.has(item.id) && !ofTasks.has(item.id),
    );
    return naming.flatMap(item =>
      sorts.has(sortOf(item)) ? [] : `${JumpId[Number(jump)]}: ${sortOf(item)}`,
    );
  });
  expect([...new Set(promises)]).toEqual([]);
});

test('no way to a window that has an icon leads through the city, which opens later', () => {
  const { battleContainer, coreContainer } = economy.cfg;
  const icons = coreContainer.mainEnterMap.values().flatMap(row => row.cfgData.openParam?.loc ?? []);
  const walks = coreContainer.jumpMap.values().filter(({ cfgData: { guide } }) => {
    const goal = battleContainer.getNpcDefine(guide?.at(-1)?.npc)?.cfgData.openParam?.loc;
    return goal && icons.includes(goal);
  });
  expect(walks.map(row => row.jumpName)).toEqual([]);
});

test('every look, title and spirit can be earned', () => {
  const { userContainer: user, spiritContainer } = economy.cfg;
  type Look = { id: number; name: string; cost?: ItemRef[]; unlock?: ItemRef[] };
  const unearned = <Row extends Look>(
    table: { values(): { cfgData: Row }[] },
    isGiven?: (row: Row) => unknown,
  ) =>
    table.values().flatMap(({ cfgData: row }) => {
      const price = row.cost ?? row.unlock;
      return (price?.length ? price.every(({ id }) => earned.has(id)) : isGiven?.(row)) ? [] : row.name;
    });
  const wonAtEvents = [TitleId.LordOfLingxiao, TitleId.DNTGFirst, TitleId.MonsterAttackFirst];
  expect({
    clothes: unearned(user.userClothesMap, ({ isshow }) => !isshow),
    weapons: unearned(user.userWeaponMap),
    mounts: unearned(user.mountSkinMap, ({ id }) => user.mountMap.first({ skin: id })),
    wings: unearned(user.wingSkinMap, ({ id }) => user.wingMap.first({ skin: id })),
    spirits: unearned(spiritContainer.spiritMap),
    titles: unearned(user.titleMap, ({ id, taskType }) => taskType || wonAtEvents.includes(id)),
  }).toEqual({
    // What every role begins with, by its sex.
    clothes: ['青云剑袍', '桃夭霓裳'],
    weapons: ['青锋剑', '青锋剑'],
    spirits: ['锦鲤'],
    mounts: [],
    wings: [],
    // That of the everlasting card, and the tournament's two.
    titles: ['武道至尊', '万人迷', '永恒的祝福'],
  });
});
