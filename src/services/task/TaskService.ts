import { TaskServiceEventNames } from '@/core/events/TaskServiceEventNames';
import { msgGoaltask, msgOffer } from '@/generated/messages';
import { GuideManager } from '../guide/GuideManager';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { tasksToGo } from './tasksToGo';

/** The chain of target tasks, which gates most functions, and the bounty tasks. */
export class TaskService extends ServiceBase {
  readonly #goals = this.startRecord(msgGoaltask.CSGoaltaskQuery);
  readonly offers = this.startRecord(msgOffer.CSOfferQuery);
  readonly #state = this.perLogin(() => ({ functionTipsVisible: true }));

  get taskDic(): msgGoaltask.SCGoaltaskQuery['taskDict'] {
    return this.#goals.value.taskDict;
  }

  override init(): void {
    super.init();
    this.onNotice('SCGoaltaskChange', ({ taskDict }) => {
      this.#goals.value.taskDict = taskDict;
      this.dispatchEvent(TaskServiceEventNames.TargetTaskChange, taskDict);
    });
    this.onNotice('SCOfferChange', ({ tasks }) => {
      this.offers.value.tasks = tasks;
      this.dispatchEvent(TaskServiceEventNames.OfferTaskChange);
    });
  }

  override clear(): void {
    super.clear();
    GuideManager.getInstance().clear();
  }

  /** The partners that are away on bounties. */
  getTaskOnlineHeroUids(): number[] {
    return this.offers.value.tasks.flatMap(task => task.heroUids);
  }

  getTaskInfo(taskId: number): msgGoaltask.Goaltask | undefined {
    return this.taskDic[taskId];
  }

  /** None when the chain is done. */
  getCurTaskId(): number | undefined {
    const [lowest] = Object.keys(this.taskDic);
    return lowest === undefined ? undefined : Number(lowest);
  }

  hasTaskComplete(taskId: number): boolean {
    return this.getUnCompleteTaskNum(taskId, true) === 0;
  }

  /** Whether the player has reached the task. */
  hasTaskAcitivited(taskId: number): boolean {
    return this.getUnCompleteTaskNum(taskId) === 0;
  }

  /** How many tasks are to be done before one is reached, or complete. */
  getUnCompleteTaskNum(taskId: number, mustComplete = false): number {
    const id = this.getCurTaskId();
    if (id === undefined) return 0;
    return tasksToGo(
      ServiceCenter.cfgService.coreContainer,
      { id, num: this.taskDic[id].num },
      taskId,
      mustComplete,
    );
  }

  /** The next task comes by notice, ahead of the reply. */
  claimTask(taskId: number, onClaimed?: (reply: msgGoaltask.SCGoaltaskClaim) => void): void {
    this.requestOnce(msgGoaltask.CSGoaltaskClaim, { taskId }, reply => {
      onClaimed?.(reply);
      const record = this.getTaskInfo(taskId);
      if (record) record.claimed = true;
      this.dispatchEvent(TaskServiceEventNames.TargetTaskChange);
    });
  }

  setFunctionTipsVisibel(visible: boolean): void {
    this.#state.functionTipsVisible = visible;
  }

  getFunctionTipsVisibel(): boolean {
    return this.#state.functionTipsVisible;
  }

  visitNpc(npcId: number): void {
    this.request(msgGoaltask.CSGoaltaskVisit, { npcId });
  }

  storyAutoBattle(): void {
    this.request(msgGoaltask.CSGoaltaskStoryAutoBattle);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    taskService: TaskService;
  }
}
registerService('taskService', TaskService, { place: 53, priority: 9 });
