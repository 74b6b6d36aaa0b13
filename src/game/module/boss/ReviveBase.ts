import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Digits, escapeMarkup, Label, Node, node, RichText, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

const TICK_MS = 250;

/** Up while the player is dead: who killed him, the price of rising at once, and how long he would have to wait. */
export abstract class ReviveBase<Args extends object> extends ViewScriptBase<Args> {
  htmlKillDes = node(RichText);
  fontTime = node(Digits);
  labelCostNum = node(Label);
  imageReviveBtn = node(Node);

  /** The killer's name is plain text. */
  protected show(killer: string, price = 0): void {
    this.htmlKillDes.text = LANG('boss.bossrevivedes', escapeMarkup(killer));
    this.labelCostNum.text = price;
  }

  protected countTo(reviveTime: number): void {
    this.drawTime(ServerTimeUtil.secondsUntil(reviveTime));
    timers.every(this, TICK_MS, this.#tick, reviveTime);
  }

  protected drawTime(seconds: number): void {
    this.fontTime.value = seconds;
  }

  /** The revival's time has come. */
  protected timeUp(): void {
    this.close();
  }

  #tick(reviveTime: number): void {
    this.drawTime(ServerTimeUtil.secondsUntil(reviveTime));
    if (ServerTimeUtil.after(reviveTime)) return;
    LocationUtil.shared.removeLocationView(LocationIds.Common.PropLackView);
    this.timeUp();
  }
}
