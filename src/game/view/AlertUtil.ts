import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { AlertStyle } from '@/core/const/views';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { LocationUtil } from './LocationUtil';

export enum AlertAnswer {
  Cancel = 0,
  Ok = 1,
}

export type AlertHandler = (answer: AlertAnswer) => void;

export interface AlertOptions {
  style?: AlertStyle;
  /** A price in gold, coin or diamonds, shown under the message. */
  m?: ItemRef;
  /** Runs after the alert has closed. */
  handler?: AlertHandler;
}

export interface MaterialAlertOptions {
  /** The item whose stock is shown. */
  showMaterial: ItemRef;
  costMaterial?: ItemRef;
  handler?: AlertHandler;
}

/** Questions that the player must answer before going on. Their texts are markup. */
export class AlertUtil {
  static show(des: string, options: AlertOptions = {}): void {
    LocationUtil.shared.showLocationView(LocationIds.Core.AlertView, { des, ...options });
  }

  /** Tells that the game can't go on, with one button. It waits for no window and replaces an open alert. */
  static showFatal(des: string, handler: AlertHandler): void {
    const args = { des, style: AlertStyle.SingleButton, handler };
    LocationUtil.shared.showLocationViewFirst(LocationIds.Core.AlertView, args);
  }

  static showMaterialCost(des: string, options: MaterialAlertOptions): void {
    LocationUtil.shared.showLocationView(LocationIds.Core.AlertMaterialView, { des, ...options });
  }

  /** A question that the player can turn off for the day; it then counts as confirmed. */
  static show2(des: string, tipsKey: string, options: AlertOptions = {}): void {
    if (tipsKey && ServiceCenter.playerService.getClientData(tipsKey) === ServerTimeUtil.getNowDateStr()) {
      options.handler?.(AlertAnswer.Ok);
      return;
    }
    LocationUtil.shared.showLocationView(LocationIds.Core.AlertNoTipsView, { des, tipsKey, ...options });
  }
}
