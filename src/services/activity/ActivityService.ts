import { ActId, ActivityState } from '@/core/const/activity';
import { GameConst } from '@/core/const/GameConst';
import { ActivityServiceEvents } from '@/core/events/ActivityServiceEvents';
import { msgActivity } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';

export type ActivityInfo = msgActivity.Activity & { actId: number };

/** The record of every timed activity that the server has reported. */
export class ActivityService extends ServiceBase {
  readonly #activities = this.perLogin((): Record<number, ActivityInfo | undefined> => ({}));
  readonly #hints = this.perLogin(() => ({ limitTips: true }));

  /** Whether the entrance of the limited packs still shows its bubble. */
  get actLimitTipsState(): boolean {
    return this.#hints.limitTips;
  }

  set actLimitTipsState(shown: boolean) {
    this.#hints.limitTips = shown;
    this.dispatchEvent(ActivityServiceEvents.ActivityInfoChangeEvent);
  }

  /** Whether the day's shares are used up and no reward for them is waiting. */
  get activityActShareFinished(): boolean {
    const counter = container().act32Map.get(ActId.ActShare)?.cfgData.times;
    if (counter === undefined || this.#activities[ActId.ActShare]?.act32?.canClaims) return false;
    return ServiceCenter.timesService.getSubNumById(counter) === 0;
  }

  override init(): void {
    super.init();
    ServiceCenter.cfgService.cfg.live.isActivityOpen = actId => this.activityIsOpenByActId(actId);
    this.onNotice('SCActivityChange', ({ activityDict }) => this.#refresh(activityDict));
    this.startQuery(msgActivity.CSActivityQuery, {}, ({ activityDict }) => this.#refresh(activityDict));
  }

  getActivityDataByActId(actId: number): ActivityInfo | undefined {
    return this.#activities[actId];
  }

  getActTypeIdByActId(actId: number): number | undefined {
    return container().getActivityDefine(actId)?.cfgData.type;
  }

  activityIsOpenByActId(actId: number): boolean {
    return this.#activities[actId]?.status === ActivityState.Open;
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

  /** Opens the window of the activity behind an entrance of the main screen. */
  actEnter({ act }: { act: number }, entrance: { id: number; condition?: { actEnterId?: number } }): void {
    this.#show(act, { actEnterId: entrance.condition?.actEnterId, mainEnterId: entrance.id });
  }

  actEnterByActId(actId: number): void {
    const actEnterId = container().getActivityDefine(actId)?.cfgData.entrance?.[0];
    if (actEnterId !== undefined) this.#show(actId, { actEnterId });
  }

  /** Reports that the player has shared the game. */
  activityAct32Invite(actId: number): void {
    this.request(msgActivity.CSActivityAct32Invite, { actId }, ({ activity }) => {
      this.dispatchEvent(ActivityServiceEvents.ActivityAct32Invite, this.#change(actId, activity)?.act32);
    });
  }

  /** Reports that the player has done what a promotion asks: added the game to the desktop, or subscribed. */
  promotionSuccess(actId: number): void {
    this.request(msgActivity.CSActivityActPromotionSuccess, { ID: actId }, ({ activity }) => {
      this.dispatchEvent(
        ActivityServiceEvents.ActivityPromotionSuccess,
        this.#change(actId, activity)?.actPromotion,
      );
    });
  }

  #show(actId: number, args: object): void {
    const location = container().getActivityDefine(actId)?.param?.loc;
    if (location) windows.show(location, { ...args, actId });
  }

  #narrow(actIds: number[], openOnly: boolean): number[] {
    return actIds.filter(actId => !openOnly || this.activityIsOpenByActId(actId));
  }

  #refresh(activityDict: msgActivity.SCActivityQuery['activityDict']): void {
    for (const [actId, activity] of Object.entries(activityDict)) this.#apply(Number(actId), activity);
    this.dispatchEvent(ActivityServiceEvents.ActivityInfoRefreshEvent, activityDict);
  }

  /** Takes the record that came with the reply to an activity's own request. */
  #change(actId: number, activity: msgActivity.Activity | undefined): ActivityInfo | undefined {
    if (activity) this.#apply(actId, activity);
    this.dispatchEvent(ActivityServiceEvents.ActivityInfoChangeEvent, { actId });
    return this.#activities[actId];
  }

  /** What a message doesn't carry stays as it was, but for the status: without one an activity is closed. */
  #apply(actId: number, activity: msgActivity.Activity): void {
    const type = this.getActTypeIdByActId(actId);
    if (type === undefined) {
      console.warn(`activity ${actId} has no row`);
      return;
    }
    const status = isBarred(type) ? ActivityState.Close : activity.status;
    const known = this.#activities[actId] ?? msgActivity.Activity.create();
    this.#activities[actId] = Object.assign(known, activity, { actId, status });
  }
}

function container() {
  return ServiceCenter.cfgService.activityContainer;
}

/** Activities that sell count as closed where the platform forbids paying. */
function isBarred(type: number): boolean {
  const selling: readonly number[] = GameConst.activity_Recharge_list;
  return selling.includes(type) && ServiceCenter.rechargeService.isCloseRecharge();
}

declare module '@/services/ServiceCenter' {
  interface Services {
    activityService: ActivityService;
  }
}
registerService('activityService', ActivityService, { place: 55 });
