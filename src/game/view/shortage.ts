/** The roads that the player is led along when something to pay with is missing. */
import { ActType } from '@/core/const/activity/activity';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { type Node, taps } from '@/engine';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AlertAnswer, type AlertHandler, AlertUtil } from './AlertUtil';
import { LocationUtil } from './LocationUtil';

export interface LackOptions {
  /** How many the popup offers to buy. */
  num?: number;
  buyCb?: () => void;
  showTip?: boolean;
}

export interface ShortageOptions extends Omit<LackOptions, 'showTip'> {
  /** Only a shortage of gold answers it: with Ok when diamonds make up for it. */
  handler?: AlertHandler;
}

export const nameOf = (item: ItemRef) => MaterialUtil.getMaterialCfg(item)?.cfgData.name ?? '';

export const ingots = (n: number): ItemRef => ({ t: MaterialType.Resource, id: ResourceId.Gold, n });
export const diamonds = (n: number): ItemRef => ({ t: MaterialType.Resource, id: ResourceId.Diamond, n });

const isPremium = ({ id, n }: ItemRef) => PREMIUM.includes(id) && n > 0;
const PREMIUM: readonly number[] = [ResourceId.Gold, ResourceId.Diamond];

/** Ignores a tap that comes too early to pay ingots or diamonds, and tells so. Whoever does something on a no asks this first. */
export function ignoresTap(cost: ItemRef | readonly ItemRef[] = []): boolean {
  return ignoreIf(taps.current?.isEarly && [cost].flat().some(isPremium));
}

function ignoreIf(isTooEarly = false): boolean {
  if (isTooEarly) taps.ignore();
  return isTooEarly;
}

const shownPrices = new WeakMap<Node, number>();

/**
 * To be told of each price that a button shows. Where more ingots are due than before, a finger that taps on has meant less;
 * it answers whether that is so.
 */
export function followPrice(button: Node, price?: ItemRef): boolean {
  const due = price && isPremium(price) ? price.n : 0;
  const hasRisen = due > (shownPrices.get(button) ?? due);
  if (hasRisen) taps.forget(button);
  shownPrices.set(button, due);
  return hasRisen;
}

/**
 * Whether the player owns all of `cost` and means to pay it. What is missing is shown by the road of the first such item,
 * unless the tap follows on one that may have spent it.
 */
export function verifyMaterialEnough(
  cost: ItemRef | readonly ItemRef[],
  showTips = true,
  { handler, num = 1, buyCb }: ShortageOptions = {},
): boolean {
  if (ignoresTap(cost)) return false;
  const short = [cost].flat().find(item => MaterialUtil.getMeterialCount(item) < item.n);
  if (!short || !showTips || taps.current?.followsOn) return !short;
  if (short.id === ResourceId.Gold) goldEnoughTips(short.n, handler);
  else if (short.id === ResourceId.Diamond) diamondEnoughTips();
  else if (short.id === ResourceId.Coin) coinEnoughTips(short.n);
  else showPropLackPanel(short, { num, buyCb });
  return false;
}

/**
 * Runs `pay` if the player has the price, or once diamonds are to stand in for missing ingots. A tap that follows on
 * another pays with goods at most, and with no currency.
 */
export async function checkAndPay(price: ItemRef, pay: () => unknown): Promise<void> {
  const isCurrency = price.t === MaterialType.Resource && price.n > 0;
  if (ignoresTap(price) || ignoreIf(taps.current?.followsOn && isCurrency)) return;
  const makesUp = () =>
    price.id === ResourceId.Gold ? goldEnoughTips(price.n) : verifyMaterialEnough(price);
  if (isPaidUnasked(price) || (await makesUp())) await pay();
}

/** Whether the player has a price, or has diamonds in place of its ingots and wants to hear no more of that today. */
export function isPaidUnasked(price: ItemRef): boolean {
  if (MaterialUtil.getMeterialCount(price) >= price.n) return true;
  const isForGold = price.id === ResourceId.Gold;
  return isForGold && paysInDiamonds() && MaterialUtil.goldCostEnough(price.n);
}

