import type { TaskDefine } from '@/config/rows/task';
import { TaskState } from '@/core/const/adventure/task';
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { LANG } from '@/core/text/LANG';
import { NumberUtil } from '@/core/util/NumberUtil';
import { type Image, Label, Node, node, nodes, Script } from '@/engine';
import { JumpUtil } from '@/game/view/JumpUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { followSize, isTwiceAsWide, isWide } from '../main/screenWidth';

type Task = TaskDefine['cfgData'];

const WAN = 10_000;

/** The current target task: a press claims it, or leads to where it is done. The guide learns of tasks from here. */
export class TargetTaskMainScript extends Script {
  boxMain = node(Node);
  imageTouch = node(Node);
  labTaskDes = node(Label);
  labTaskStatus = node(Label);
  arrayAwardsItem = nodes(Node, 2);
  arrayMC = nodes(Node, 3);

  #task: Task | undefined;
  #isFinished = false;

  override onAwake(): void {
    this.onClick(this.imageTouch, this.#press);
    followSize(this, this.#fit);
  }

  override onEnable(): void {
    this.listen(ServiceCenter.taskService, TaskServiceEventNames.TargetTaskChange, this.#update);
    this.#update();
  }

  getGuideNode(): Node {
    return this.imageTouch;
  }

  getCurTaskId(): number | undefined {
    return this.#task?.id;
  }

  getTaskStatus(taskId: number): TaskState {
    const record = ServiceCenter.taskService.getTaskInfo(taskId);
    if (!record) return TaskState.UnLock;
    if (record.claimed) return TaskState.Received;
    if (record.num >= (rowOf(taskId)?.taskMax ?? 0)) return TaskState.ComleteUnReceive;
    return taskId === this.#task?.id ? TaskState.UnComplete : TaskState.UnLock;
  }

  #update(): void {
    const task = firstOpenTask();
    this.boxMain.visible = task !== undefined;
    if (!task) return;
    const previous = this.#task?.id;
    this.#task = task;
    if (previous !== undefined && previous !== task.id)
      ServiceCenter.functionOpenService.checkTaskChange(task.id);

    const done = ServiceCenter.taskService.getTaskInfo(task.id)!.num;
    const isFinished = done >= task.taskMax;
    this.labTaskDes.text = task.taskDes;
    this.labTaskStatus.text = isFinished ? LANG('task.finished') : `(${done}/${task.taskMax})`;
    for (const effect of this.arrayMC) effect.active = isFinished;
    this.#drawRewards(task);

    // News of other tasks has the box drawn anew, too, and would begin the way out of a lesson's window once more.
    if (previous === task.id && isFinished === this.#isFinished) return;
    this.#isFinished = isFinished;
    const guide = GuideManager.getInstance();
    // Who has just come back to a finished task stands in no window: the box itself is next.
    const hasComeBack = isFinished && previous === undefined;
    if (!isFinished || hasComeBack) guide.onActiveTask(task.id);
    if (isFinished) {
      guide.onTrigger(GuideTrigger.TriggerCompleteTask + (hasComeBack ? '' : task.id));
      guide.onCompleteTask(task.id);
    } else guide.onTrigger(GuideTrigger.TriggerActivteTask + task.id);
    ServiceCenter.mountService.autoHuanHua();
    ServiceCenter.wingService.autoHuanHua();
  }

  #drawRewards({ reward }: Task): void {
    const items = ServiceCenter.cfgService.recoveryContainer.getRewardDefine(reward)?.cfgData.show ?? [];
    for (const [index, cell] of this.arrayAwardsItem.entries()) {
      const item = items[index];
      cell.visible = item !== undefined;
      if (!item) continue;
      (cell.child('ImageIcon') as Image).skin = MaterialUtil.getMaterialCfg(item)?.iconPath ?? '';
      (cell.child('LabelNum') as Label).text = NumberUtil.num2Str(item.n, true, WAN);
    }
  }

  #press(): void {
    const { id, guide } = this.#task!;
    if (this.getTaskStatus(id) === TaskState.ComleteUnReceive) ServiceCenter.taskService.claimTask(id);
    else JumpUtil.runAction(guide);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerTargetTaskClick);
  }

  /** It keeps clear of the chat and the quick buttons, which move with the width. */
  #fit(): void {
    if (isTwiceAsWide(this.node)) this.boxMain.bottom = 116;
    else this.boxMain.bottom = isWide(this.node) ? 350 : 228;
  }
}

const rowOf = (id: number | undefined) =>
  ServiceCenter.cfgService.coreContainer.getTargetTaskDefine(id)?.cfgData;

/** The first task along the chain that the server knows of and that is unfinished or unclaimed. */
function firstOpenTask(): Task | undefined {
  const rows = ServiceCenter.cfgService.coreContainer.getAllTargetTaskDefines();
  let task = rows.find(row => !row.cfgData.previous)?.cfgData;
  for (let steps = 0; task && steps < rows.length; steps++) {
    const record = ServiceCenter.taskService.getTaskInfo(task.id);
    if (record && (record.num < task.taskMax || !record.claimed)) return task;
    task = rowOf(task.next);
  }
  return undefined;
}
