/** The roads that the player is led along when something to pay with is missing. */
import { ActType } from '@/core/const/activity/activity';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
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

/** Whether the player owns all of `cost`. If not, the road of the first missing item is shown. */
export function verifyMaterialEnough(
  cost: ItemRef | readonly ItemRef[],
  showTips = true,
  { handler, num = 1, buyCb }: ShortageOptions = {},
): boolean {
  const short = [cost].flat().find(item => MaterialUtil.getMeterialCount(item) < item.n);
  if (!short || !showTips) return !short;
  if (short.id === ResourceId.Gold) goldEnoughTips(short.n, handler);
  else if (short.id === ResourceId.Diamond) diamondEnoughTips();
  else if (short.id === ResourceId.Coin) coinEnoughTips(short.n);
  else showPropLackPanel(short, { num, buyCb });
  return false;
}

const onYes = (step: () => unknown) => (answer: AlertAnswer) => answer === AlertAnswer.Ok && step();

/** Runs `pay` if the player has the price, or once diamonds are to stand in for missing ingots. */
export function checkAndPay<Answer>(price: ItemRef, pay: () => Answer): Answer | undefined {
  return verifyMaterialEnough(price, true, { handler: onYes(pay) }) ? pay() : undefined;
}

/** Asks whether to pay a price, and then sees to it that the player can; `pay` runs when both hold. */
export function confirmAndPay(question: string, price: ItemRef, pay: () => unknown): void {
  AlertUtil.show(question, { m: price, handler: onYes(() => checkAndPay(price, pay)) });
}

/** Offers to make up a price of `need` gold with diamonds. */
export function goldEnoughTips(need: number, handler?: AlertHandler): void {
  AlertUtil.show2(LANG('spirit.diamondReplaceTips'), ClientDataKey.YuanBaoNotEnough, {
    handler(answer) {
      if (answer === AlertAnswer.Cancel || MaterialUtil.goldCostEnough(need)) {
        handler?.(answer);
        return;
      }
      Tips.shared.showTips(LANG('spirit.ybNotEnough'));
      diamondEnoughTips();
    },
  });
}

export function diamondEnoughTips(): void {
  if (ServiceCenter.rechargeService.isCloseRecharge()) {
    tellLack({ t: MaterialType.Resource, id: ResourceId.Diamond, n: 0 });
    return;
  }
  AlertUtil.show(LANG('common.diamondNotEnough'), {
    handler(answer) {
      if (answer === AlertAnswer.Ok) ActivityUtil.showRechargeView();
    },
  });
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
