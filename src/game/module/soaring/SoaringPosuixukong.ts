/*
 * Draws the road of stages and opens the one that is tapped. setActId must come first, as the
 * present stage, the passed ones and the taps are all worked out from #actId through passOf.
 * Nothing about progress is stored here, so each tap goes by the state of that moment. Scroll
 * moves the panel to the present stage and is called separately.
 */
import { SOARING_STAGES } from '@/core/const/activity/soaring';
import { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes, Panel, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { passOf } from './pass';
import { SoaringTabBase } from './SoaringTabBase';

/** So much of the road behind the present stage stays in sight. */
const BEHIND = 100;

/** The road of stages. */
export class SoaringPosuixukong extends SoaringTabBase {
  roadPanel = node(Panel);
  roadPoints = nodes(Image, SOARING_STAGES);
  roadLabels = nodes(Label, SOARING_STAGES);
  /**
   * One fewer than the points, as each line joins two neighbours.
   */
  roadLines = nodes(Image, SOARING_STAGES - 1);
  imgBattleBtn = node(Node);
  imgPassed = node(Node);

  #actId = 0;

  override onEnable(): void {
    for (const [index, point] of this.roadPoints.entries()) this.onClick(point, this.#choose, index + 1);
    // Wrapped in a function so that the present stage is looked up at the tap and not when the
    // button is bound.
    this.onClick(this.imgBattleBtn, () => this.#choose(this.#present));
  }

  setActId(actId: number): void {
    this.#actId = actId;
    const pass = passOf(actId);
    const present = this.#present;
    // Drawing the road counts as having seen it. The mark is cleared on the pass before the event
    // below goes out, so listeners read the new value.
    pass.redBall = false;
    for (const [index, point] of this.roadPoints.entries()) {
      const stage = index + 1;
      // The present stage gets the other picture only until the whole road is passed; after that
      // no stage stands out.
      const look = stage === present && !pass.stagePass ? 1 : 0;
      // The last point has no line: at() gives undefined there and the loop moves on.
      const line = this.roadLines.at(index);
      this.roadLabels[index].text = LANG('commmon.dijiguan', stage);
      point.skin = `atlas/vip/pic_guan${look}.png`;
      point.grey = this.#isPassed(stage);
      if (!line) continue;
      line.skin = `atlas/vip/pic_fsline${look}.png`;
      line.grey = point.grey;
    }
    this.imgPassed.visible = pass.stagePass;
    this.imgBattleBtn.visible = !pass.stagePass;
    ServiceCenter.activityService.dispatchEvent(ActivityServiceEvents.SoaringPsxk);
  }

  Scroll(): void {
    timers.afterFrames(this, 2, () => {
      // Both the stage and its position are read after the two frames. With the present point at x
      // = 640, the panel goes to 540.
      this.roadPanel.value = this.roadPoints[this.#present - 1].x - BEHIND;
    });
  }

  get #present(): number {
    const { stageId } = passOf(this.#actId);
    // A pass whose stage has no row counts as standing at stage 1.
    return ServiceCenter.cfgService.activityContainer.getAct8stageDefine(stageId)?.cfgData.stage ?? 1;
  }

  #isPassed(stage: number): boolean {
    // At present stage 4 the stages 1 to 3 are passed; stagePass adds the last one, which has no
    // successor to move on to.
    return stage < this.#present || passOf(this.#actId).stagePass;
  }

  #choose(stage: number): void {
    const actId = this.#actId;
    const { id } = ServiceCenter.cfgService.activityContainer.getAct8stageDefineByStage(
      stage,
      actId,
    )!.cfgData;
    // A passed stage gives only a tip. The present one and later ones open, with the present id
    // before the chosen id, in the order the stage window reads them.
    if (this.#isPassed(stage)) Tips.shared.showTips(LANG('copy.passed'));
    else
      LocationUtil.shared.showLocationView(LocationIds.Soaring.SoaringStageView, [
        passOf(actId).stageId,
        id,
        actId,
      ]);
  }
}
