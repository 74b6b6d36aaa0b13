import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Digits, escapeMarkup, Label, Node, node, RichText, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface DNTGReviveArgs {
  /** Runs when the popup closes, by whatever means. */
  cb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.DaNaoTianGong.DNTGReviveView]: DNTGReviveArgs;
  }
}

const TICK_MS = 250;

/** Up while the player is dead on a floor: he pays to stay, or risks a floor. The screen closes it when he lives. */
export class DNTGReviveScript extends ViewScriptBase<DNTGReviveArgs> {
  htmlKillDes = node(RichText);
  fontTime = node(Digits);
  imageReviveBtn0 = node(Node);
  imageReviveBtn = node(Node);
  labelCostNum = node(Label);

  override onEnable(): void {
    const { dntgService } = ServiceCenter;
    const cost = GameConst.tiangong_revive_cost;
    this.htmlKillDes.text = LANG(
      'boss.bossrevivedes',
      escapeMarkup(dntgService.getTiangongInfo()?.killerName ?? ''),
    );
    this.labelCostNum.text = cost.n;
    this.onClick(this.imageReviveBtn0, () => dntgService.tiangongRelive(false));
    this.onClick(this.imageReviveBtn, () =>
      checkAndPay(
        cost,
        this.whileEnabled(() => dntgService.tiangongRelive(true)),
      ),
    );
    this.#drawTime();
    timers.every(this, TICK_MS, this.#tick);
  }

  override onDisable(): void {
    this.args.cb?.();
  }

  get #reliveTime(): number {
    return ServiceCenter.dntgService.getTiangongInfo()?.reliveTime ?? 0;
  }

  #drawTime(): void {
    this.fontTime.value = ServerTimeUtil.secondsUntil(this.#reliveTime);
  }

  #tick(): void {
    this.#drawTime();
    if (ServerTimeUtil.after(this.#reliveTime)) return;
    LocationUtil.shared.removeLocationView(LocationIds.Common.PropLackView);
    this.close();
  }
}
