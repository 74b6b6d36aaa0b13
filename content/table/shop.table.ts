/*
 * Turns one list of offers into shop rows and goods rows. Both tables are mapped over the same
 * list, so the index alone links a shop row to its goods and price.
 */
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { ShopType } from '@/core/const/shop';
import { ingots, props } from './amounts';
import { defineTables } from './defineTables';
import { jewelId, PropsId } from './ids';

const jewel = (kind: number): ItemRef => ({ t: MaterialType.Jewel, id: jewelId(kind, 1), n: 1 });

/** In the order of their rows, from 1: code finds the jewels in rows 3 to 5 and the catching net in row 7. */
const offers: [goods: ItemRef, price: number][] = [
  [props(PropsId.MountFeed, 1), 2],
  [props(PropsId.WingFeather, 1), 2],
  [jewel(1), 30],
  [jewel(2), 30],
  [jewel(3), 30],
  [props(ResourceId.PetExp, 1), 1],
  [props(ResourceId.Grap, 1), 20],
  [props(ResourceId.XuanwudaoGrab, 1), 120],
  [props(PropsId.SummonCharm, 1), 200],
  [props(PropsId.HuntCharm, 1), 50],
  [props(PropsId.GreatHuntCharm, 1), 150],
  [props(PropsId.SpiritSweet, 1), 2],
  [props(ResourceId.Wash, 1), 5],
  [props(PropsId.FabaoDew, 1), 3],
  [props(ResourceId.PetZizhi, 1), 10],
  [props(PropsId.RebirthPill, 1), 100],
];

/**
 * The first offer is row 1 with goods 16001, and the seventh is row 7 with goods 16007 at 20
 * ingots. A new offer goes at the end, since an earlier insertion would shift the rows that code
 * looks up by number.
 */
const FIRST_GOODS = 16001;

export default defineTables({
  cfgSystemShop: offers.map((_, index) => ({
    id: index + 1,
    type: ShopType.SystemShop,
    goodsid: FIRST_GOODS + index,
  })),
  cfgGoods: offers.map(([goods, price], index) => ({
    id: FIRST_GOODS + index,
    goods,
    cost: ingots(price),
    limitType: 0,
    limit: 0,
  })),
});
