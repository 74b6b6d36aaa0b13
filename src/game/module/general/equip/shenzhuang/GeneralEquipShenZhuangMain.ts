/*
 * Joins the row of seat heads to the god-equipment panel: enabling the window or choosing another
 * head sends the selected seat to `panel.refreshShenZhuang`. The seat is read from `selectIndex`
 * each time and is not stored here.
 */
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroHeadListScript } from '../../HeroHeadListScript';
import { GeneralShenZhuangScript } from './GeneralShenZhuangScript';

/** The window of god equipment: the seat heads over its panel. */
export class GeneralEquipShenZhuangMain extends ViewScriptBase {
  headList = node(HeroHeadListScript);
  panel = node(GeneralShenZhuangScript);

  override onEnable(): void {
    this.headList.tabChangeCallBack = () => this.#refresh();
    this.#refresh();
  }

  protected override guideNodes() {
    return { 0: this.panel.btnStep, 100: this.btnClose };
  }

  #refresh(): void {
    const seat = this.headList.selectIndex;
    // A seat without a hero does not reach the panel, which keeps the seat it had; the player gets
    // just the tip.
    if (ServiceCenter.battleListService.isHaveHeroBySeatId(seat)) this.panel.refreshShenZhuang(seat);
    else Tips.shared.showTips(LANG('general.shenzhuang.nohero'));
  }
}
