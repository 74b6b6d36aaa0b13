import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, timers } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

export interface KillInfoArgs {
  /** True when it is the player who was killed. */
  isSelfKill: boolean;
  /** The other player's. */
  name: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonKillInfoTipsView]: KillInfoArgs;
  }
}

const SHOWN_MS = 5000;

/** Tells who killed whom in a field fight. */
export class CommonKillInfoTipScript extends ViewScriptBase<KillInfoArgs> {
  imageKillBg = node(Image);
  labelKillDes = node(Label);

  override onEnable(): void {
    const { isSelfKill, name } = this.args;
    this.imageKillBg.skin = isSelfKill ? 'atlas/battle/pic_kill1.png' : 'atlas/battle/pic_kill2.png';
    this.labelKillDes.text = isSelfKill ? LANG('common.killdes1', name) : LANG('common.killdes2', name);
    timers.once(this, SHOWN_MS, this.close);
  }
}
