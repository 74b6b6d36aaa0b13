import type { LocationIds } from '@/core/const/LocationIds';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type AlertArgs, AlertViewScript } from './AlertViewScript';

export interface AlertNoTipsArgs extends AlertArgs {
  /** The key in the client data under which the day of the tick is kept; without one nothing is. */
  tipsKey?: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Core.AlertNoTipsView]: AlertNoTipsArgs;
  }
}

/** The alert with a tick that turns its question off for the rest of the day. */
export class AlertNoTipsViewScript extends AlertViewScript<AlertNoTipsArgs> {
  boxTick = node(Node);
  imageTick = node(Node);

  override onAwake(): void {
    super.onAwake();
    this.onFirstClick(this.boxTick, this.#toggleTick);
  }

  protected override confirm(): void {
    const { tipsKey } = this.args;
    const day = this.imageTick.visible ? ServerTimeUtil.getNowDateStr() : undefined;
    if (tipsKey) ServiceCenter.playerService.updateClientData(tipsKey, day);
    super.confirm();
  }

  #toggleTick(): void {
    this.imageTick.visible = !this.imageTick.visible;
  }
}
