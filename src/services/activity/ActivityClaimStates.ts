/*
 * Works out, for each kind of activity, how its rewards stand by comparing the server's record
 * with the config rows and, where needed, with the player's age, VIP level or tower progress. Many
 * answers go through #open, which hides the record of a closed activity and so turns them to
 * false; others read the record directly and leave the question of being open to the caller.
 * Nothing here sends a request, and the only state changed is the list of unseen flash sales,
 * which the base class holds per login. The config must be loaded before these methods are called.
 */
import type { CfgDefine } from '@/config/CfgDefine';
import type { ActivityContainer } from '@/config/containers/ActivityContainer';
import {
  Act26Plan,
  type ActivityId,
  ActType,
  NEXT_DAY_TASK,
  type WithinActivity,
} from '@/core/const/activity/activity';
import { DateUtil } from '@/core/util/DateUtil';
import { ServiceCenter } from '../ServiceCenter';
import type { ActivityInfo } from './ActivityInfo';
import { ActivityRecords } from './ActivityRecords';
import { ActivityUtil } from './ActivityUtil';
import { owns } from './redRules';

/** The server names the first boss by its own id, and the others by their rows. */
const FIRST_BOSS = { row: 1001, id: 10000 };

/**
 * A function rather than a constant, because services get their getters on ServiceCenter only when
 * they register, which may be after this module has loaded.
 */
const tables = (): ActivityContainer => ServiceCenter.cfgService.activityContainer;
const player = () => ServiceCenter.playerService.userInfo;
const dataOf = <Data extends object>(rows: CfgDefine<Data>[]) => rows.map(row => row.cfgData);

/** The part of the activity service that tells of a reward whether it waits, has been had, or is still to be earned. */
export class ActivityClaimStates extends ActivityRecords {
  /** The day of the player's life, from 1. */
  get activityAct12Day(): number {
    return ActivityUtil.daySince(player().createTime);
  }

  /**
   * Being open is enough here; no record or reward is looked at.
   */
  checkDNTGAndMonsterRed(): boolean {
    return [ActType.ActType3, ActType.ActType4].some(type => this.activityIsOpenByActTypeId(type));
  }

  // ---- sign-in, seven days, level gifts

  /** Whether some day is unsigned. */
  act11Claimed(actId: number): boolean {
    const act = this.#open(actId)?.act11;
    return !!act && act.signIds.length < act.day;
  }

  /** Whether a reward for so many signed days waits. */
  act11SingRecieve(actId: number): boolean {
    const act = this.#open(actId)?.act11;
    if (!act) return false;
    // Only cumulative rows count, and their times is a number of signed days: with 7 ids in
    // signIds, a row of times 7 waits until its id is in gotIds.
    return dataOf(tables().getAct11Defines(act.round)).some(
      ({ id, times, cumulative }) => cumulative && times <= act.signIds.length && !act.gotIds.includes(id),
    );
  }

  /**
   * Whether this day can be signed now. Earlier days that were missed qualify too, but with
   * act.day at 3, day 4 does not.
   */
  act11SingIn(day: WithinActivity, actId: ActivityId): boolean {
    const act = this.#open(actId)?.act11;
    if (!act || day > act.day) return false;
    // signIds holds row ids, not days, so each is turned into its row's times before it is
    // compared.
    return !act.signIds.some(id => tables().getAct11Define(id)?.cfgData.times === day);
  }

  /**
   * Compares the number of claims with the player's age in days: on day 3 with 2 claims it is
   * true, with 3 it is false. A record without act12 counts as no claims.
   */
  checkAct12Red(): boolean {
    const act = this.#sevenDays();
    return !!act && (act.act12?.gotIds.length ?? 0) < this.activityAct12Day;
  }

  /** Whether the row's reward is still to be had, or its blessing by one who holds that. */
  act13RedRecieve(id: WithinActivity, actId: ActivityId): boolean {
    const record = this.#open(actId);
    if (!record) return false;
    // A missing act13 counts as nothing claimed. The blessing is looked at only once gotIds holds
    // the id, so act13 is sure to exist by then.
    return !record.act13?.gotIds.includes(id) || (!!player().zhufu && !record.act13.gotZhufuIds.includes(id));
  }

