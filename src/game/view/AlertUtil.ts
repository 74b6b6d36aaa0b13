import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { AlertStyle } from '@/core/const/views';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import type { Node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { answerOf } from './answerOf';
import { LocationUtil } from './LocationUtil';

export enum AlertAnswer {
  Cancel = 0,
  Ok = 1,
}

export type AlertHandler = (answer: AlertAnswer) => void;

export interface AlertOptions {
  style?: AlertStyle;
  /** What a yes pays in gold, coin or diamonds, shown under the message. */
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

/** Whether the player has agreed; a question that goes without a word or never comes is a no. */
async function agreed(
  ask: (handler: AlertHandler) => Promise<Node | undefined>,
  handler?: AlertHandler,
): Promise<boolean> {
  const answer = await answerOf<AlertAnswer>(callBack =>
    ask(given => {
      handler?.(given);
      callBack(given);
    }),
  );
  return answer === AlertAnswer.Ok;
}

/** Questions that the player must answer before going on: all but the fatal one tell whether he has agreed. */
export class AlertUtil {
  /** `des` is markup, here and below. */
  static show(des: string, options: AlertOptions = {}): Promise<boolean> {
    return agreed(
      handler =>
        LocationUtil.shared.showLocationView(LocationIds.Core.AlertView, { des, ...options, handler }),
      options.handler,
    );
  }

  /** Tells that the game can't go on, with one button. It waits for no window and replaces an open alert. */
  static showFatal(des: string, handler: AlertHandler): void {
    const args = { des, style: AlertStyle.SingleButton, isUnasked: true, handler };
    LocationUtil.shared.showLocationViewFirst(LocationIds.Core.AlertView, args);
  }

  static showMaterialCost(des: string, options: MaterialAlertOptions): Promise<boolean> {
    return agreed(
      handler =>
        LocationUtil.shared.showLocationView(LocationIds.Core.AlertMaterialView, {
          des,
          ...options,
          handler,
        }),
      options.handler,
    );
  }

  /** Whether the player wants to hear no more of a question today. */
  static isTurnedOff(tipsKey: string): boolean {
    return ServiceCenter.playerService.getClientData(tipsKey) === ServerTimeUtil.getNowDateStr();
  }

  /** A question that the player can turn off for the day; it then counts as confirmed. */
  static async show2(des: string, tipsKey: string, options: AlertOptions = {}): Promise<boolean> {
    if (tipsKey && AlertUtil.isTurnedOff(tipsKey)) {
      options.handler?.(AlertAnswer.Ok);
      return true;
    }
    const args = { des, tipsKey, ...options };
    return agreed(
      handler => LocationUtil.shared.showLocationView(LocationIds.Core.AlertNoTipsView, { ...args, handler }),
      options.handler,
    );
  }
}
