/** What the kinds of activity have in common: a purchase with a limit, an offer for money, days of login. */
import type { Containers } from '@/config/Containers';
import type { ItemRef } from '@/core/const/items';
import { RechargeType } from '@/core/const/trade/shop';
import { ResultCode } from '@/net/ResultCode';
import { dayOf } from '../kit/calendar';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { grant, grantReward } from '../ledger/grant';
import { askedCount, pay } from '../ledger/pay';
import { addProducts, type Product } from '../ledger/trade/orders';
import type { ActivityKind } from './ActivityKind';

export type Id = number | string;
export type Awarded = { awards: ItemRef[] };

/** The row that a request names, among those of its activity. */
export function rowAmong<Data extends { id: Id }>(rows: readonly { cfgData: Data }[], id: Id): Data {
  return rows.find(row => row.cfgData.id === id)?.cfgData ?? refuse(ResultCode.NotFound);
}

/** Sells so many of an offer for items, and counts them in `bought`. Its goods may be a reward package's id. */
export function buyLimited(
  role: Role,
  { id, limit, price, goods }: { id: number; limit: number; price: ItemRef[]; goods: ItemRef[] | number },
  bought: Record<number, number>,
  count = 1,
): Awarded {
  bought[id] = (bought[id] ?? 0) + askedCount(count);
  if (bought[id] > limit) refuse(ResultCode.AtTheLimit);
  pay(role, price, count);
  return { awards: typeof goods === 'number' ? grantReward(role, goods, count) : grant(role, goods, count) };
}

export interface MoneyOffer extends Pick<Product, 'rechargeId' | 'name' | 'rmb' | 'reward' | 'icon'> {
  actId: number;
  /** Its key in the state's `bought`. */
  id: number;
  limit: number;
  type?: RechargeType;
}

/** Puts a kind's offers on sale for money, each with a product of its own, while their activity is open. */
export function sellForMoney<State extends { bought: Record<number, number> }>(
  kind: ActivityKind<State>,
  offers: (tables: Containers) => MoneyOffer[],
): void {
  const productOf = (offer: MoneyOffer): Product => {
    const { actId, id, limit, type = RechargeType.Activity, ...product } = offer;
    return {
      ...product,
      type,
      isOffered: role =>
        kind.openIds(role).includes(actId) && (kind.stateOf(role, actId).bought[id] ?? 0) < limit,
      onPaid: role =>
        kind.update(role, ({ bought }, openId) => {
          if (openId === actId) bought[id] = (bought[id] ?? 0) + 1;
        }),
    };
  };
  addProducts(tables => offers(tables).map(productOf));
}

/** The game days on which a player has come during a run. */
export interface LoginDays {
  day: number;
  countedDay: number;
}

/** For a kind's `start`. */
export const firstLoginDay = (role: Role): LoginDays => ({ day: 1, countedDay: dayOf(role.now) });

/** For the deed `LoginDay`, within the kind's `update`. A row of a day is then claimed like any prize. */
export function countLoginDay(role: Role, days: LoginDays): void {
  if (days.countedDay >= dayOf(role.now)) return;
  days.countedDay = dayOf(role.now);
  days.day++;
}
