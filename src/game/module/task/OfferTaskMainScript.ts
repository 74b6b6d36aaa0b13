/*
 * Runs the bounty board: the list of bounties, the bounty level, the time to the daily reset and
 * the paid redraw. News of the bounties or of the player's level draws the list and level anew,
 * while the countdown renews itself apart from them. A redraw changes nothing here directly; it
 * asks the service.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgOffer } from '@/generated/messages';
import { listenToLevel } from '@/services/player/listenToLevel';
import { DayTurn } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { offerLevelAt, offerState } from '@/services/task/offerRules';
import { CountdownScript } from '../kit/CountdownScript';

/** The bounty board. */
export class OfferTaskMainScript extends ViewScriptBase {
  labelLevel = node(Label);
  countdown = node(CountdownScript);
  btnLevel = node(Node);
  list = node(CustomListScript<msgOffer.Task>);
  btnRefresh = node(Node);

  override onAwake(): void {
    this.onClick(this.btnLevel, () =>
      LocationUtil.shared.showLocationView(LocationIds.Task.OfferTaskLevelView),
    );
    this.onClick(this.btnRefresh, this.#redraw);
  }

  override onEnable(): void {
    this.listen(ServiceCenter.taskService, TaskServiceEventNames.OfferTaskChange, this.#draw);
    listenToLevel(this, this.#draw);
    this.#draw();
    this.#countToReset();
  }

  #draw(): void {
    const { taskService } = ServiceCenter;
    const now = ServerTimeUtil.now();
    this.labelLevel.text = taskService.getCurOfferLevel() + LANG('common.level');
    // Sorting makes a copy, because claims are sent by position in the service's own list. All
    // bounties are judged by the same moment, and those in the same state keep their order.
    this.list.updateView(
      taskService.getOfferTasks().toSorted((a, b) => offerState(a, now) - offerState(b, now)),
    );
  }

  #countToReset(): void {
    // When the reset comes, the next reset time is asked for and the count begins again, so a
    // board left open overnight goes on counting.
    this.countdown.until(ServerTimeUtil.getNextServerTime(DayTurn.Reset), {
      done: () => this.#countToReset(),
    });
  }

  async #redraw(): Promise<void> {
    const { cfgService, playerService, taskService } = ServiceCenter;
    // The price depends on the player's level; where no row or price is found, the button does
    // nothing.
    const price = offerLevelAt(cfgService.coreContainer, playerService.userInfo.level)?.refresh[0];
    if (!price) return;
    // The question is asked inside the payment check, and the reset is sent only once the player
    // has agreed to the price.
    await checkAndPay(price, async () => {
      if (await AlertUtil.show(LANG('offerTask.redraw'), { m: price })) await taskService.offerTaskReset();
    });
  }
}
