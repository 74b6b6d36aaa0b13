/*
 * Builds the auction lots and the texts around them: rules, mails and refusals. A lot is an item
 * that wraps other goods; its name and quality are looked up in the tables of those goods, and its
 * id follows from its place in a group. Reordering a group therefore renumbers its lots.
 */
import { type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { MarketMail, MarketRefusal } from '@/core/const/trade/market';
import { props } from '../amounts';
import { defineTables } from '../defineTables';
import equips from '../equipment/equip.table';
import { equipId, SEAT_PARTS } from '../equipment/equipParts';
import gifts from '../gift.table';
import { GiftId, PropsId } from '../ids';
import pets from '../lineup/pet.table';
import items from '../props.table';
import { marked, rules } from '../shared';
import { param } from '../social/mail.table';

const { Gift, Equip, Pet } = MaterialType;

/** Prices are multiples of 5, so that the starting price is whole. */
type Lot = readonly [goods: ItemRef, price: number];

const gift = (id: number, n: number): ItemRef => ({ t: Gift, id, n });
/**
 * Gives one lot per seat part at the same price, so a longer SEAT_PARTS would shift the ids of the
 * suits behind it.
 */
const suit = (qual: Quality, wearLv: number, price: number) =>
  SEAT_PARTS.map(({ part }): Lot => [{ t: Equip, id: equipId(qual, part, wearLv), n: 1 }, price]);

/**
 * Keyed by pet quality. A quality without a price here is not sold at all.
 */
const PET_PRICES: Partial<Record<number, number>> = { 3: 800, 4: 2000, 5: 4500 };

/** By the id of each group's first lot. A buy-out costs about what a shop would ask. */
const GROUPS: Record<number, Lot[]> = {
  210100001: [
    [props(PropsId.GodFragment, 5), 500],
    [props(PropsId.SummonCharm, 2), 360],
    [props(ResourceId.Wash, 20), 90],
    [props(PropsId.RefineStone, 50), 210],
    [props(PropsId.ForgeStone, 30), 240],
    [props(PropsId.MountFeed, 100), 170],
    [props(PropsId.WingFeather, 100), 170],
    [props(PropsId.SpiritSweet, 100), 170],
    [props(PropsId.FabaoDew, 60), 160],
    [props(ResourceId.PetExp, 200), 170],
    [props(ResourceId.PetZizhi, 20), 180],
    [props(ResourceId.Grap, 10), 170],
    [props(PropsId.RebirthPill, 3), 270],
    [props(PropsId.HuntCharm, 5), 220],
  ],
  210200001: [
    [gift(GiftId.JewelBox, 1), 1500],
    [gift(GiftId.ForgeBox, 2), 260],
    [gift(GiftId.GrowthBox, 5), 180],
    [gift(GiftId.JewelBag, 10), 250],
    [gift(GiftId.PartnerPouch, 1), 900],
  ],
  210300001: [
    ...suit(Quality.Orange, 30, 300),
    ...suit(Quality.Orange, 50, 500),
    ...suit(Quality.Orange, 70, 800),
    ...suit(Quality.Red, 50, 3000),
  ],
  210400001: pets.cfgPet!.flatMap(({ id, qual }): Lot[] => {
    const price = PET_PRICES[qual];
    // `flatMap` removes the outer array, leaving one lot for a priced pet and nothing for the
    // others.
    return price ? [[{ t: Pet, id, n: 1 }, price]] : [];
  }),
};

/**
 * The search by id ignores the goods' type, so an id has to be unique across these four tables;
 * otherwise the first match wins.
 */
const GOODS = [items.cfgItem3!, gifts.cfgItem4!, equips.cfgEquip!, pets.cfgPet!].flat();

function lotRow(id: number, [goods, price]: Lot) {
  // Goods that none of the tables knows make this destructuring throw while the module loads.
  const { name, qual } = GOODS.find(row => row.id === goods.id)!;
  // The goods are stored as `item`, `stype` and `itemnum`, the price as the buy-out. Two summon
  // charms at 360 start at 360 × 2 / 5 = 144.
  return {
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
  };
}

/**
 * The mails share these slots: 0 for the goods' name, 1 for the sum. Whatever fills them must keep
 * that order, even though the unsold mail shows only the name.
 */
const [GOODS_NAME, INGOTS] = [`「${param(0)}」`, `${param(1)}元宝`];

/**
 * The first lot of a group has the key itself as its id, so the 14 lots of the first group run
 * from 210100001 to 210100014. The figures in the rules are plain text; the four tenths quoted
 * there have to agree with `floor` in `lotRow`.
 */
export default defineTables({
  cfgItem5: Object.entries(GROUPS).flatMap(([firstId, lots]) =>
    lots.map((lot, index) => lotRow(Number(firstId) + index, lot)),
  ),
  cfgRuleTips: [
    {
      id: 1011,
      title: '拍卖规则',
      content: rules(
        `拍品获得后${marked('24小时')}内可以上架，过期后只能自己使用；每件上架${marked('30分钟')}。`,
        `起拍价为一口价的四成，每次竞价至少加起拍价的${marked('两成')}；出到一口价即刻成交。`,
        '出价时先行扣除元宝，被他人超过后如数通过邮件退回。',
        '到时价高者得，商品与收益都通过邮件发送，不收佣金；无人竞价的商品退还卖家。',
        '宗门拍卖只有本宗门的成员可以参与。',
      ),
    },
  ],
  cfgMail: [
    {
      id: MarketMail.Won,
      title: '竞拍成功',
      body: `恭喜道友以${INGOTS}拍得${GOODS_NAME}，商品随信奉上，请查收。`,
    },
    {
      id: MarketMail.Outbid,
      title: '竞价退还',
      body: `${GOODS_NAME}已有更高的出价，道友先前所出的${INGOTS}如数退还。`,
    },
    {
      id: MarketMail.Sold,
      title: '拍卖收益',
      body: `道友寄售的${GOODS_NAME}已以${INGOTS}成交，收益随信奉上，请查收。`,
    },
    {
      id: MarketMail.Unsold,
      title: '拍品流拍',
      body: `道友寄售的${GOODS_NAME}到时无人竞价，现将商品原样奉还。`,
    },
  ],
  cfgErrorCode: [
    { key: 'MARKET_GONE', code: MarketRefusal.Gone, desc: '该拍品已售出或已下架' },
    { key: 'MARKET_OUTBID', code: MarketRefusal.Outbid, desc: '已有人出价更高，请重新出价' },
    { key: 'MARKET_OWN_LISTING', code: MarketRefusal.OwnListing, desc: '不能竞拍自己的拍品' },
    { key: 'MARKET_ALREADY_AHEAD', code: MarketRefusal.AlreadyAhead, desc: '你已是出价最高的人' },
    { key: 'MARKET_NO_INGOTS', code: MarketRefusal.NotEnoughIngots, desc: '元宝不足' },
    { key: 'MARKET_LOT_EXPIRED', code: MarketRefusal.LotExpired, desc: '拍品已过期，只能自己使用' },
    { key: 'MARKET_TOO_MANY', code: MarketRefusal.TooManyListings, desc: '上架的拍品已满，请稍后再来' },
    { key: 'MARKET_NO_SECT', code: MarketRefusal.NoSect, desc: '未加入宗门' },
  ],
});
