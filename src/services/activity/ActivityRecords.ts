import type { Act8TaskDefine } from '@/config/rows/activityTypes';
import { ActId, ActivityState, ActType } from '@/core/const/activity/activity';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { msgActivity } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { ActivityInfo } from './ActivityInfo';
import { ActivityRegInfo } from './ActivityRegInfo';
import { ActivityUtil } from './ActivityUtil';
import { RED_RULES } from './redRules';

type ActivityDict = msgActivity.SCActivityQuery['activityDict'];

/** The half of the activity service that keeps the records and answers what is open. */
export class ActivityRecords extends ServiceBase {
  readonly #actDataMap = this.perLogin((): Record<number, ActivityInfo | undefined> => ({}));
  readonly #actRegisterFuncMap = this.perLogin((): Record<number, ActivityRegInfo | undefined> => ({}));
  readonly #hints = this.perLogin(() => ({
    limitTips: true,
    act35Task: true,
    flashSales: [] as number[],
    waitingPacks: [] as number[],
  }));

  /** Whether the entrance of the limited packs still shows its bubble. */
  get actLimitTipsState(): boolean {
    return this.#hints.limitTips;
  }

  set actLimitTipsState(shown: boolean) {
    this.#hints.limitTips = shown;
    this.dispatchEvent(ActivityServiceEvents.ActivityInfoChangeEvent);
  }

  /** The flash sales that were open at the login and have not been looked at. */
  get tehuiAct44Ids(): number[] {
    return this.#hints.flashSales;
  }

  /** The limited packs whose prompt waits for a draw's window. */
  get showLimitPackages(): number[] {
    return this.#hints.waitingPacks;
  }

  /** Whether the day's shares are used up and no reward for them is waiting. */
  get activityActShareFinished(): boolean {
    const counter = container().act32Map.get(ActId.ActShare)?.cfgData.times;
    if (counter === undefined || this.#actDataMap[ActId.ActShare]?.act32?.canClaims) return false;
    return ServiceCenter.timesService.getSubNumById(counter) === 0;
  }

  override init(): void {
    super.init();
    const { live } = ServiceCenter.cfgService.cfg;
    live.isActivityOpen = actId => this.activityIsOpenByActId(actId);
    live.activityClaims = actId => this.#actDataMap[actId];
    this.onNotice('SCActivityChange', ({ activityDict }) => this.#refresh(activityDict, true));
    for (const [type, isRed] of Object.entries(RED_RULES)) {
      this.#actRegisterFuncMap[Number(type)] = new ActivityRegInfo(Number(type), isRed);
    }
    this.startQuery(msgActivity.CSActivityQuery, {}, ({ activityDict }) => {
      this.#refresh(activityDict, false);
      this.#hints.flashSales = this.getActIdsByActTypeId(ActType.ActType44);
    });
  }

  getActivityDataByActId(actId: number): ActivityInfo | undefined {
    return this.#actDataMap[actId];
  }

  getActTypeIdByActId(actId: number): number | undefined {
    return container().getActivityDefine(actId)?.cfgData.type;
  }

  activityIsOpenByActId(actId: number): boolean {
    return this.#actDataMap[actId]?.status === ActivityState.Open;
  }

  activityIsOpenByActTypeId(type: number): boolean {
    return this.getActIdsByActTypeId(type).length > 0;
  }

  activityIsOpenByActEnterId(enterId: number): boolean {
    return this.getActIdsByEnterId(enterId, true).length > 0;
  }

  getActIdsByEnterId(enterId: number, openOnly = false): number[] {
    return this.#narrow(container().getActIdsByEnterId(enterId), openOnly);
  }

  getActIdsByActTypeId(type: number, openOnly = true): number[] {
    return this.#narrow(container().getActIdsByActTypeId(type), openOnly);
  }

  /** The picture of the title that a soaring pass has reached. */
  soaringTitle(actId: number): string | undefined {
    return container().getAct8titleDefine(this.#actDataMap[actId]?.act8.title)?.titlePath;
  }

  /** Whether the soaring pass behind an entrance has level rewards to claim. */
  act8RewardRecieve(enterId: number): boolean {
    const actId = this.getActIdsByEnterId(enterId, true).at(-1) ?? 0;
    return this.#actDataMap[actId]?.act8.hasLevelRewards ?? false;
  }

  act8TaskRecieveType(type: number, enterId: number): boolean {
    const actId = this.getActIdsByEnterId(enterId, true).at(-1) ?? 0;
    return container()
      .getAct8taskDefineByType(actId, type)
      .some(task => this.canAct8TaskClaim(task));
  }

  /** A task that is done waits until its function has opened. */
  canAct8TaskClaim({ cfgData: { id, actid, taskMax, open } }: Act8TaskDefine): boolean {
    const task = this.#actDataMap[actid]?.act8.taskDict[id];
    if (!task || task.claimed || task.num < taskMax) return false;
    return open === undefined || ServiceCenter.functionOpenService.isOpen(open);
  }

  checkActRedState(actId: number): boolean {
    const entry = this.#actRegisterFuncMap[this.getActTypeIdByActId(actId) ?? 0];
    if (!entry || !this.activityIsOpenByActId(actId)) return false;
    return entry.getRedPointStateFunc().call(entry.getThisObj(), actId);
  }

  checkActivityRedStateByActEnterId(enterId: number): boolean {
    return this.getActIdsByEnterId(enterId, true).some(actId => this.checkActRedState(actId));
  }

  /** Whether the opening feast's task page is still to be looked at. */
  getAct35TaskDefineRed(): boolean {
    return this.#hints.act35Task;
  }

  changeAct35TaskDefineRed(isLit: boolean): void {
    this.#hints.act35Task = isLit;
    this.dispatchEvent(ActivityServiceEvents.ActivityInfoChangeEvent);
  }

  /** Opens the window of the activity behind an entrance of the main screen. */
  actEnter({ act }: { act: number }, entrance: { id: number; condition?: { actEnterId?: number } }): void {
    this.#show(act, { actEnterId: entrance.condition?.actEnterId, mainEnterId: entrance.id });
  }

  actEnterByActId(actId: number): void {
    const actEnterId = container().getActivityDefine(actId)?.cfgData.entrance?.[0];
    if (actEnterId !== undefined) this.#show(actId, { actEnterId });
  }

  /** Takes the record that came with the reply to an activity's own request. */
  protected updateRecord(actId: number, activity: msgActivity.Activity | undefined): void {
    if (activity) this.#apply(actId, activity);
    this.#closeBarred();
    this.dispatchEvent(ActivityServiceEvents.ActivityInfoChangeEvent, { actId });
  }

  #show(actId: number, args: object): void {
    const location = container().getActivityDefine(actId)?.param?.loc;
    if (!location) return;
    // Many activities share a window, which may be open on another one's page.
    if (windows()?.isLoctionOpen(location)) windows()?.removeLocationView(location);
    windows()?.showLocationView(location, { ...args, actId });
  }

  #narrow(actIds: number[], openOnly: boolean): number[] {
    return actIds.filter(actId => !openOnly || this.activityIsOpenByActId(actId)).sort((a, b) => a - b);
  }

  #refresh(activityDict: ActivityDict, prompts: boolean): void {
    for (const [key, activity] of Object.entries(activityDict)) {
      const actId = Number(key);
      const wasOpen = this.activityIsOpenByActId(actId);
      this.#apply(actId, activity);
      if (prompts && !wasOpen && this.activityIsOpenByActId(actId)) ActivityUtil.activityOpenHandle(actId);
    }
    this.#closeBarred();
    this.dispatchEvent(ActivityServiceEvents.ActivityInfoRefreshEvent, activityDict);
  }

  #apply(actId: number, activity: msgActivity.Activity): void {
    if (this.getActTypeIdByActId(actId) === undefined) console.warn(`activity ${actId} has no row`);
    else this.#actDataMap[actId] = (this.#actDataMap[actId] ?? new ActivityInfo()).parse(actId, activity);
  }

  #closeBarred(): void {
    for (const record of Object.values(this.#actDataMap)) {
      if (record && ActivityUtil.isBarred(record.actId)) record.status = ActivityState.Close;
    }
  }
}

function container() {
  return ServiceCenter.cfgService.activityContainer;
}
