/*
 * Shows the stage and the awards of the current run and lets the player leave or claim them again.
 * All of it is read from the run that the experience copy service holds, so that run must still be
 * there while the window is open. Claiming is free the first time and otherwise goes through the
 * payment check; both ways end in the same request.
 */
import { ActType } from '@/core/const/activity/activity';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { Digits, Label, Node, node } from '@/engine';
import { checkAndPay } from '@/game/view/shortage';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ExpCopyUtil } from '@/services/expcopy/ExpCopyUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';

/** What a run has brought, with the offer to have it once more. Its map screen leads back to the copies after it. */
export class ExpCopyBattleSucScript extends ViewScriptBase {
  boxMain = node(Node);
  fontStage = node(Digits);
  labelExp = node(Label);
  labelLingyuan = node(Label);
  boxToken = node(Node);
  labelToken = node(Label);
  boxCost = node(Node);
  labelCost = node(Label);
  labelFree = node(Node);
  btnLeave = node(Node);
  btnClaim = node(Node);

  protected override prepare(): boolean {
    // Without a run the view is refused, which is what lets the later code assert that the run
    // exists.
    return ServiceCenter.expCopyService.getExpCopyInfo() !== undefined;
  }

  override onAwake(): void {
    this.onClick(this.btnLeave, this.#leave);
    this.onClick(this.btnClaim, this.#onClaim);
  }

  override onEnable(): void {
    const { activityService, expCopyService } = ServiceCenter;
    const { stageIdx, awards } = expCopyService.getExpCopyInfo()!;
    // A passed run counts one stage more: stageIdx 3 shows 4 when isPass is set and 3 when not.
    // The lower bound turns 0 into 1.
    this.fontStage.value = Math.max(1, stageIdx + Number(expCopyService.isPass));
    this.labelExp.text = ExpCopyUtil.getRewardNum(awards, ResourceId.Exp);
    this.labelLingyuan.text = ExpCopyUtil.getRewardNum(awards, ResourceId.HeroExp);
    this.labelToken.text = ExpCopyUtil.getRewardNum(awards, ResourceId.Act31Loot);
    // The token box depends on an activity of this type being there, not on the amount won.
    this.boxToken.visible = activityService.getActIdsByActTypeId(ActType.ActType31).length > 0;
    this.labelCost.text = this.#price.n;
    this.boxCost.visible = !expCopyService.isFirst;
    this.labelFree.visible = expCopyService.isFirst;
    TweenUtil.viewPop(this.boxMain, () =>
      GuideManager.getInstance().onTrigger(GuideTrigger.TriggerExpCopySucViewPopComplete),
    );
  }

  protected override guideNodes() {
    return { 0: this.btnClaim, 1: this.btnLeave };
  }

  /**
   * Looks the price up by the run's layer and uses just the first entry of doublecost.
   */
  get #price(): ItemRef {
    const { id } = ServiceCenter.expCopyService.getExpCopyInfo()!;
    return ServiceCenter.cfgService.copyContainer.getExpDungeonDefine(id)!.cfgData.doublecost[0];
  }

  #leave(): void {
    // The window closes without waiting for the answer to this request.
    ServiceCenter.expCopyService.expdungeonLeave();
    this.close();
  }

  async #onClaim(): Promise<void> {
    const { expCopyService } = ServiceCenter;
    const claim = async () => {
      // A falsy answer leaves the window open, so the player can claim again or leave.
      if (await this.whileEnabled(expCopyService.expdungeonClaim())) this.close();
    };
    // The free claim skips checkAndPay; otherwise the claim is handed over as the step to follow
    // the payment check.
    if (expCopyService.isFirst) await claim();
    else await checkAndPay(this.#price, claim);
  }
}
