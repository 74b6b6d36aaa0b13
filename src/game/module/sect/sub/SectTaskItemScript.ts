/*
 * Shows one errand and lets the player start it or claim its reward. show() keeps the task, draws
 * what doesn't change with its progress and hands over to #drawState, which derives the rest from
 * endTime, isFinished and isGot. The countdown calls back into #tick for text and bar, and into
 * #drawState at its end. A press reads the same task to choose between claiming and starting.
 */
import { TimesId } from '@/core/const/TimesId';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { Button, Image, Label, Node, node, nodes, Script } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SectTaskInfo } from '@/services/sect/UserSectInfo';
import { CountdownScript } from '../../kit/CountdownScript';
import { MaterialListScript } from '../../material/MaterialListScript';

/** One errand: open, running, finished or taken. */
export class SectTaskItemScript extends Script {
  imagePicture = node(Image);
  labelTitle = node(Label);
  stars = nodes(Node, 7);
  rewards = node(MaterialListScript);
  boxDuration = node(Node);
  labelDuration = node(Label);
  boxAccepted = node(Node);
  labelState = node(Label);
  bar = node(CustomProgressBar);
  countdown = node(CountdownScript);
  btnTask = node(Button);
  imageRed = node(Node);

  /**
   * Unset until show() first gets a task; #row and the drawing depend on it. A later
   * show(undefined) hides the node but keeps the old task.
   */
  #task!: SectTaskInfo;

  get #row() {
    return ServiceCenter.cfgService.sectContainer.getSectTaskDefine(this.#task.star)!.cfgData;
  }

  override onAwake(): void {
    this.onClick(this.btnTask, this.#press);
  }

  show(task: SectTaskInfo | undefined): void {
    this.node.visible = task !== undefined;
    if (!task) return;
    this.#task = task;
    const story = ServiceCenter.cfgService.sectContainer.getSectTaskDesDefine(task.id)!;
    this.labelTitle.text = story.cfgData.title;
    this.imagePicture.skin = story.iconPath;
    // A task of 3 stars shows the nodes 0 to 2 and hides the other four.
    for (const [index, star] of this.stars.entries()) star.visible = index < task.star;
    this.rewards.updateReward(this.#row.reward);
    this.labelDuration.text = DateUtil.formartSec(this.#row.time);
    this.#drawState();
  }

  #drawState(): void {
    const { endTime, isFinished, isGot } = this.#task;
    // An open task has no endTime; a running one has it and neither flag.
    const isRunning = endTime !== null && !isFinished && !isGot;
    this.boxDuration.visible = endTime === null;
    this.boxAccepted.visible = endTime !== null;
    this.labelState.text = isRunning ? LANG('sect.secttaskstatedes4') : LANG('sect.secttaskstatedes5');
    const caption = isFinished ? LANG('sect.secttaskstatedes2') : LANG('sect.secttaskstatedes1');
    // Taken outranks finished, so a claimed task can't offer its claim again.
    this.btnTask.caption = isGot ? LANG('sect.secttaskstatedes3') : caption;
    this.btnTask.visible = !isRunning;
    this.btnTask.grey = this.btnTask.disabled = isGot;
    this.imageRed.visible = isFinished;
    this.countdown.until(endTime ?? 0, {
      format: seconds => this.#tick(seconds),
      // The flags are read from the task again when the time is up, so the button can come back
      // without another show().
      done: () => this.#drawState(),
    });
  }

  #tick(secondsLeft: number): string {
    // With 600 seconds in the row and 150 left, the bar stands at 1 - 150 / 600 = 0.75.
    this.bar.value = 1 - secondsLeft / this.#row.time;
    return DateUtil.formartSec(secondsLeft);
  }

  async #press(): Promise<void> {
    const { sectService, timesService } = ServiceCenter;
    const { taskIdx, isFinished } = this.#task;
    // A claim needs no turn, so it is decided before the turns are counted. A running task doesn't
    // get here, as its button is hidden.
    if (isFinished) {
      if (await this.whileEnabled(sectService.secttaskClaim(taskIdx))) this.#drawState();
    } else if (timesService.getSubNumById(TimesId.SectTask) > 0) await sectService.secttaskStart(taskIdx);
    else Tips.shared.showTips(LANG('sect.tasktips1'));
  }
}
