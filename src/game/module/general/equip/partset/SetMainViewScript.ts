/*
 * Joins the seat heads, the step tabs and the set panel into one window. A change of head or tab
 * ends in `#refresh`, which hands the panel both the step and the seat. The panel answers back
 * through an event when the chosen piece is not active, and the window then returns to the
 * activation tab.
 */
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { Node, node, nodes } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { SetStep } from '@/services/partset/PartSet';
import { canAfford, setOfSeat } from '@/services/partset/seatSets';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../../../kit/TabsScript';
import { HeroHeadListScript } from '../../HeroHeadListScript';
import { SetPanelScript } from './SetPanelScript';
import { SET_FACES } from './setFaces';

/** The window of the lingxiao or the leiming set: seat heads, the panel, and a tab for each kind of step. */
export class SetMainViewScript extends ViewScriptBase {
  tabs = node(TabsScript);
  headList = node(HeroHeadListScript);
  panel = node(SetPanelScript);
  imageTabRed = nodes(Node);

  override onEnable(): void {
    const { battleListService: lineup } = ServiceCenter;
    this.listen(lineup, SET_FACES[this.panel.kind].notActiveEvent, () => this.tabs.show(SetStep.Activate));
    this.listen(lineup, BattleListServiceEvents.BattleListInfoChangedEvent, this.refreshItemRed);
    listenToBag(this, this.refreshItemRed);
    this.headList.tabChangeCallBack = () => this.#refresh();
    this.tabs.open(SetStep.Activate, () => this.#refresh());
  }

  refreshItemRed(): void {
    const set = setOfSeat(this.panel.kind, this.headList.selectIndex);
    // The dot's place in the list is used as the step, so the dots have to stand in the order of
    // `SetStep`.
    for (const [step, dot] of this.imageTabRed.entries()) dot.visible = canAfford(set, step);
  }

  protected override guideNodes() {
    // The getter gives the node that fits the state at the time of the call, which may be a piece
    // instead of the button.
    return { 0: this.panel.nextPress, 100: this.btnClose };
  }

  #refresh(): void {
    this.refreshItemRed();
    this.panel.refresh(this.tabs.index, this.headList.selectIndex);
  }
}
