import { GuideTrigger } from '@/core/events/GuideTrigger';
import { TaskServiceEventNames } from '@/core/events/TaskServiceEventNames';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, Script } from '@/engine';
import { JumpUtil } from '@/game/view/JumpUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { followSize, isTwiceAsWide, isWide } from '../main/screenWidth';

/** The current target task and its progress; a press takes the player to where it is done. */
export class TargetTaskMainScript extends Script {
  boxMain = node(Node);
  imageTouch = node(Node);
  labTaskDes = node(Label);
  labTaskStatus = node(Label);

  override onAwake(): void {
    this.onClick(this.imageTouch, this.#go);
    this.listen(ServiceCenter.taskService, TaskServiceEventNames.TargetTaskChange, this.#draw);
    followSize(this, this.#fit);
  }

  override onEnable(): void {
    this.#draw();
  }

  getGuideNode(): Node {
    return this.imageTouch;
  }

  #draw(): void {
    const task = currentTask();
    this.boxMain.visible = task !== undefined;
    if (!task) return;
    const done = ServiceCenter.taskService.getTaskInfo(task.id)?.num ?? 0;
    this.labTaskDes.text = task.taskDes;
    this.labTaskStatus.text = done < task.taskMax ? `(${done}/${task.taskMax})` : LANG('task.finished');
  }

  #go(): void {
    JumpUtil.runAction(currentTask()?.guide);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerTargetTaskClick);
  }

  /** It keeps clear of the chat and the quick buttons, which move with the width. */
  #fit(): void {
    if (isTwiceAsWide(this.node)) this.boxMain.bottom = 116;
    else this.boxMain.bottom = isWide(this.node) ? 350 : 228;
  }
}

function currentTask() {
  return ServiceCenter.cfgService.coreContainer.getTargetTaskDefine(ServiceCenter.taskService.getCurTaskId())
    ?.cfgData;
}
