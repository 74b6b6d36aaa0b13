/** Items for the samples of windows and for tests. Nothing in a "testing" folder is bundled for players. */
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';

const { Equip, Gift, Hero, Jewel, MountEquip, Pet, PetEquip, Props, Resource, WingEquip } = MaterialType;

export const sampleItems = {
  coins: { t: Resource, id: ResourceId.Coin, n: 200000 },
  ingots: { t: Resource, id: ResourceId.Gold, n: 300 },
  stones: { t: Props, id: ResourceId.Wash, n: 12 },
  net: { t: Props, id: ResourceId.XuanwudaoGrab, n: 1 },
  ticket: { t: Props, id: 120000032, n: 3 },
  gift: { t: Gift, id: ResourceId.HeroGift, n: 1 },
  jewel: { t: Jewel, id: 150001001, n: 5 },
  bracers: { t: Equip, id: 140604000, n: 1 },
  helmet: { t: Equip, id: 140101001, n: 1 },
  partner: { t: Hero, id: 1250133, n: 1 },
  fox: { t: Pet, id: 160100801, n: 1 },
  petGear: { t: PetEquip, id: 170643185, n: 1 },
  wingGear: { t: WingEquip, id: 190210003, n: 1 },
  mountGear: { t: MountEquip, id: 200643012, n: 1 },
} satisfies Record<string, ItemRef>;

const { coins, ingots, stones, gift, bracers } = sampleItems;

export const oneRow: ItemRef[] = [bracers, gift, stones, ingots, coins];
export const twoRows: ItemRef[] = [...oneRow, sampleItems.partner, sampleItems.fox, sampleItems.jewel];
/** Every kind, and counts of every length. */
export const manyRows: ItemRef[] = [
  { ...coins, n: 4_294_967_295 },
  ...Object.values(sampleItems).toReversed(),
  { ...stones, n: 99999 },
  ...oneRow,
];

/** As long as a player's name may be, with what markup would trip over. */
export const LONG_NAME = '<b>九天十地唯我独尊&';
