/*
 * Lists the levels that have a free reward and keeps the list near the last claim. refreshView
 * does all the drawing and may run often, so it scrolls only when the last claimed row has
 * changed. The button claims for the activity of the latest refresh.
 */
import type { Act8RewardDefine } from '@/config/rows/activityTypes';
import { Node, node, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { passOf } from './pass';
import { SoaringTabBase } from './SoaringTabBase';

/** What each level pays, without the card and with it. */
export class SoaringRewardView extends SoaringTabBase {
  levels = node(CustomListScript<Act8RewardDefine>);
  imgMask = node(Node);
  labelTime = node(CountdownScript);
  imgBtn = node(Node);

  #actId = 0;
  /** The list moves only when this changes, not under the finger of one who is looking ahead. */
  #lastClaimed = -1;

  override onEnable(): void {
    this.onClick(this.imgBtn, () => ServiceCenter.activityService.activityAct8LevelClaims(this.#actId));
  }

  override refreshView(actId: number): void {
    const { activityService, cfgService } = ServiceCenter;
    const { isUpgarde, gotIds } = passOf(actId);
    // Levels without a free reward drop out, so a position in this list is not the level's number.
    const rows = cfgService.activityContainer.getAct8rewardDefines(actId).filter(row => row.cfgData.reward);
    // findIndex gives -1 while nothing is claimed; Math.max turns that into the top row.
    const lastClaimed = Math.max(
      0,
      rows.findIndex(row => row.cfgData.id === gotIds.at(-1)),
    );
    this.#actId = actId;
    this.levels.updateView(rows);
    // The first refresh does scroll, since the starting -1 can't equal a position. The list gets
    // two frames after its update before it moves.
    if (lastClaimed !== this.#lastClaimed)
      timers.afterFrames(this, 2, () => this.levels.scrollToItem(lastClaimed));
    this.#lastClaimed = lastClaimed;
    this.imgMask.visible = !isUpgarde;
    this.labelTime.until(activityService.getActivityDataByActId(actId)!.endTime);
  }
}
