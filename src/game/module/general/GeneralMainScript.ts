import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { type Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { GeneralBaseScript } from './GeneralBaseScript';
import { HeroHeadListScript } from './HeroHeadListScript';

enum Tab {
  Equip,
  Talent,
  Mount,
  Wing,
}

/** The character window: the seat heads, and under them a tab for the chosen seat. */
export class GeneralMainScript extends ViewScriptBase {
  tabs = node(TabsScript);
  headList = node(HeroHeadListScript);

  override onEnable(): void {
    this.headList.tabChangeCallBack = () => this.#refresh();
    this.tabs.open(Tab.Equip, () => this.#refresh());
  }

  override getGuideNode(index: number): Node | undefined {
    const ofTab = (tab: Tab, first: number) =>
      this.tabs.page(GeneralBaseScript, tab)?.getGuideNode(index - first);
    if (index < 4) return this.tabs.buttons[index];
    if (index === 4) return this.btnClose;
    if (index < 9) return this.headList.getGuideNode(index - 5);
    if (index === 101) return ofTab(Tab.Talent, 101);
    if (index === 102 || index === 103) return ofTab(Tab.Mount, 102);
    if (index === 104) return ofTab(Tab.Wing, 103);
    return index > 104 ? ofTab(Tab.Talent, 104) : ofTab(Tab.Equip, 9);
  }

  #refresh(): void {
    const seat = this.headList.selectIndex;
    const { battleListService } = ServiceCenter;
    if (!battleListService.isHaveHeroBySeatId(seat)) {
      Tips.shared.showTips(LANG('common.unonlineHero'));
      return;
    }
    battleListService.setCurrentListIndex(seat);
    this.tabs.page(GeneralBaseScript)?.refreshGeneral(seat);
  }
}
