import { ForgeType } from '@/core/const/equipment/forge';
import { LocationIds } from '@/core/const/LocationIds';
import { type Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { KIND_OF_TAB } from '@/services/forge/ForgeService';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroHeadListScript } from '../general/HeroHeadListScript';
import { TabsScript } from '../kit/TabsScript';
import { ForgePageBase } from './ForgePageBase';

export interface ForgeArgs {
  tab?: ForgeType;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Forge.ForgeMainView]: ForgeArgs;
  }
}

const [STEP_NODE, FIRST_HEAD_NODE, WASH_NODE] = [6, 8, 100];

/** The forge window: the seat heads, and under them strengthening, refining, forging, washing or jewels. */
export class ForgeMainScript extends ViewScriptBase<ForgeArgs> {
  tabs = node(TabsScript);
  headList = node(HeroHeadListScript);

  #seat = 0;

  override onEnable(): void {
    this.headList.tabChangeCallBack = ({ selectIndex }) => this.#takeSeat(selectIndex);
    this.tabs.open(this.#openingTab(), tab => {
      ServiceCenter.forgeService.setForgeType(tab);
      this.#refreshPage();
    });
  }

  override getGuideNode(index: number): Node | undefined {
    const ofPage = (tab: ForgeType) => this.tabs.page(ForgePageBase, tab)?.getGuideNode();
    if (index === WASH_NODE) return ofPage(ForgeType.EquipWash);
    if (index === STEP_NODE) return this.#otherHead() ?? ofPage(ForgeType.EquipStre);
    if (index >= FIRST_HEAD_NODE) return this.headList.getGuideNode(index - FIRST_HEAD_NODE);
    return [...this.tabs.buttons, this.btnClose, undefined, ofPage(ForgeType.EquipJewel)][index];
  }

  /** The portrait of a partner who can still rise where the shown one can't. */
  #otherHead(): Node | undefined {
    const kind = KIND_OF_TAB[this.tabs.index];
    const seat = kind && ServiceCenter.forgeService.otherSeatToRaise(this.#seat, kind);
    return seat === undefined ? undefined : this.headList.getGuideNode(seat);
  }

  /** Shortcuts name a tab without asking whether it is open. */
  #openingTab(): number {
    const { tab = ForgeType.EquipStre } = this.args;
    const open = this.tabs.funcIds.map(funcId => ServiceCenter.functionOpenService.isOpen(funcId));
    return open[tab] ? tab : open.indexOf(true);
  }

  #takeSeat(seat: number): void {
    if (seat === this.#seat) return;
    this.#seat = seat;
    this.#refreshPage();
  }

  #refreshPage(): void {
    this.tabs.page(ForgePageBase)?.setParam(this.#seat, this.tabs.index);
  }
}
