/*
 * Explains the buff that belongs to the popularity given in the arguments. The figures are drawn
 * once on showing and do not follow later changes of the popularity.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiUtil } from '@/services/wudaohui/WudaohuiUtil';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Wudaohui.WudaohuiSkillInfoView]: { hot: number };
  }
}

/** What the buff of a popularity gives, and how far it is to the next. */
export class WudaohuiSkillInfoScript extends ViewScriptBase<{ hot: number }> {
  imageSkill = node(Image);
  labelLevel = node(Label);
  labelBonus = node(Label);
  labelNext = node(Label);

  override onEnable(): void {
    const { hot } = this.args;
    const buff = WudaohuiUtil.getHotBuffInfo(hot);
    const { id, hpmax, att, def, crit2 } = buff.cfgData;
    // Relies on levels being numbered without gaps: the next one is looked up as id + 1, and
    // finding none means the highest is reached.
    const next = ServiceCenter.cfgService.wudaohuiContainer.getPopularDefine(id + 1)?.cfgData;
    this.imageSkill.skin = buff.iconPath;
    this.labelLevel.text = id + LANG('common.level');
    this.labelBonus.text = LANG('wudaohui.buffdec1', hpmax, att, def, crit2);
    // With the next level at 500 and a popularity of 320, the text names the missing 180.
    this.labelNext.text = next ? LANG('wudaohui.nextBuff', next.popular - hot) : LANG('common.maxlevel');
  }
}
