import type { TimesDefine } from '@/config/rows/core';
import { WudaohuiTimesId } from '@/core/const/contest/wudaohui';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { AlertAnswer, type AlertHandler, AlertUtil } from './AlertUtil';
import { LocationUtil } from './LocationUtil';
import { goldEnoughTips, nameOf, verifyMaterialEnough } from './shortage';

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

/** Offers one more use of a daily counter, for gold or for its ticket. `name` is what the texts call it. */
export function buyTimes(timesId: number, name: string, options: BuyTimesOptions = {}): void {
  const { timesService, cfgService } = ServiceCenter;
  if (timesService.getSubNumById(timesId) >= timesService.getTimesMax(timesId)) {
    Tips.shared.showTips(LANG('common.buyTimes4', name));
    return;
  }
  const row = cfgService.coreContainer.getTimesInfoById(timesId);
  const price = row?.firstCost?.[0];
  if (!row || !price) return;
  if (price.id === ResourceId.Gold) offerForGold({ ...options, row, name }, price);
  else offerForTicket({ ...options, row, name }, price);
}

function offerForGold(purchase: Purchase, price: ItemRef): void {
  const { row, name, showTip = true } = purchase;
  if (purchasesLeft(row) === 0) {
    if (showTip) Tips.shared.showTips(LANG('common.buyTimesDec'));
    return;
  }
  const handler = settle(purchase, price.n);
  if (row.cfgData.id === WudaohuiTimesId) handler(AlertAnswer.Ok);
  else AlertUtil.show(LANG('common.buyTimes3', price.n, name), { m: price, handler });
}

function offerForTicket(purchase: Purchase, ticket: ItemRef): void {
  const { row, name } = purchase;
  const ask = (question: string, gold?: ItemRef) =>
    AlertUtil.showMaterialCost(question, {
      showMaterial: ticket,
      costMaterial: gold,
      handler: settle(purchase, gold?.n),
    });
  const left = purchasesLeft(row);
  const gold = row.cost?.[0];

  if (MaterialUtil.getMeterialCount(ticket) > 0) {
    ask(LANG('common.buyTimes1', nameOf(ticket), name));
  } else if (row.cfgData.id === TimesId.Mingyuboss) {
    LocationUtil.shared.showLocationView(LocationIds.Shop.ShopMain, { tab: TICKET_TAB });
  } else if (left === 0) {
    Tips.shared.showTips(LANG('common.buyTimesDec'));
  } else if (!gold) {
    verifyMaterialEnough(row.firstCost ?? []);
  } else {
    const limit = left === undefined ? '' : `<br/>${LANG('common.buyTimes5', left)}`;
    ask(LANG('common.buyTimes2', gold.n) + limit, gold);
  }
}

/** None where purchases aren't counted. */
function purchasesLeft({ cfgData }: TimesDefine): number | undefined {
  return cfgData.buyId ? ServiceCenter.timesService.getBuySubNumById(cfgData.id) : undefined;
}

/** What follows the player's answer. */
function settle({ row, handler }: Purchase, goldPrice = 0): AlertHandler {
  const buy = async () => {
    if (await ServiceCenter.timesService.timesBuy(row.cfgData.id, 1)) handler?.(AlertAnswer.Ok);
  };
  return answer => {
    const gold = MaterialUtil.getMeterialCount({ t: MaterialType.Resource, id: ResourceId.Gold });
    if (answer === AlertAnswer.Cancel) handler?.(answer);
    else if (gold >= goldPrice) buy();
    else goldEnoughTips(goldPrice, withDiamonds => withDiamonds === AlertAnswer.Ok && buy());
  };
}
