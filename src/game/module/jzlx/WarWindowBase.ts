import { JZLXServiceEvents as Events } from '@/core/events/sect/JZLXServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Node, optional } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Whatever changes the look of the Lingxiao hall. */
export const HALL_EVENTS = [
  Events.JuezhanlingxiaoOccupyChange,
  Events.JuezhanlingxiaoOccupyEnd,
  Events.JuezhanlingxiaoOccupyBegin,
  Events.JuezhanlingxiaoEnd,
];

/** Whether the war runs; if not, a tip says so. */
export function needOpenWar(): boolean {
  const { isOpen } = ServiceCenter.jzlxService.getJzlxInfo();
  if (!isOpen) Tips.shared.showTips(LANG('activity.actopendes1'));
  return isOpen;
}

/** A window of the sect war, whose close button goes by one of three names. */
export class WarWindowBase<Args extends object = object> extends ViewScriptBase<Args> {
  imageBack = optional(Node);
  imageClose = optional(Node);
  imagClose = optional(Node);

  override onAwake(): void {
    this.onClick((this.imageBack ?? this.imageClose ?? this.imagClose)!, this.close);
  }
}
