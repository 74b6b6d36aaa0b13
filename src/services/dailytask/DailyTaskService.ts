/*
 * Keeps the player's daily task state for one login and works out from it what can be claimed or
 * bought back. The first query fills the state, and change notices and the replies to claims then
 * write into the same record. After a notice, and after most claims, an event goes out, and
 * listeners read the new state through the getters and the yes-or-no checks. The checks combine
 * that state with the configuration tables, so they need the tables to be filled.
 */
import type { DailyTaskRetrieveDefine } from '@/config/rows/task';
import { DailyTaskEvents } from '@/core/events/adventure/DailyTaskEvents';
import { Tips } from '@/core/Tips';
import { msgDailytask } from '@/generated/messages';
import { DayTurn, ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { type DailyCounts, DailyTaskInfo, DailyTaskTimeInfo } from './DailyTaskInfo';
import { DailyTaskRetrieveInfo } from './DailyTaskRetrieveInfo';

/**
 * A function, so that the container is looked up at each use and not while the modules are still
 * loading.
 */
const tables = () => ServiceCenter.cfgService.dailyTaskContainer;

/** Daily tasks, the points they earn, the boxes that those open and the missed uses that they buy back. */
export class DailyTaskService extends ServiceBase {
  readonly #day = this.perLogin(() => ({
    score: 0,
    dayScore: 0,
    boxIds: [] as readonly number[],
    tasks: new Map<number, DailyTaskInfo>(),
    timed: new Map<number, DailyTaskTimeInfo>(),
    missed: new Map<number, DailyTaskRetrieveInfo>(),
  }));

  /** The points that can be spent. */
  get score(): number {
    return this.#day.score;
  }

  /** The points earned today. */
  get dayScore(): number {
    return this.#day.dayScore;
  }

  /**
   * The boxes already claimed. The query and a box claim replace the whole list; a change notice
   * leaves it alone.
   */
  get boxIdClaimes(): readonly number[] {
    return this.#day.boxIds;
  }

  get dailyTask(): ReadonlyMap<number, DailyTaskInfo> {
    return this.#day.tasks;
  }

  get dailyTaskTime(): ReadonlyMap<number, DailyTaskTimeInfo> {
    return this.#day.timed;
  }

  /**
   * Every update puts a new object under the id, so look the entry up again instead of holding on
   * to it.
   */
  get dailyTaskRetrieve(): ReadonlyMap<number, DailyTaskRetrieveInfo> {
    return this.#day.missed;
  }

  override init(): void {
    super.init();
    this.dailyTaskQuery();
    this.onNotice('SCDailytaskChange', notice => this.#change(notice));
  }

  dailyTaskQuery(): void {
    this.startQuery(msgDailytask.CSDailytaskQuery, {}, reply => this.#keep(reply), DayTurn.Reset);
  }

  dailyTaskClaims(taskId: number) {
    return this.ask(msgDailytask.CSDailytaskClaims, { taskId }, ({ score, dayScore, dailytaskDict }) => {
      Object.assign(this.#day, { score, dayScore });
      apply(this.#day.tasks, DailyTaskInfo, dailytaskDict);
      this.#tell(DailyTaskEvents.DailyTaskClaim);
    });
  }

  /**
   * Sends no event of its own. The red dot checks don't read the timed records, so their answers
   * don't depend on this reply.
   */
  dailtTaskTimeClaims(taskId: number) {
    return this.ask(msgDailytask.CSDailytasktimeClaims, { taskId }, ({ timetaskDict }) =>
      apply(this.#day.timed, DailyTaskTimeInfo, timetaskDict),
    );
  }

  dailyTaskBoxClaims(boxId: number) {
    return this.ask(msgDailytask.CSDailytaskBoxClaims, { boxId }, ({ boxIds, awards }) => {
      // Replaced before the event goes out, so that a listener asking ScoreRewardRecieve finds the
      // box among the claimed ones.
      this.#day.boxIds = boxIds;
      Tips.shared.showMaterials(awards);
      this.#tell(DailyTaskEvents.DailyBoxClaim);
    });
  }

  dailyTaskTimeRetrieve(id: number, num: number) {
    const keep = ({ retrieveDict, score }: msgDailytask.SCDailytasktimeRetrieve) => {
      this.#keepMissed(retrieveDict);
      // The reply carries the new balance, so nothing is subtracted here. The day's points stay as
      // they are, and with them the boxes they have opened.
      this.#day.score = score;
      this.#tell(DailyTaskEvents.DailyTaskRetrieve);
    };
    return this.ask(msgDailytask.CSDailytasktimeRetrieve, { id, num }, keep, ['missed task', id]);
  }

  /** Of a task that the server never reported, nothing is done. */
  getTask(id: number): DailyTaskInfo {
    return this.dailyTask.get(id) ?? new DailyTaskInfo(id);
  }

  getMissed(id: number): number {
    return this.dailyTaskRetrieve.get(id)?.count ?? 0;
  }

  /** Only a use that was spent today can be given back. */
  getUsed({ frequency }: DailyTaskRetrieveDefine): number {
    const { timesService } = ServiceCenter;
    return timesService.getTimesMax(frequency) - timesService.getSubNumById(frequency);
  }

  /** How many uses the counter has room for and the points pay for. */
  getRetrievable(row: DailyTaskRetrieveDefine): number {
    // With 3 uses spent, 50 points and a cost of 20, the points pay for floor(50 / 20) = 2, so the
    // result is 2.
    return Math.min(this.getUsed(row), Math.floor(this.score / row.cost));
  }

  /**
   * Completions not yet claimed make a task claimable: 2 completed and 1 claimed passes, 2 and 2
   * doesn't. A task without a table row, at its daily maximum or behind a closed function fails.
   * An unreported id fails too, as its counts are all 0.
   */
  DailyTaskRecieve(id: number): boolean {
    const { claimsNum, completeNum, isFinished, define } = this.getTask(id);
    if (!define || isFinished || claimsNum >= completeNum) return false;
    return ServiceCenter.functionOpenService.isOpen(define.cfgData.open);
  }

  ScoreRewardRecieve(): boolean {
    const boxes = tables().dailyTaskBoxMap.values();
    // A box's id is also the number of points that opens it. With 60 points today and boxes 20 and
    // 40 claimed, a box 60 counts and a box 80 doesn't yet.
    return boxes.some(({ id }) => id <= this.dayScore && !this.boxIdClaimes.includes(id));
  }

  RetrieveRed(id: number): boolean {
    const row = tables().getDailyTaskRetrieveMapDefine(id);
    return row !== undefined && this.getMissed(id) > 0 && this.getRetrievable(row) > 0;
  }

  hasClaims(): boolean {
    return [...this.dailyTask.keys()].some(id => this.DailyTaskRecieve(id)) || this.ScoreRewardRecieve();
  }

  hasRetrievals(): boolean {
    return [...this.dailyTaskRetrieve.keys()].some(id => this.RetrieveRed(id));
  }

  DailyTaskRed(): boolean {
    return this.hasClaims() || this.hasRetrievals();
  }

  #keep(reply: msgDailytask.SCDailytaskQuery): void {
    // The steps below only add or overwrite. Without this, a task missing from the reply would
    // live on, and a count that an entry leaves out would keep its old value.
    for (const records of [this.#day.tasks, this.#day.timed, this.#day.missed]) records.clear();
    this.#day.boxIds = reply.boxIds;
    this.#keepCounts(reply);
    this.#keepMissed(reply.retrieveDict);
  }

  /**
   * Merges into what is there, without clearing; claimed boxes and missed counts aren't touched.
   */
  #change(notice: msgDailytask.SCDailytaskChange): void {
    this.#keepCounts(notice);
    this.dispatchEvent(DailyTaskEvents.DailyTaskAllClaim);
  }

  #keepCounts({
    score,
    dayScore,
    dailytaskDict,
    timetaskDict,
  }: msgDailytask.SCDailytaskChange | msgDailytask.SCDailytaskQuery): void {
    Object.assign(this.#day, { score, dayScore });
    apply(this.#day.tasks, DailyTaskInfo, dailytaskDict);
    apply(this.#day.timed, DailyTaskTimeInfo, timetaskDict);
  }

  #keepMissed(counts: Readonly<Record<number, number>>): void {
    for (const [id, count] of Object.entries(counts))
      this.#day.missed.set(Number(id), new DailyTaskRetrieveInfo().parse(count, Number(id)));
  }

  /**
   * The specific event goes first, then the general one that the red dots listen for.
   */
  #tell(event: string): void {
    this.dispatchEvent(event);
    this.dispatchEvent(DailyTaskEvents.DailyTaskAllClaim);
  }
}

/**
 * Merges entries into the records by id. A known record is updated in place, so an entry with only
 * completeNum 2 leaves its num and claimsNum alone; an unknown id starts from zeros.
 * Object.entries yields string keys, hence the conversion to the numbers that the map uses.
 */
function apply<Info extends DailyCounts>(
  records: Map<number, Info>,
  Kind: new (id: number) => Info,
  entries: Readonly<Record<number, msgDailytask.Dailytask>>,
): void {
  for (const [key, entry] of Object.entries(entries)) {
    const record = records.get(Number(key)) ?? new Kind(Number(key));
    record.parse(entry);
    records.set(record.id, record);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    dailyTaskService: DailyTaskService;
  }
}
registerService('dailyTaskService', DailyTaskService, { place: 56 });
