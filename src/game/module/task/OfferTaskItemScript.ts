/*
 * Shows one bounty of the board in one of three states, which it works out from the task and the
 * server's time. A waiting bounty offers the way to the dispatch window; one that was sent out
 * shows a progress bar and a claim button instead. The countdown moves the bar and, at its end,
 * runs the update again, so the row turns from running to finished without news from the server.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Button, Label, Node, node, taps } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgOffer } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { OfferState, offerState } from '@/services/task/offerRules';
import { CountdownScript } from '../kit/CountdownScript';
import { itemsIn } from '../kit/claims';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

const HOUR_SECONDS = 3600;

/** One bounty: waiting, under way or finished. */
export class OfferTaskItemScript extends ListItemBase<msgOffer.Task> {
  reward = node(MaterialIconSimpleScript);
  labelName = node(Label);
  stars = node(Node);
  labelDuration = node(Label);
  boxProgress = node(Node);
  bar = node(CustomProgressBar);
  countdown = node(CountdownScript);
  btnDispatch = node(Node);
  btnClaim = node(Button);
  imageRed = node(Node);

  protected override readonly onlyGives = true;

  override onAwake(): void {
    this.onClick(this.btnDispatch, () =>
      LocationUtil.shared.showLocationView(LocationIds.Task.OfferDispatchView, { task: this.data }),
    );
    this.onClick(this.btnClaim, async () => {
      const { taskService } = ServiceCenter;
      // The server is told a position in the service's own order, not the row on the board, which
      // is sorted. The object itself is looked up, so it must be the one that the service holds.
      await taskService.offerTaskClaim(taskService.getOfferTasks().indexOf(this.data));
      // With the claimed bounty gone, a waiting one may move up under the same finger, and a
      // further tap would open its dispatch window.
      taps.movedUp(this.btnDispatch);
    });
  }

  override updateItem(): void {
    const { taskId, awardId, endTime } = this.data;
    const { coreContainer } = ServiceCenter.cfgService;
    const { name, qual, time } = coreContainer.offerTaskMap.get(taskId)!.cfgData;
    const state = offerState(this.data, ServerTimeUtil.now());
    this.reward.updataView(itemsIn(awardId)[0]);
    this.labelName.text = name;
    this.labelName.color = onPaper.quality[qual];
    for (const [index, star] of this.stars.nodes.entries()) {
      // The row count of the table gives the number of stars, and the task's id the number that
      // are lit: with 6 rows and id 4, six show and the last two are grey.
      star.visible = index < coreContainer.offerTaskMap.size;
      star.grey = index >= taskId;
    }
    this.labelDuration.text = time / HOUR_SECONDS + LANG('time.xiaoshi');
    this.labelDuration.visible = this.btnDispatch.visible = state === OfferState.Waiting;
    this.boxProgress.visible = this.btnClaim.visible = state !== OfferState.Waiting;
    this.btnClaim.grey = this.btnClaim.disabled = state === OfferState.Running;
    this.imageRed.visible = state === OfferState.Finished;
    this.countdown.until(endTime, {
      format: seconds => {
        // The bar fills as time runs out: with 1800 of 7200 seconds left it stands at 0.75.
        this.bar.value = 1 - seconds / time;
        return seconds > 0 ? DateUtil.formartSec(seconds) : LANG('common.complete');
      },
      done: () => this.updateItem(),
    });
  }
}
