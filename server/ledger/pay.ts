import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { ResultCode } from '@/net/ResultCode';
import { pressOf, type Step } from '@/services/equip/press';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { grant, resource } from './grant';
import { keeperOf } from './itemKinds';
import { did } from './progress';

/** The most of anything that one request may buy, open or make. */
const MOST_AT_ONCE = 9999;

/** The currencies whose spending tasks count. */
const SPENDING: Record<number, TaskType> = {
  [ResourceId.Gold]: TaskType.IngotsSpent,
  [ResourceId.Diamond]: TaskType.DiamondsSpent,
  [ResourceId.Jinquan]: TaskType.CouponsSpent,
};

export function countOf(role: Role, { t, id }: Pick<ItemRef, 't' | 'id'>): number {
  return keeperOf(t).count(role, id);
}

/** Takes a price, `times` over, or refuses. Diamonds stand in for missing ingots, as the client promises. */
export function pay(role: Role, price: readonly ItemRef[], times = 1): void {
  for (const item of price) {
    const n = item.n * times;
    const { take } = keeperOf(item.t);
    if (!take || !Number.isSafeInteger(n) || n < 0) throw new Error(`${n} of item ${item.id} is no price`);
    if (item.id === ResourceId.Gold) changeDiamonds(role, n - countOf(role, item));
    if (countOf(role, item) < n) refuse(ResultCode.NotEnoughItems);
    if (n > 0) take(role, item.id, n);
    if (item.id in SPENDING) did(role, SPENDING[item.id], n);
  }
}

/** Takes goods, or refuses; with `isBuy` ingots pay for those that are missing. */
export function payOrBuy(role: Role, goods: ItemRef, isBuy: boolean): void {
  const missing = isBuy ? Math.max(0, goods.n - countOf(role, goods)) : 0;
  pay(role, [
    { ...goods, n: goods.n - missing },
    role.tables.shopContainer.getAutoBuyPrice({ ...goods, n: missing }),
  ]);
}

/** Takes the price of one press of strengthening, and returns the parts that it raises; refuses where none can rise. */
export function payForPress(
  role: Role,
  steps: Iterable<Step>,
  atTheCap: number = ResultCode.AtTheLimit,
): number[] {
  const { parts, cost } = pressOf(steps, item => countOf(role, item)) ?? refuse(atTheCap);
  pay(role, [cost]);
  return parts;
}

/** A count that a client has named; refuses one that makes no sense. */
export function askedCount(num: number): number {
  if (!Number.isInteger(num) || num < 1 || num > MOST_AT_ONCE) refuse(ResultCode.BadRequest);
  return num;
}

function changeDiamonds(role: Role, missingIngots: number): void {
  if (missingIngots <= 0) return;
  const rate = GameConst.common_diamonds_to_gold;
  const diamonds = Math.ceil(missingIngots / rate);
  pay(role, [resource(ResourceId.Diamond, diamonds)]);
  did(role, TaskType.DiamondsChanged, diamonds);
  grant(role, [resource(ResourceId.Gold, diamonds * rate)]);
}
