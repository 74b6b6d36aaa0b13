/*
 * Keeps the tasks held for one VIP level, keyed by id, together with that level and the card flag.
 * Replies to the query, the card and the activation replace the whole dictionary, while change
 * notices merge into it. Card and activation also pass the new level on to the player service; a
 * level that changes elsewhere is caught by the listener in init, which asks for the tasks again.
 * A claim only marks its task as claimed.
 */
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { VipTaskEvent } from '@/core/events/trade/VipTaskEvent';
import { Tips } from '@/core/Tips';
import { msgViptask } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { VipTaskInfo } from './VipTaskInfo';

type TaskDict = msgViptask.SCViptaskQuery['taskDict'];

/** The tasks that lead to the next VIP level. */
export class VipTaskService extends ServiceBase {
  readonly #state = this.perLogin(() => ({
    userTaskDict: {} as Record<number, VipTaskInfo>,
    isUseCard: false,
    /** The level that the held tasks start from. */
    vipLv: 0,
  }));

  /** By rising id. */
  get userTaskMap(): Readonly<Record<number, VipTaskInfo>> {
    return this.#state.userTaskDict;
  }

  get bIsUseCard(): boolean {
    return this.#state.isUseCard;
  }

  override init(): void {
    super.init();
    const { playerService } = ServiceCenter;
    this.onNotice('SCViptaskChange', ({ taskDict }) => {
      this.#update(taskDict);
      this.dispatchEvent(VipTaskEvent.VipTaskChange);
    });
    // A level that came by notice has brought no tasks along.
    this.listen(playerService, PlayerServiceEvent.PropertyChange, ({ data: { key } }) => {
      // #rise stores the level before it tells the player service, so a rise made here finds both
      // levels equal and asks nothing. If level 4 arrives by notice while the tasks of level 3 are
      // held, the two differ and the query goes out.
      if (key !== 'vip' || playerService.userInfo.vip === this.#state.vipLv) return;
      void this.ask(msgViptask.CSViptaskQuery, {}, reply => {
        this.#keep(reply);
        this.dispatchEvent(VipTaskEvent.VipLvChange);
      });
    });
    this.queryVipTask();
  }

  queryVipTask(): void {
    this.startQuery(msgViptask.CSViptaskQuery, {}, reply => this.#keep(reply));
  }

  /** The free card, which gives the first level. */
  useVipTaskCard() {
    return this.ask(msgViptask.CSViptaskUseCard, {}, reply => {
      this.#state.isUseCard = reply.isUseCard;
      this.#rise(reply);
    });
  }

  activateVipTask() {
    return this.ask(msgViptask.CSViptaskActivate, {}, reply => this.#rise(reply));
  }

  claimVipTask(taskId: number) {
    return this.ask(msgViptask.CSViptaskClaim, { taskId }, ({ awards }) => {
      const task = this.userTaskMap[taskId];
      // The tasks may have been replaced between request and reply, so the entry can be absent.
      // The event and the awards follow either way.
      if (task) task.claimed = true;
      this.dispatchEvent(VipTaskEvent.VipTaskClaim);
      Tips.shared.showMaterials(awards);
    });
  }

  /** Whether a reward is waiting. Only a count that stands exactly at its target tells of it. */
  isTaskOver(): boolean {
    return Object.values(this.userTaskMap).some(
      task => task.isClaimable && task.num === task.define.cfgData.taskMax,
    );
  }

  /** Whether all tasks are claimed, and the next level waits to be activated. */
  isLevelReady(): boolean {
    const tasks = Object.values(this.userTaskMap);
    // every() is true for an empty list, so without the length check a player whose tasks haven't
    // arrived would count as ready.
    return tasks.length > 0 && tasks.every(task => task.claimed);
  }

  #keep({ taskDict, isUseCard }: msgViptask.SCViptaskQuery): void {
    this.#state.isUseCard = isUseCard;
    // The query reply is filed under the level that the player has when it arrives. #rise takes
    // the level from its reply instead, as the player service doesn't know it yet.
    this.#replace(taskDict, ServiceCenter.playerService.userInfo.vip);
  }

  #rise({ taskDict, vip }: { taskDict: TaskDict; vip: number }): void {
    this.#replace(taskDict, vip);
    ServiceCenter.playerService.playerVipChange(vip);
    // Dispatched last, so listeners find the new tasks and the new level in place.
    this.dispatchEvent(VipTaskEvent.VipLvChange);
  }

  #replace(taskDict: TaskDict, vipLv: number): void {
    // The fresh dictionary drops the tasks of the former level, which #update alone would leave
    // standing. The card flag isn't touched here.
    Object.assign(this.#state, { userTaskDict: {}, vipLv });
    this.#update(taskDict);
  }

  #update(taskDict: TaskDict): void {
    const tasks = this.#state.userTaskDict;
    for (const [key, record] of Object.entries(taskDict)) {
      const id = Number(key);
      const define = ServiceCenter.cfgService.vipTaskContainer.getVipTaskDefine(id);
      // Ids without a config row are skipped. A task already held is parsed in place, so it stays
      // the same object and keeps the fields that a partial change leaves out.
      if (define) tasks[id] = (tasks[id] ?? new VipTaskInfo(define)).parse(record);
    }
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    vipTaskService: VipTaskService;
  }
}
registerService('vipTaskService', VipTaskService, { place: 52 });
