/*
 * Guards the entry to the pet window, then drives its tabs: each time a tab opens, its page is
 * told the tab index through updateView. Guide requests are answered here or passed on to a page.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { PET_FUNCTION } from '@/core/const/lineup/pet';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { type Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { PetBaseScript } from './PetBaseScript';

const [UPGRADE_TAB, EQUIP_TAB] = [0, 3];
const FIRST_EQUIP_NODE = 20;

/** The pet window. Its first tab selects the pet that the others show. */
export class PetMainScript extends ViewScriptBase {
  tabs = node(TabsScript);

  /**
   * The function check comes first, so a player who hasn't unlocked pets isn't sent to the view
   * that opens for those without any.
   */
  protected override prepare(): boolean {
    if (!LocationUtil.shared.isFunOpened(PET_FUNCTION)) return false;
    if (ServiceCenter.petService.hasPets()) return true;
    Tips.shared.showTips(LANG('pet.gotuxunwudao'));
    LocationUtil.shared.showLocationView(LocationIds.XuanWuDao.XuanWuDaoView);
    return false;
  }

  override onEnable(): void {
    this.tabs.open(UPGRADE_TAB, tab => this.tabs.page(PetBaseScript)?.updateView(tab));
  }

  override getGuideNode(index: number): Node | undefined {
    if (index === 0) return this.btnClose;
    // Indexes 1 to 4 are tab buttons 0 to 3. From 5 to 19 the upgrade page answers, from 20 on the
    // equipment page, and both get the index unchanged.
    if (index <= 4) return this.tabs.buttons[index - 1];
    return this.tabs
      .page(PetBaseScript, index < FIRST_EQUIP_NODE ? UPGRADE_TAB : EQUIP_TAB)
      ?.getGuideNode(index);
  }
}