/** What the player lacks of some goods costs so much when it is bought along with their use. */
export function missingPrice(goods: ItemRef): ItemRef {
  const n = Math.max(0, goods.n - MaterialUtil.getMeterialCount(goods));
  return ServiceCenter.cfgService.shopContainer.getAutoBuyPrice({ ...goods, n });
}

/** Whether diamonds make up for missing ingots today without a question. */
const paysInDiamonds = () => AlertUtil.isTurnedOff(ClientDataKey.YuanBaoNotEnough);

/** The diamonds that make up for those that the player lacks of so many ingots. */
function diamondsFor(price: number): number {
  const missing = price - MaterialUtil.getMeterialCount(ingots(price));
  return Math.max(0, Math.ceil(missing / GameConst.common_diamonds_to_gold));
}

/** What a price in ingots takes without a question: diamonds, too, where the player has agreed to those. */
export function takenUnasked(price: number, hasAgreed = false): { ingots: number; diamonds: number } {
  const diamonds = hasAgreed || paysInDiamonds() ? diamondsFor(price) : 0;
  return { ingots: diamonds > 0 ? MaterialUtil.getMeterialCount(ingots(price)) : price, diamonds };
}

/** Asks whether to pay a price, and then sees to it that the player can; `pay` runs when both hold. */
export async function confirmAndPay(question: string, price: ItemRef, pay: () => unknown): Promise<void> {
  if (await AlertUtil.show(question, { m: price })) await checkAndPay(price, pay);
}

/**
 * Offers to make up a price of `need` gold with diamonds: whether the player agrees and has enough of them. Where he
 * agrees to more than that, `most` is the price of it all. A tap that is too early is offered nothing.
 */
export async function goldEnoughTips(need: number, handler?: AlertHandler, most = need): Promise<boolean> {
  if (ignoresTap(ingots(need))) return false;
  const question = LANG('spirit.diamondReplaceTips');
  const owned = MaterialUtil.getMeterialCount(diamonds(0));
  const m = diamonds(Math.min(diamondsFor(most), Math.max(diamondsFor(need), owned)));
  const agrees = await AlertUtil.show2(question, ClientDataKey.YuanBaoNotEnough, { m });
  if (agrees && !MaterialUtil.goldCostEnough(need)) {
    Tips.shared.showTips(LANG('spirit.ybNotEnough'));
    diamondEnoughTips();
    return false;
  }
  handler?.(agrees ? AlertAnswer.Ok : AlertAnswer.Cancel);
  return agrees;
}

export async function diamondEnoughTips(): Promise<void> {
  if (ServiceCenter.rechargeService.isCloseRecharge()) {
    tellLack(diamonds(0));
    return;
  }
  if (await AlertUtil.show(LANG('common.diamondNotEnough'))) ActivityUtil.showRechargeView();
}

/** Leads to the money tree; a player who may not shake one yet is told where else coins are found. */
export function coinEnoughTips(need = 0): void {
  const { activityService, cfgService, functionOpenService } = ServiceCenter;
  const coins = { t: MaterialType.Resource, id: ResourceId.Coin, n: need };
  const [actId] = activityService.getActIdsByActTypeId(ActType.ActType23);
  const page = cfgService.funcContainer.getLocationDefine(LocationIds.Activity.ActivityFuliCommonListView);
  if (actId === undefined || !functionOpenService.isOpen(page?.cfgData.funId)) {
    showPropLackPanel(coins);
    return;
  }
  tellLack(coins);
  activityService.actEnterByActId(actId);
}

export function showPropLackPanel(material: ItemRef, { num, buyCb, showTip = true }: LackOptions = {}): void {
  if (showTip) tellLack(material);
  LocationUtil.shared.showLocationView(LocationIds.Common.PropLackView, { material, num, buyCb });
}

function tellLack(item: ItemRef): void {
  Tips.shared.showTips(LANG('common.enough', nameOf(item)));
}
