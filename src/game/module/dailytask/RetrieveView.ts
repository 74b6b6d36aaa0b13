/*
 * Lets the player choose how many missed uses to buy back, shows the price and sends the order.
 * Buttons move the slider, whose report goes out through the service as RetrieveCountChange and
 * comes back to #showCount; there #count is set, the number that #confirm sends. prepare has to
 * store the row before onEnable and the handlers read it.
 */
import type { DailyTaskRetrieveDefine } from '@/config/rows/task';
import type { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { DailyTaskEvents } from '@/core/events/adventure/DailyTaskEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, pointer, timers } from '@/engine';
import { CustomHslider } from '@/framework/ui/CustomHslider';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.DailyTask.RetrieveView]: { id: number };
  }
}

const REPEAT_MS = 200;

/** Buys missed uses of one activity back for points. */
export class RetrieveView extends ViewScriptBase<{ id: number }> {
  labelName = node(Label);
  labelMost = node(Label);
  labelCount = node(Label);
  labelCost = node(Label);
  slider = node(CustomHslider);
  btnLess = node(Node);
  btnMore = node(Node);
  btnCancel = node(Node);
  btnOk = node(Node);

  #row!: DailyTaskRetrieveDefine;
  #count = 0;
  #heldStep = 0;

  protected override prepare({ id }: { id: number }): boolean {
    const row = ServiceCenter.cfgService.dailyTaskContainer.getDailyTaskRetrieveMapDefine(id);
    if (row) this.#row = row;
    return row !== undefined;
  }

  override onAwake(): void {
    const service = ServiceCenter.dailyTaskService;
    this.onClick(this.btnCancel, this.close);
    this.onClick(this.btnOk, this.#confirm);
    this.listen(this.btnLess, 'pointerdown', () => this.#hold(-1));
    this.listen(this.btnMore, 'pointerdown', () => this.#hold(1));
    // The release is heard on the pointer, not on the buttons, so the repetition also ends when
    // the finger has slid off the button.
    this.listen(pointer, 'release', () => timers.clear(this, this.#step));
    this.listen(service, DailyTaskEvents.RetrieveCountChange, ({ data }) => this.#showCount(data));
    this.listen(service, DailyTaskEvents.DailyTaskRetrieve, this.#onRetrieved);
    // The slider's maximum is read in onEnable alone, so it would be out of date once the records
    // are renewed.
    this.listen(service, ServiceEvents.RecordsRenewed, this.close);
    this.slider.onReport = count => service.dispatchEvent(DailyTaskEvents.RetrieveCountChange, count);
  }

  override onEnable(): void {
    const service = ServiceCenter.dailyTaskService;
    this.labelName.text = this.#row.name;
    this.labelMost.text = this.slider.maxvalues = service.getMissed(this.#row.id);
    this.slider.setValues(service.getRetrievable(this.#row));
  }

  #hold(step: number): void {
    this.#heldStep = step;
    this.#step();
    // The first step is taken at once and the next after 200 ms, so a short tap moves the count by
    // exactly one step.
    timers.every(this, REPEAT_MS, this.#step);
  }

  #step(): void {
    this.slider.setValues(this.slider.getValues() + this.#heldStep);
  }

  #showCount(count: number): void {
    const cost = count * this.#row.cost;
    this.labelCount.text = this.#count = count;
    this.labelCost.text = cost;
    this.labelCost.color = cost > ServiceCenter.dailyTaskService.score ? onPaper.bad : onPaper.good;
  }

  /** What another activity has got back leaves fewer points for this one. */
  #onRetrieved(): void {
    // Fewer missed uses than the slider's maximum mean that this activity itself was bought back.
    // Otherwise the count stays and is drawn again, because the colour of the cost depends on the
    // score.
    if (ServiceCenter.dailyTaskService.getMissed(this.#row.id) < this.slider.maxvalues) this.close();
    else this.#showCount(this.#count);
  }

  /**
   * Without a use to get back, a tip is shown and nothing is sent. A count of zero closes the
   * window if something could have been chosen.
   */
  async #confirm(): Promise<void> {
    const service = ServiceCenter.dailyTaskService;
    if (service.getUsed(this.#row) <= 0) Tips.shared.showTips(LANG('dailytask.retrieve.nofind'));
    else if (this.#count === 0 && service.getRetrievable(this.#row) > 0) this.close();
    else await service.dailyTaskTimeRetrieve(this.#row.id, this.#count);
  }
}
