/*
 * Sells one more use of a daily counter and answers true only when the server has accepted the
 * purchase. buyTimes turns away a counter that is full or has no price, then picks the offer by
 * the first item of firstCost: gold or a ticket. Both offers ask the player through AlertUtil and
 * end in buy, the one place that pays. The caller's handler hears Cancel from the dialog but Ok
 * only from buy, so a purchase that fails after his consent is told by the returned false alone.
 */
import type { TimesDefine } from '@/config/rows/core';
import { WudaohuiTimesId } from '@/core/const/contest/wudaohui';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AlertAnswer, type AlertHandler, AlertUtil } from './AlertUtil';
import { LocationUtil } from './LocationUtil';
import { goldEnoughTips, ingots, nameOf, verifyMaterialEnough } from './shortage';

/** The shop's tab that sells the mingyu boss's ticket. */
const TICKET_TAB = 4;

export interface BuyTimesOptions {
  /** Gets Ok once the use is bought, Cancel when the player declines. */
  handler?: AlertHandler;
  /** Whether to say so when no more uses can be bought for gold today. */
  showTip?: boolean;
}

interface Purchase extends BuyTimesOptions {
  row: TimesDefine;
  name: string;
}

/**
 * Offers one more use of a daily counter, for gold or for its ticket, and tells whether it was bought. `name` is what
 * the texts call it.
 */
export async function buyTimes(
  timesId: number,
  name: string,
  options: BuyTimesOptions = {},
): Promise<boolean> {
  const { timesService, cfgService } = ServiceCenter;
  if (timesService.getSubNumById(timesId) >= timesService.getTimesMax(timesId)) {
    Tips.shared.showTips(LANG('common.buyTimes4', name));
    return false;
  }
  const row = cfgService.coreContainer.getTimesInfoById(timesId);
  const price = row?.firstCost?.[0];
  if (!row || !price) return false;
  // The gold offer takes its price from firstCost, while the ticket offer uses cost for the gold
  // that can stand in for a ticket.
  const offer = price.id === ResourceId.Gold ? offerForGold : offerForTicket;
  return offer({ ...options, row, name }, price);
}

async function offerForGold(purchase: Purchase, price: ItemRef): Promise<boolean> {
  const { row, name, showTip = true } = purchase;
  // Only a counted zero stops here; undefined means that purchases have no limit.
  if (purchasesLeft(row) === 0) {
    if (showTip) Tips.shared.showTips(LANG('common.buyTimesDec'));
    return false;
  }
  const options = { m: price, handler: onNo(purchase) };
  // This one counter is bought without a question, so its handler never gets Cancel from here.
  const agrees =
    row.cfgData.id === WudaohuiTimesId ||
    (await AlertUtil.show(LANG('common.buyTimes3', price.n, name), options));
  return agrees && buy(purchase, price.n);
}

async function offerForTicket(purchase: Purchase, ticket: ItemRef): Promise<boolean> {
  const { row, name } = purchase;
  // Without gold the ticket pays, and buy falls back to a gold price of 0.
  const ask = async (question: string, gold?: ItemRef) => {
    const options = { showMaterial: ticket, costMaterial: gold, handler: onNo(purchase) };
    return (await AlertUtil.showMaterialCost(question, options)) && buy(purchase, gold?.n);
  };
  const left = purchasesLeft(row);
  const gold = row.cost?.[0];

  // The order matters: a ticket in the bag is offered even when the purchases for gold are used
  // up.
  if (MaterialUtil.getMeterialCount(ticket) > 0) return ask(LANG('common.buyTimes1', nameOf(ticket), name));
  if (row.cfgData.id === TimesId.Mingyuboss) {
    LocationUtil.shared.showLocationView(LocationIds.Shop.ShopMain, { tab: TICKET_TAB });
  } else if (left === 0) {
    Tips.shared.showTips(LANG('common.buyTimesDec'));
  } else if (!gold) {
    verifyMaterialEnough(row.firstCost ?? []);
  } else {
    // With 3 purchases left a second line tells the 3; where they aren't counted the question
    // stands alone.
    const limit = left === undefined ? '' : `<br/>${LANG('common.buyTimes5', left)}`;
    return ask(LANG('common.buyTimes2', gold.n) + limit, gold);
  }
  return false;
}

/** None where purchases aren't counted. */
function purchasesLeft({ cfgData }: TimesDefine): number | undefined {
  return cfgData.buyId ? ServiceCenter.timesService.getBuySubNumById(cfgData.id) : undefined;
}

/**
 * Holds back the dialog's Ok, which comes before anything is paid.
 */
const onNo =
  ({ handler }: Purchase): AlertHandler =>
  answer =>
    answer === AlertAnswer.Cancel && handler?.(answer);

async function buy({ row, handler }: Purchase, goldPrice = 0): Promise<boolean> {
  // goldEnoughTips is asked only when the ingots fall short, and its no ends the purchase before
  // the server hears of it.
  if (!verifyMaterialEnough(ingots(goldPrice), false) && !(await goldEnoughTips(goldPrice))) return false;
  if (!(await ServiceCenter.timesService.timesBuy(row.cfgData.id, 1))) return false;
  handler?.(AlertAnswer.Ok);
  return true;
}
