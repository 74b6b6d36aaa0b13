/*
 * Joins two choices, a seat from the heads and a tab from the strip, into one refresh. Both
 * callbacks end in #refresh, which makes the selected seat the lineup's current one and passes it
 * to the open page. Guide steps use a single range of numbers, split between the window's own
 * nodes and those of its pages.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { CharacterTab } from '@/core/const/lineup/character';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { type Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { GeneralBaseScript } from './GeneralBaseScript';
import { HeroHeadListScript } from './HeroHeadListScript';

export interface CharacterArgs {
  tab?: CharacterTab;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralView]: CharacterArgs;
  }
}

/** The character window: the seat heads, and under them a tab for the chosen seat. */
export class GeneralMainScript extends ViewScriptBase<CharacterArgs> {
  tabs = node(TabsScript);
  headList = node(HeroHeadListScript);

  override onEnable(): void {
    this.headList.tabChangeCallBack = () => this.#refresh();
    this.tabs.open(this.args.tab, () => this.#refresh());
  }

  override getGuideNode(index: number): Node | undefined {
    const ofTab = (tab: CharacterTab, first: number) =>
      this.tabs.page(GeneralBaseScript, tab)?.getGuideNode(index - first);
    // Numbers 0 to 3 are the tab buttons, 4 closes, 5 to 8 are the heads, and 9 to 100 go to the
    // equipment tab less 9, so 12 is its node 3. The talents are split: 101 is their node 0, and
    // 105 goes on with node 1.
    if (index < 4) return this.tabs.buttons[index];
    if (index === 4) return this.btnClose;
    if (index < 9) return this.headList.getGuideNode(index - 5);
    if (index === 101) return ofTab(CharacterTab.Talent, 101);
    if (index === 102 || index === 103) return ofTab(CharacterTab.Mount, 102);
    if (index === 104) return ofTab(CharacterTab.Wing, 103);
    return index > 104 ? ofTab(CharacterTab.Talent, 104) : ofTab(CharacterTab.Equip, 9);
  }

  #refresh(): void {
    const seat = this.headList.selectIndex;
    const { battleListService } = ServiceCenter;
    // An empty seat ends here, with the lineup's current seat and the page left as they were.
    if (!battleListService.isHaveHeroBySeatId(seat)) {
      Tips.shared.showTips(LANG('common.unonlineHero'));
      return;
    }
    battleListService.setCurrentListIndex(seat);
    this.tabs.page(GeneralBaseScript)?.refreshGeneral(seat);
  }
}
