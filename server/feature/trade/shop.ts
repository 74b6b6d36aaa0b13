/*
 * Sells the goods of the shops and counts purchases against their limits. Each shop in `PURCHASES`
 * gets its own handler, which finds the offer, lets `buy` check, count, charge and grant, and
 * answers with the awards and that shop's fresh counts. Counts lie in the role's state with the
 * period they were made in, and one from another period reads as zero. The query merges the counts
 * of all these shops into one reply.
 */
import { LimitType, type ShopDefine } from '@/config/rows/shop';
import { GameConst } from '@/core/const/GameConst';
import { TaskType } from '@/core/const/TaskType';
import { SHOP_FUNCTION, ShopType } from '@/core/const/trade/shop';
import { msgShop } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { PURCHASES, RECORD_FIELDS } from '@/services/shop/shops';
import { dayOf, monthOf, weekOf } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { isFunctionOpen } from '../../ledger/functions';
import { grant } from '../../ledger/grant';
import { askedCount, pay } from '../../ledger/pay';
import { did } from '../../ledger/progress';

/** By goods id. A count belongs to its period, so nothing has to be reset. */
const purchases = roleState('shop', (): Record<number, { period: number; count: number }> => ({}));

/**
 * A limit type without an entry gets period 0 in `periodOf`, which never changes, so its count
 * lasts.
 */
const PERIODS: Record<number, ((time: number) => number) | undefined> = {
  [LimitType.Daily]: dayOf,
  [LimitType.Weekly]: weekOf,
  [LimitType.Monthly]: monthOf,
};

/** Other windows sell from these too. */
const UNGATED = [ShopType.SystemShop, ShopType.GangsShop, ShopType.XumiShop];
const SHOPS: ShopType[] = Object.keys(PURCHASES).map(Number);

/** The account at level 30 has saved a few days' earnings for these. */
const SAVED_IN = [ShopType.CouponsShop, ShopType.HonorShop, ShopType.SoulShop];
const SAVINGS = 600;

export default feature({
  requests: [
    answer(msgShop.CSShopQuery, role => Object.assign({}, ...SHOPS.map(shop => recordOf(role, shop)))),

    ...SHOPS.map(shop =>
      // `goodsId` is the id of the shop's row, which names the goods.
      answer(PURCHASES[shop], (role, { goodsId, num }) => {
        if (!UNGATED.includes(shop) && !isFunctionOpen(role, SHOP_FUNCTION)) refuse(ResultCode.NotOpen);
        // Searched among this shop's offers only, so the id of another shop's row ends in
        // NotFound.
        const offer = role.tables.shopContainer.getOffers(shop).find(row => row.shopId === goodsId);
        const awards = buy(role, offer ?? refuse(ResultCode.NotFound), askedCount(num));
        return { awards, ...recordOf(role, shop) };
      }),
    ),
  ],

  onPrepare(role, account) {
    if (account !== 'lv30') return;
    // The first item of a shop's resource list is its currency; the grant below keeps its other
    // fields and sets the amount.
    const currencies = SAVED_IN.map(shop => GameConst.shop_resource[shop][0]);
    grant(
      role,
      currencies.map(currency => ({ ...currency, n: SAVINGS })),
    );
  },
});

/**
 * The limit covers the whole order: with a limit of 3 and 2 already bought, asking for 2 makes 4
 * and is refused, not cut down to 1.
 */
function buy(role: Role, offer: ShopDefine, times: number) {
  const { id, goods, cost, limit } = offer.goodsDefine.cfgData;
  // A limit of 0 means none: nothing is recorded, and `recordOf` has no count to show.
  if (limit > 0) {
    const count = bought(role, offer) + times;
    if (count > limit) refuse(ResultCode.AtTheLimit);
    purchases(role)[id] = { period: periodOf(role, offer), count };
  }
  // The new count is already written here, so a refusal by `pay` has to undo the role's state too.
  // Goods are granted only once the price is paid.
  pay(role, [cost], times);
  did(role, TaskType.ShopBuy, times);
  return grant(role, [goods], times);
}

function periodOf(role: Role, offer: ShopDefine): number {
  return PERIODS[offer.goodsDefine.cfgData.limitType ?? LimitType.None]?.(role.now) ?? 0;
}

function bought(role: Role, offer: ShopDefine): number {
  // Read by the shop row's `goodsid` but written in `buy` by the goods row's `id`; the two must
  // agree, or limits would never bite.
  const kept = purchases(role)[offer.cfgData.goodsid];
  return kept?.period === periodOf(role, offer) ? kept.count : 0;
}

/** The field of a reply that tells a shop's counts, where it keeps any. */
function recordOf(role: Role, shop: ShopType) {
  const field = RECORD_FIELDS[shop];
  if (!field) return {};
  // The client gets counts by shop row id, the same id it buys with, and not by goods id. Goods
  // with a count of zero are left out.
  const counts = role.tables.shopContainer.getOffers(shop).map(offer => [offer.shopId, bought(role, offer)]);
  return { [field]: { goodsDict: Object.fromEntries(counts.filter(([, count]) => count > 0)) } };
}
