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

const [FIRST_HEAD_NODE, FIRST_DEED_NODE] = [8, 100];

/** The forge window: the seat heads, and under them strengthening, refining, forging, washing or jewels. */
export class ForgeMainScript extends ViewScriptBase<ForgeArgs> {
  tabs = node(TabsScript);
  headList = node(HeroHeadListScript);

  #seat = 0;

  override onEnable(): void {
    this.headList.tabChangeCallBack = ({ selectIndex }) => this.#takeSeat(selectIndex);
    this.tabs.open(this.args.tab, tab => {
      ServiceCenter.forgeService.setForgeType(tab);
      this.#refreshPage();
    });
  }

  override getGuideNode(index: number): Node | undefined {
    if (index >= FIRST_DEED_NODE) return this.#wayTo(index - FIRST_DEED_NODE);
    if (index >= FIRST_HEAD_NODE) return this.headList.getGuideNode(index - FIRST_HEAD_NODE);
    const [step, inlay] = [ForgeType.EquipStre, ForgeType.EquipJewel].map(tab =>
      this.tabs.page(ForgePageBase, tab)?.getGuideNode(),
    );
    return [...this.tabs.buttons, this.btnClose, step, inlay][index];
  }

  /** By tab: its great button, and from another tab or a partner who can't go on the way to it. */
  #wayTo(tab: ForgeType): Node | undefined {
    if (tab !== this.tabs.index) return this.tabs.buttons[tab];
    return this.#otherHead() ?? this.tabs.page(ForgePageBase)?.getGuideNode();
  }

  /** The portrait of a partner who can still rise where the shown one can't. */
  #otherHead(): Node | undefined {
    const kind = KIND_OF_TAB[this.tabs.index];
    const seat = kind && ServiceCenter.forgeService.otherSeatToRaise(this.#seat, kind);
    return seat === undefined ? undefined : this.headList.getGuideNode(seat);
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
