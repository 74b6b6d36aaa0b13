/*
 * Shows a stage's enemies, rewards and power, and fights it if it is the player's present one.
 * onEnable compares the shown id with the present id; this decides whether the button is bound,
 * and its grey look in turn steers the guide. #challenge asks the service for the battle, closes
 * the window and then either plays the fight or, if none can begin by then, lists the rewards.
 */
import { ROAD_INDEX } from '@/core/const/activity/soaring';
import { BattleType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fightAwayFrom } from '../battle/fightAwayFrom';
import { MaterialListScript } from '../material/MaterialListScript';

/**
 * SoaringPosuixukong passes these by position, so the order must match on both sides.
 */
type StageArgs = [presentId: number, shownId: number, actId: number];

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Soaring.SoaringStageView]: StageArgs;
  }
}

/** A stage's foes and rewards. A later one can be looked at but not fought. */
export class SoaringStageScript extends ViewScriptBase<StageArgs> {
  labelTitle = node(Label);
  panelMaster = node(CustomListScript<number>);
  panelReward = node(MaterialListScript);
  labelPower = node(Label);
  btnBattle = node(Node);

  override onEnable(): void {
    const { activityContainer, masterContainer } = ServiceCenter.cfgService;
    const { 0: presentId, 1: shownId } = this.args;
    const { stage, group, reward, pwoer } = activityContainer.getAct8stageDefine(shownId)!.cfgData;
    // Entries of 0 or less are dropped, so that they take no place in the row or its width.
    const foes = Object.values(masterContainer.getGroupById(group)!.cfgData.group).filter(id => id > 0);
    const { itemWidth, spacingX } = this.panelMaster;
    this.labelTitle.text = LANG('commmon.dijiguan', stage);
    // Fits the list to its enemies, with no gap after the last: three of width 100 and spacing 10
    // make 3 * 110 - 10 = 320.
    this.panelMaster.node.width = foes.length * (itemWidth + spacingX) - spacingX;
    this.panelMaster.setParam(foes);
    this.panelReward.updateReward(reward);
    this.labelPower.text = pwoer;
    this.btnBattle.grey = shownId !== presentId;
    // On a later stage no handler is bound, so the grey button does nothing.
    if (shownId === presentId) this.onClick(this.btnBattle, this.#challenge);
  }

  /** Who looks at a later stage is led back. */
  protected override guideNodes() {
    return { 0: this.btnBattle.grey ? this.btnClose : this.btnBattle };
  }

  /** The stage is won and paid for by the time of the answer, so it shows even if the player has closed the window. */
  async #challenge(): Promise<void> {
    // Read before the wait, as the window may be gone afterwards.
    const actId = this.args[2];
    // Asked before the request, so a stage isn't fought on the server when the player can't enter
    // a battle now.
    if (!CommonViewUtil.isCanEnterBattle()) return;
    const reply = await ServiceCenter.activityService.activityAct8Battle(actId);
    if (!reply) return;
    // The player may have closed the window during the wait; then it must not be closed again.
    if (!this.destroyed) this.close();
    // Asked a second time because things may have changed during the wait. The awards are already
    // in the reply, so they are shown without the fight.
    if (!CommonViewUtil.isCanEnterBattle()) {
      Tips.shared.showMaterials(reply.awards);
      return;
    }
    const { battle, awards } = reply;
    const fight = { battle, awards, battleFrom: BattleType.Soaring, endsInCity: true };
    // Names the pass window with the road's tab and this season as the place that goes with the
    // fight; the result isn't awaited.
    void fightAwayFrom(LocationIds.Soaring.SoaringMainView, fight, { index: ROAD_INDEX, actId });
  }
}
