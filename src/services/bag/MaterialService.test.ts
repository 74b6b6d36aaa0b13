/*
 * Plays server notices and `gm` gifts into a session and reads the outcome through the services,
 * so that the bag, its views by kind, the gift prompt and the red dot are tried together. The
 * first four tests each open a session of their own; within a test the steps build on what earlier
 * ones left in the bag, so their order matters. The last test opens none and calls the helpers on
 * plain values.
 */
import { openSession, startSession } from '@test/support/services';
import { expect, test, vi } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { GiftEventNames } from '@/core/events/GiftEventNames';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '../ServiceCenter';
import { spareEquipment } from './contents';
import { GiftQuickUseChecker } from './GiftQuickUseChecker';
import { MaterialUtil } from './MaterialUtil';
import { UserProps } from './stacks';

const { Resource, Props, Gift } = MaterialType;
const { Coin, Gold, Diamond, Wash } = ResourceId;
const COIN_BAG = 130100002;
const INGOT_BOX = 130100003;

const bagIds = () => ServiceCenter.materialService.getUserMaterials().map(stack => stack.materialId);

// It comes first: the tables are read once for all tests of this file.
test('what arrives before the tables is kept unchecked, and checked when they are there', async () => {
  const session = await openSession();
  ServiceCenter.materialService.init();
  await session.push('SCBagChange', {
    items: [
      { t: Props, id: 5, n: 1 },
      { t: Props, id: Wash, n: 2 },
    ],
  });
  // A record without a uid is kept under its item id, and integer keys of an object come out in
  // rising order, so 5 leads the list.
  expect(bagIds()).toEqual([5, Coin, Gold, Wash]);
  // Once the tables are there, the bag goes through its stacks again and drops 5, which has no
  // row.
  await session.start();
  expect(bagIds()).toEqual([Coin, Gold, Wash]);

  await session.push('SCBagChange', {
    items: [
      { t: Props, id: 6, n: 1 },
      { t: MaterialType.Hero, id: 1100000, n: 1 },
    ],
  });
  await session.push('SCHeroChange', { heros: [{ t: MaterialType.Hero, id: 7, uid: 7, n: 1 }] });
  expect([bagIds(), ServiceCenter.heroService.getUserHeroByUid(7)]).toEqual([[Coin, Gold, Wash], null]);
  // One warning each for item 5 when the tables arrive, item 6 without a row, the hero in a bag
  // notice, which has no stack class, and hero 7 without a row.
  expect(session.warnings.filter(line => line.startsWith('未定义材料：'))).toHaveLength(4);
});

test('stacks follow the notices: only resources stay at 0, and of two stacks the first counts', async () => {
  const session = await startSession();
  const { itemService, giftService, resourceService } = ServiceCenter;
  await session.push('SCBagChange', {
    items: [
      { t: Props, id: Wash, uid: 90, n: 4 },
      { t: Props, id: Wash, uid: 88, add: 1 },
    ],
  });
  expect(itemService.getUserMaterialById(Wash)).toBeInstanceOf(UserProps);
  // Uid 88 sorts before 90 although it arrived later, and its count comes from `add` as `n` is
  // absent: 1, not 4 or 5.
  expect(itemService.getUserCountById(Wash)).toBe(1);

  await session.push('SCBagChange', {
    items: [
      { t: Props, id: Wash, uid: 88, n: 0 },
      { t: Resource, id: Coin, n: 0 },
    ],
  });
  expect(itemService.getUserMaterials().map(stack => stack.uid)).toEqual([90]);
  expect(resourceService.getUserMaterialById(Coin)?.count).toBe(0);
  // A kind's view filters by kind when asked for an item id, but a lookup by uid reaches the whole
  // bag.
  expect([
    giftService.getUserMaterialById(Coin),
    giftService.getUserMaterialByUnique(Coin)?.materialId,
  ]).toEqual([null, Coin]);

  await session.push('SCBagChange', {
    items: [
      { t: Resource, id: Gold, n: 4 },
      { t: Resource, id: Diamond, n: 3 },
    ],
  });
  // Beside 4 ingots, 3 diamonds must cover at least 6 and less than 7, as at a rate of 2: 4 + 3 *
  // 2 = 10.
  expect([10, 11].map(MaterialUtil.goldCostEnough)).toEqual([true, false]);
});