  // ---- summons, limited buys, star tower, fund, first kills

  isAct16Claimed(id: WithinActivity, actId: ActivityId): boolean {
    return !!this.#open(actId)?.act16?.gotIds.includes(id);
  }

  /**
   * True while the reward waits, whereas isAct16Claimed is true once it has been had. Reaching
   * times exactly is enough.
   */
  isAct16Claimes(id: WithinActivity, actId: ActivityId): boolean {
    const [act, row] = [this.#open(actId)?.act16, tables().act16Map.get(id)];
    return !!act && !!row && !act.gotIds.includes(id) && act.num >= row.cfgData.times;
  }

  act17CanBuy(actId: ActivityId, id: WithinActivity): boolean {
    return this.activityIsOpenByActId(actId) && !this.#open(actId)?.act17?.gotIds.includes(id);
  }

  isAct18Claimed(id: WithinActivity, actId: ActivityId): boolean {
    return !!this.#open(actId)?.act18?.gotIds.includes(id);
  }

  /**
   * True while the reward waits, with isAct18Claimed as its counterpart for one already had.
   */
  isAct18Claimes(id: WithinActivity, actId: ActivityId): boolean {
    const row = tables().act18Map.get(id);
    if (!row || !this.activityIsOpenByActId(actId) || this.isAct18Claimed(id, actId)) return false;
    // Strictly greater: a row of floor 20 needs a towerId of at least 21.
    return ServiceCenter.starTowerService.towerId > row.cfgData.floor;
  }

  /**
   * Adds the purchase to isAct19Day; a buyTime that is missing or 0 means the fund was not bought.
   */
  canAct19Claim(id: WithinActivity, actId: ActivityId): boolean {
    return !!this.#open(actId)?.act19?.buyTime && this.isAct19Day(id, actId);
  }

  isAct19Claimed(id: WithinActivity, actId: ActivityId): boolean {
    return !!this.#open(actId)?.act19?.gotIds.includes(id);
  }

  /** Whether the row's day has come and it is unclaimed, be the fund bought or not. */
  isAct19Day(id: WithinActivity, actId: ActivityId): boolean {
    const row = tables().act19Map.get(id);
    if (!row || !this.activityIsOpenByActId(actId) || this.isAct19Claimed(id, actId)) return false;
    // Days count from the opening of the server here, not from the creation of the player as in
    // activityAct12Day.
    return row.cfgData.day <= ActivityUtil.daySince(player().serverOpenTime);
  }

  /**
   * The boss having a key in serverKillDict is what counts, not the value under it. Before the
   * kill both this and isAllSerGoted are false; after it exactly one of them is true while the
   * activity is open.
   */
  isAllSerGet(id: WithinActivity, actId: ActivityId): boolean {
    const act = this.#open(actId)?.act20;
    return !!act && id in act.serverKillDict && !act.serverGotIds.includes(id);
  }

  isAllSerGoted(id: WithinActivity, actId: ActivityId): boolean {
    const act = this.#open(actId)?.act20;
    return !!act && id in act.serverKillDict && act.serverGotIds.includes(id);
  }

  /**
   * The kill has to be tested here as well, since isSelfGoted is also false for a boss not yet
   * killed.
   */
  isSelfGet(id: WithinActivity, actId: ActivityId): boolean {
    return this.#hasKilled(id, actId) && !this.isSelfGoted(id, actId);
  }

  isSelfGoted(id: WithinActivity, actId: ActivityId): boolean {
    return this.#hasKilled(id, actId) && !!this.#open(actId)?.act20?.personalGotIds.includes(id);
  }

  // ---- the goddess's tasks

  isCanAct21Claimed(actId: ActivityId, taskId: WithinActivity): boolean {
    // This task is judged by the seven-day login instead of by taskDict, so it must be caught
    // before the lookup. It can be claimed once the player's age reaches its day and that day's
    // login reward has not been fetched.
    if (taskId === NEXT_DAY_TASK.id)
      return !this.isNextDayTaskDone() && this.activityAct12Day >= NEXT_DAY_TASK.day;
    const task = this.#open(actId)?.act21?.taskDict[taskId];
    return !!task && !task.claimed && task.num >= (tables().getAct21TaskDefine(taskId)?.cfgData.taskMax ?? 0);
  }

  /** It also counts as done where no seven-day login is open. */
  isNextDayTaskDone(): boolean {
    const days = this.#sevenDays();
    if (!days) return true;
    // gotIds holds row ids, so each is looked up for its day.
    return !!days.act12?.gotIds.some(id => tables().getAct12Define(id)?.cfgData.day === NEXT_DAY_TASK.day);
  }

  canAct21EndClaim(actId: number): boolean {
    const tasks = Object.values(this.#open(actId)?.act21?.taskDict ?? {});
    return tasks.every(task => task.claimed) && this.isNextDayTaskDone();
  }

  // ---- rebates, investments, custom gifts

  canAct25Claim(actId: number, id: string): boolean {
    const row = tables().getAct25Define(id);
    return !!row && (this.getActivityDataByActId(actId)?.act25?.rechargeDay ?? 0) >= row.cfgData.day;
  }

  isAct25Claim(actId: number, id: string): boolean {
    return !!this.getActivityDataByActId(actId)?.act25?.gotIds.includes(id);
  }

  canAct26Claim(actId: ActivityId, id: WithinActivity): boolean {
    const [act, row] = [this.getActivityDataByActId(actId)?.act26, tables().getAct26Define(id)?.cfgData];
    if (!act || !row) return false;
    // The meaning of condition depends on the plan: a VIP level for Enjoy, a number of days since
    // the recharge for Glory. Other plans are refused on the next line.
    if (row.type === Act26Plan.Enjoy) return act.isEnjoyRecharge && player().vip >= row.condition;
    if (row.type !== Act26Plan.Glory || !act.isGloryRecharge) return false;
    return ActivityUtil.daySince(act.gloryRechargeTime) >= row.condition;
  }

  isAct26Claimed(actId: ActivityId, id: WithinActivity): boolean {
    return !!this.getActivityDataByActId(actId)?.act26?.gotIds.includes(id);
  }

  /**
   * Asks both questions for each row of the plan, because canAct26Claim stays true after a claim.
   */
  act26RedType(actId: ActivityId, type: WithinActivity): boolean {
    return dataOf(tables().getAct26TypeDefines(actId, type)).some(
      ({ id }) => this.canAct26Claim(actId, id) && !this.isAct26Claimed(actId, id),
    );
  }

  /**
   * The record names the tier through act28Id, and rechargeNum has to reach that tier's rmb;
   * without such a row the answer is false.
   */
  isCanAct28Buy(actId: number): boolean {
    const act = this.#open(actId)?.act28;
    const tier = tables().getAct28Define(act?.act28Id);
    return !!act && !!tier && act.rechargeNum >= tier.cfgData.rmb;
  }

  /**
   * Had means that the sum was reached and no claim is left over. Below the sum with no claims,
   * both this and getAct34RechargeCanClaims are false: the reward is still to be earned.
   */
  getAct34RechargeIsClaimed(actId: number): boolean {
    const [act, row] = [this.getActivityDataByActId(actId)?.act34, tables().getAct34Defines(actId)];
    return !!act && !!row && act.rechargeNum >= row.cfgData.rmb && act.claimsNum <= 0;
  }

  getAct34RechargeCanClaims(actId: number): boolean {
    return (this.getActivityDataByActId(actId)?.act34?.claimsNum ?? 0) > 0;
  }

  getAct34FreeRechargeIsClaimed(actId: number): boolean {
    return !!this.getActivityDataByActId(actId)?.act34?.isClaimsFree;
  }

  // ---- weekend carnival, opening feast, flash sales

  checkAct31DailyRewardRedState(actId: number): boolean {
    // Only the gift on offer at this moment counts; when there is none, nothing is lit.
    const gift = ActivityUtil.getAct31NowGiftDefine(actId);
    return !!gift && !this.getActivityDataByActId(actId)?.act31?.giftGotIds.includes(gift.cfgData.id);
  }

  checkAct31LuckyTurntableRedState(actId: number): boolean {
    return owns(tables().getAct31CostDefine(actId)?.cfgData.cost1);
  }

  /**
   * The last part is a hint that the page is unseen, so this can be true with no reward waiting,
   * until changeAct35TaskDefineRed(false) is called.
   */
  checkAct35TaskRedState(actId: number): boolean {
    return (
      this.checkAct35OnlineRedState(actId) ||
      this.checkAct35CostRedState(actId) ||
      this.getAct35TaskDefineRed()
    );
  }

  /**
   * Adds two spans whose names differ by one capital: onLineTime runs on from the last login,
   * onlineTime is the part the server has recorded. 10 min 40 s and 5 min 30 s give 16 whole
   * minutes. The result grows without any message from the server.
   */
  getAct35OnlineMinutes(actId: number): number {
    const record = this.getActivityDataByActId(actId);
    return record?.act35
      ? Math.floor((record.onLineTime + record.act35.onlineTime) / DateUtil.TimeMinute)
      : 0;
  }

  checkAct35OnlineRedState(actId: number): boolean {
    const act = this.getActivityDataByActId(actId)?.act35;
    return dataOf(tables().getAct35OnlineDefines(actId)).some(
      ({ id, time }) => !act?.onlineGotIds.includes(id) && time <= this.getAct35OnlineMinutes(actId),
    );
  }

  checkAct35CostRedState(actId: number): boolean {
    const act = this.getActivityDataByActId(actId)?.act35;
    // Rows are measured against the same total: with consumeNum at 350, unclaimed rows of cost 100
    // and 300 both wait.
    return dataOf(tables().getAct35CostDefines(actId)).some(
      ({ id, cost }) => !!act && !act.consumeGotIds.includes(id) && act.consumeNum >= cost,
    );
  }

  activityAct44Login(): boolean {
    return this.tehuiAct44Ids.some(actId => this.act44ItemRed(actId));
  }

  /** Whether an open flash sale has not been looked at and has something left. */
  act44ItemRed(actId: number): boolean {
    const record = this.#open(actId);
    if (!record || !this.tehuiAct44Ids.includes(actId)) return false;
    // A row without an entry in rechargeDict counts as 0 bought; with a limit of 2 the sale stays
    // lit after 1 purchase and not after 2.
    return dataOf(tables().getAct44Defines(actId)).some(
      ({ id, limit }) => (record.act44?.rechargeDict[id] ?? 0) < limit,
    );
  }

  /**
   * Marks a sale as looked at. The getter hands out the kept array itself, so splice changes the
   * real list. The index check matters, as splice(-1, 1) would drop the last sale instead.
   */
  act44Click(actId: number): void {
    const index = this.tehuiAct44Ids.indexOf(actId);
    if (index >= 0) this.tehuiAct44Ids.splice(index, 1);
  }

  /**
   * A record stays in the map after its activity has closed, so the status has to be asked before
   * it is used.
   */
  #open(actId: number): ActivityInfo | undefined {
    return this.activityIsOpenByActId(actId) ? this.getActivityDataByActId(actId) : undefined;
  }

  /**
   * Takes the lowest id among the open activities of this type. With none open the id is
   * undefined, which #open answers with undefined.
   */
  #sevenDays(): ActivityInfo | undefined {
    return this.#open(this.getActIdsByActTypeId(ActType.ActType12)[0]);
  }

  #hasKilled(id: WithinActivity, actId: ActivityId): boolean {
    const kills = this.#open(actId)?.act20?.personalKillIds ?? [];
    // Kill ids are turned into row ids before the comparison: a kill of 10000 matches the id 1001,
    // and the others match as they are.
    return kills.some(kill => (kill === FIRST_BOSS.id ? FIRST_BOSS.row : kill) === id);
  }
}
