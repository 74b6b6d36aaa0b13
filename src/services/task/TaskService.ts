import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { Tips } from '@/core/Tips';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { msgGoaltask, msgOffer } from '@/generated/messages';
import { GuideManager } from '../guide/GuideManager';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { OfferState, offerLevelAt, offerState } from './offerRules';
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
    this.onNotice('SCOfferChange', ({ tasks }) => this.#keepOffers(tasks));
  }

  override clear(): void {
    super.clear();
    GuideManager.getInstance().clear();
  }

  getOfferTasks(): readonly msgOffer.Task[] {
    return this.offers.value.tasks;
  }

  getOfferTaskInfo(taskId: number): msgOffer.Task | undefined {
    return this.getOfferTasks().find(task => task.taskId === taskId);
  }

  /** 0 below the first. */
  getCurOfferLevel(): number {
    const { cfgService, playerService } = ServiceCenter;
    return offerLevelAt(cfgService.coreContainer, playerService.userInfo.level)?.id ?? 0;
  }

  offerTaskDispatch(taskIdx: number, heroUids: number[], onDone?: () => void): void {
    this.requestOnce(msgOffer.CSOfferStart, { taskIdx, heroUids }, ({ tasks }) => {
      this.#keepOffers(tasks);
      onDone?.();
    });
  }

  offerTaskClaim(taskIdx: number): void {
    this.requestOnce(msgOffer.CSOfferClaim, { taskIdx }, ({ tasks, awards }) => {
      this.#keepOffers(tasks);
      Tips.shared.showMaterials(awards);
    });
  }

  offerTaskReset(): void {
    this.requestOnce(msgOffer.CSOfferRefresh, {}, ({ tasks }) => this.#keepOffers(tasks));
  }

  checkOfferTaskRed(): boolean {
    return this.getOfferTasks().some(task => offerState(task, ServerTimeUtil.now()) !== OfferState.Running);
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

  #keepOffers(tasks: readonly msgOffer.Task[]): void {
    this.offers.value.tasks = tasks;
    this.dispatchEvent(TaskServiceEventNames.OfferTaskChange);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    taskService: TaskService;
  }
}
registerService('taskService', TaskService, { place: 53, priority: 9 });
