/*
 * Follows two separate things: the chain of target tasks and the board of bounties. For both, a
 * query and a notice feed the same handler, which replaces the stored data and then dispatches an
 * event. Questions about the chain start from its lowest stored task and count steps through the
 * config. Requests that touch the board share one key, and an alarm announces parties whose time
 * runs out.
 */
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { Tips } from '@/core/Tips';
import { alarm } from '@/core/util/alarm';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { msgGoaltask, msgOffer } from '@/generated/messages';
import { GuideManager } from '../guide/GuideManager';
import { DayTurn, ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { OfferState, offerLevelAt, offerState } from './offerRules';
import { tasksToGo } from './tasksToGo';

/** They name a bounty by its place, which changes with each claim. */
const BOARD = ['bounties'] as const;

/** The chain of target tasks, which gates most functions, and the bounty tasks. */
export class TaskService extends ServiceBase {
  readonly #goals = this.perLogin(() => ({ taskDict: {} as msgGoaltask.SCGoaltaskQuery['taskDict'] }));
  readonly #offers = this.perLogin(() => ({ tasks: [] as readonly msgOffer.Task[] }));
  readonly #state = this.perLogin(() => ({ functionTipsVisible: true }));
  /** No notice tells that a party has come back. */
  readonly #returnAt = alarm(this, () => this.#keepOffers(this.#offers.tasks));

  get taskDic(): msgGoaltask.SCGoaltaskQuery['taskDict'] {
    return this.#goals.taskDict;
  }

  override init(): void {
    super.init();
    // Shared by the notice and the query. It stores before it dispatches, so a listener that asks
    // the service sees the new tasks.
    const keep = ({ taskDict }: Pick<msgGoaltask.SCGoaltaskQuery, 'taskDict'>) => {
      this.#goals.taskDict = taskDict;
      this.dispatchEvent(TaskServiceEventNames.TargetTaskChange, taskDict);
    };
    this.onNotice('SCGoaltaskChange', keep);
    this.startQuery(msgGoaltask.CSGoaltaskQuery, {}, keep);
    this.onNotice('SCOfferChange', ({ tasks }) => this.#keepOffers(tasks));
    this.startQuery(msgOffer.CSOfferQuery, {}, ({ tasks }) => this.#keepOffers(tasks), DayTurn.Reset);
  }

  override clear(): void {
    super.clear();
    GuideManager.getInstance().clear();
  }

  getOfferTasks(): readonly msgOffer.Task[] {
    return this.#offers.tasks;
  }

  getOfferTaskInfo(taskId: number): msgOffer.Task | undefined {
    return this.getOfferTasks().find(task => task.taskId === taskId);
  }

  /** 0 below the first. */
  getCurOfferLevel(): number {
    // The row is the last whose level the player has reached: with rows for 10, 20 and 30, level
    // 25 gets that of 20.
    const { cfgService, playerService } = ServiceCenter;
    return offerLevelAt(cfgService.coreContainer, playerService.userInfo.level)?.id ?? 0;
  }

  offerTaskDispatch(taskIdx: number, heroUids: number[]) {
    const keep = ({ tasks }: msgOffer.SCOfferStart) => this.#keepOffers(tasks);
    return this.ask(msgOffer.CSOfferStart, { taskIdx, heroUids }, keep, BOARD);
  }

  /** It goes to the place at which the answers before it have left the party. */
  offerTaskClaim(taskIdx: number) {
    // Read now, before the wait, while the index still fits the board that the caller saw. The
    // first hero then serves to find the party again.
    const envoy = this.#offers.tasks[taskIdx]?.heroUids[0];
    const keep = ({ tasks, awards }: msgOffer.SCOfferClaim) => {
      this.#keepOffers(tasks);
      Tips.shared.showMaterials(awards);
    };
    return this.inTurn(BOARD, () => {
      // With parties led by 7 and 9, claims of places 0 and 1 may follow each other quickly. If
      // the first answer moves 9 to place 0, the second claim sends 0. Without an envoy nothing
      // may match, or an undefined id would equal that of a place with no heroes; then no request
      // goes out.
      const place = this.#offers.tasks.findIndex(({ heroUids }) => envoy && heroUids[0] === envoy);
      return place < 0 ? undefined : this.ask(msgOffer.CSOfferClaim, { taskIdx: place }, keep, BOARD);
    });
  }

  offerTaskReset() {
    return this.ask(msgOffer.CSOfferRefresh, {}, ({ tasks }) => this.#keepOffers(tasks), BOARD);
  }

  checkOfferTaskRed(): boolean {
    // A place without an end time is Waiting, so it counts here as well as a finished one.
    return this.getOfferTasks().some(task => offerState(task, ServerTimeUtil.now()) !== OfferState.Running);
  }

  /** The partners that are away on bounties. */
  getTaskOnlineHeroUids(): number[] {
    return this.#offers.tasks.flatMap(task => task.heroUids);
  }

  getTaskInfo(taskId: number): msgGoaltask.Goaltask | undefined {
    return this.taskDic[taskId];
  }

  /** None when the chain is done. */
  getCurTaskId(): number | undefined {
    // Integer-like keys are listed in ascending order whatever the order of insertion, so the
    // first is the lowest: 12 and 9 give "9". Keys are strings, hence the conversion.
    const [lowest] = Object.keys(this.taskDic);
    return lowest === undefined ? undefined : Number(lowest);
  }

  hasTaskComplete(taskId: number): boolean {
    // Also true for tasks behind the current one, as tasksToGo gives 0 for them.
    return this.getUnCompleteTaskNum(taskId, true) === 0;
  }

  /** Whether the player has reached the task. */
  hasTaskAcitivited(taskId: number): boolean {
    return this.getUnCompleteTaskNum(taskId) === 0;
  }

  /** How many tasks are to be done before one is reached, or complete. */
  getUnCompleteTaskNum(taskId: number, mustComplete = false): number {
    const id = this.getCurTaskId();
    // With the chain done, nothing is to go, so every task counts as reached and complete.
    if (id === undefined) return 0;
    // In a chain 1, 2, 3 with 2 current and unfinished, task 3 gives 1 and task 1 gives 0. Task 2
    // gives 1 if it must be complete, otherwise 0.
    return tasksToGo(
      ServiceCenter.cfgService.coreContainer,
      { id, num: this.taskDic[id].num },
      taskId,
      mustComplete,
    );
  }

  /** The next task comes by notice, ahead of the reply. */
  claimTask(taskId: number) {
    return this.ask(msgGoaltask.CSGoaltaskClaim, { taskId }, ({ awards }) => {
      Tips.shared.showMaterials(awards);
      // Looked up only now, because the notice may have replaced the dictionary since the request;
      // the claimed task may be gone from it.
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
    this.tell(msgGoaltask.CSGoaltaskVisit, { npcId });
  }

  storyAutoBattle(): void {
    this.tell(msgGoaltask.CSGoaltaskStoryAutoBattle);
  }

  #keepOffers(tasks: readonly msgOffer.Task[]): void {
    this.#offers.tasks = tasks;
    // With ends at 100 and 160 and the time at 50, the alarm is set for 100. It calls this method
    // again with the same tasks, which sets it for 160 and sends the event anew, so that the
    // states are judged afresh.
    const returns = tasks.map(({ endTime }) => endTime).filter(ServerTimeUtil.after);
    // Math.min of no values is Infinity, so an empty list must not reach it.
    if (returns.length > 0) this.#returnAt(Math.min(...returns));
    this.dispatchEvent(TaskServiceEventNames.OfferTaskChange);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    taskService: TaskService;
  }
}
registerService('taskService', TaskService, { place: 53, priority: 9 });
