/*
 * Turns each lot into an item row of type `Market` that points to the goods inside by id, kind and
 * count.
 */
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { props } from './amounts';
import { defineTables } from './defineTables';
import { PropsId } from './ids';

const { Gift, Equip, Pet } = MaterialType;

/**
 * `name` is typed by hand and also goes into the description, so it has to change together with
 * `goods`.
 */
const lots: [id: number, name: string, qual: number, goods: ItemRef, price: number][] = [
  [210100001, '红装碎片', 6, props(PropsId.GodFragment, 5), 500],
  [210100002, '召唤符', 5, props(PropsId.SummonCharm, 2), 300],
  [210100003, '洗炼石', 4, props(ResourceId.Wash, 20), 80],
  [210200001, '宝石自选箱', 4, { t: Gift, id: 130100008, n: 1 }, 1500],
  [210300001, '寒铁神剑', 6, { t: Equip, id: 140602050, n: 1 }, 3000],
  [210400001, '白虎', 4, { t: Pet, id: 160100601, n: 1 }, 2000],
];

/**
 * `floor` is two fifths of the price, so a lot at 80 has a floor of 32. It stays whole as long as
 * prices are multiples of 5.
 */
export default defineTables({
  cfgItem5: lots.map(([id, name, qual, goods, price]) => ({
    id,
    name,
    qual,
    // A lot is shown with the picture of its goods.
    icon: 0,
    type: MaterialType.Market,
    max: 1,
    des: `内有${name}×${goods.n}，可自行使用，也可上架拍卖。`,
    item: goods.id,
    stype: goods.t,
    itemnum: goods.n,
    price,
    floor: (price * 2) / 5,
  })),
});