test('gained gifts are offered one at a time, the last gain counting, and not during a battle', async () => {
  const session = await startSession();
  const show = vi.spyOn(LocationUtil.shared, 'showLocationView').mockResolvedValue(undefined);
  const isOpen = vi
    .spyOn(LocationUtil.shared, 'isLoctionOpen')
    .mockImplementation(id => id === LocationIds.Battle.BattleMain);
  await session.gm('give', INGOT_BOX, 1);
  await session.gm('give', COIN_BAG, 5);
  await session.gm('give', COIN_BAG, 2);
  await session.settle();
  expect(show).not.toHaveBeenCalled();

  const heard = vi.fn();
  ServiceCenter.giftService.addEventListener(GiftEventNames.GigtUseResp, heard);
  expect((await ServiceCenter.giftService.giftUse(INGOT_BOX, 1))?.awards[0].n).toBe(100);
  expect(heard).toHaveBeenCalledOnce();

  // Forgets earlier calls, so that the list below holds only what the check after the battle
  // shows.
  show.mockClear();
  isOpen.mockReturnValue(false);
  GiftQuickUseChecker.getInstance().delayCheckGift();
  await session.settle();
  await session.settle();
  // A gain is the new count less the last one known: with none held at first, 7 - 5 = 2. The ingot
  // box was used above and isn't offered.
  expect(show.mock.calls).toEqual([
    [LocationIds.Equip.GiftQuickUseView, { material: { t: Gift, id: COIN_BAG, n: 2 } }],
  ]);
});

test('the red dot of the bag: 200 unworn pieces of any kinds, a gift, or enough fragments', async () => {
  const session = await startSession('lv30');
  const { materialService, equipService, cfgService } = ServiceCenter;
  const { equipMap, wingEquipMap } = cfgService.materialContainer;
  const fusion = cfgService.recoveryContainer.mFusionMap.values()[0].cfgData;
  const redAfter = async (id: unknown, n: number) => {
    await session.gm('give', id, n);
    return materialService.checkPackageRed();
  };
  // With a cost of 10, 9 fragments leave the dot off and the tenth lights it.
  expect(await redAfter(fusion.id, fusion.cost - 1)).toBe(false);
  expect(await redAfter(fusion.id, 1)).toBe(true);
  expect(await redAfter(fusion.id, -1)).toBe(false);
  expect(await redAfter(COIN_BAG, 1)).toBe(true);
  expect(await redAfter(COIN_BAG, -1)).toBe(false);
  const unworn = equipService.getEquipOnlineAllUids(false).length;
  // Some equipment must be worn here, or the next step couldn't show that worn pieces are left out
  // of the 199.
  expect(unworn).toBeLessThan(equipService.getEquipOnlineAllUids(true).length);
  expect(await redAfter(equipMap.keys()[0], 199 - spareEquipment().length)).toBe(false);
  // A wing piece is the 200th, which shows that the kinds are counted together.
  expect(await redAfter(wingEquipMap.keys()[0], 1)).toBe(true);
});

test('item helpers: wash grades, display order, merging', () => {
  const ratios = [0, 30, 31, 90, 100, 120];
  expect(ratios.map(value => MaterialUtil.getAttributeQua(value, 0, 100))).toEqual([2, 2, 3, 5, 6, 0]);
  // An empty range gives 0 / 0, and NaN lies under no ceiling, so the grade is 0.
  expect(MaterialUtil.getAttributeQua(5, 5, 5)).toBe(0);

  const rows = [
    { sort: 2, id: 9 },
    { sort: 1, id: 7 },
    { sort: 1, id: 3 },
  ];
  // Sorting works in place; the copy keeps `rows` in its first order for the wrapped case.
  expect(MaterialUtil.sortMaterial([...rows]).map(row => row.id)).toEqual([3, 7, 9]);
  const wrapped = rows.map(cfgData => ({ cfgData }));
  expect(MaterialUtil.sortMaterial(wrapped, false).map(row => row.cfgData.id)).toEqual([9, 7, 3]);

  // Frozen, so that a merge writing into its input would throw. Both share id 1 and must stay
  // apart by `t`.
  const first = Object.freeze({ t: Resource, id: 1, n: 5 });
  const other = Object.freeze({ t: Props, id: 1, n: 1 });
  expect(MaterialUtil.mergeMaterials([first], [first, other, other])).toEqual([
    { ...first, n: 10 },
    { ...other, n: 2 },
  ]);
});
