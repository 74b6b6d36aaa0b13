/*
 * Declares the tables of activities and the lookups that read them, mostly as a table field
 * followed by functions closed over it. A lookup goes by a row's own key, by the activity it
 * belongs to, or by a group at the start of its key. Some lists also ask `live` for the player's
 * claims, and move finished rows to the end. The lookups are made while the tables are still empty
 * and read them at each call, so they need no rebuilding after a fill. A table field must stand
 * above the lookups that take it.
 */
import { ActType } from '@/core/const/activity/activity';
import { CfgContainer } from '../CfgContainer';
import type { CfgDefine } from '../CfgDefine';
import { allOf, byKey, type CfgTable } from '../CfgTable';
import { doneLast } from '../doneLast';
import type { ActivityClaims } from '../LiveState';
import {
  ActEnterDefine,
  ActivityDefine,
  ActPanelDefine,
  DailyActDefine,
  GrabGhostDefine,
} from '../rows/activity';
import * as Act from '../rows/activityTypes';
import { TiangongDefine } from '../rows/copy';
import { TuiJianDefine, ZhaohuanDefine } from '../rows/hero';

/**
 * The key that `getAct32Define` uses when it is given no id, or 0.
 */
const DEFAULT_SHARING = 24001;

/**
 * `Part` ties the two members together: `isDone` receives exactly the part of the record that
 * `record` names.
 */
interface ClaimOrder<Part extends keyof ActivityClaims, Data> {
  /** The part of the activity's record that tells what is done. */
  record: Part;
  /**
   * Called when that part exists, so it need not check for a missing record, but an entry for the
   * single row may still be absent.
   */
  isDone(act: NonNullable<ActivityClaims[Part]>, row: Data): boolean;
  /**
   * Turns round the finished rows among themselves. With 2 and 3 done out of four, the list is 1,
   * 4, 3, 2 when set and 1, 4, 2, 3 when not. Latest means last in the table, not last claimed.
   */
  latestDoneFirst?: boolean;
}

function reached(count = 0, limit = Number.POSITIVE_INFINITY): boolean {
  // A missing count is 0 and a missing limit is endless, so a row without a limit is never done. 2
  // of 2 is reached, 1 of 2 is not, and a limit of 0 is reached at once.
  return count >= limit;
}

/** The rows, in file order, whose key is this group's number, a hyphen and more. */
function groupOf<Row extends CfgDefine>(table: CfgTable<Row>): (group: number) => Row[] {
  // The hyphen belongs to the prefix: group 1 takes "1-2" and "1-1" but not "11-1". File order
  // holds because such keys are no whole numbers, and the table leaves those as they were first
  // stored.
  return group => table.values().filter(row => String(row.key).startsWith(`${group}-`));
}

/** Timed and daily activities. Several activities may share a type and its tables. */
export class ActivityContainer extends CfgContainer {
  readonly dailyActMap = this.table('cfgDailyAct', DailyActDefine);
  /**
   * The pattern of the fields below: the function holds the table, not its rows, and gives
   * undefined for an unknown key.
   */
  readonly getDailyActDefine = byKey(this.dailyActMap);
  readonly grabGhostMap = this.table('cfgGrabGhost', GrabGhostDefine);
  readonly getGrabGhostDefine = byKey(this.grabGhostMap);
  readonly tiangongMap = this.table('cfgTiangong', TiangongDefine);
  readonly getTiangongDefine = byKey(this.tiangongMap);
  /**
   * Shares its row class with `cfgTiangong` but is a table of its own, so the same key may name
   * different rows in the two.
   */
  readonly tiangongRankMap = this.table('cfgTiangongRank', TiangongDefine);
  readonly getTiangongRankDefine = byKey(this.tiangongRankMap);
  /**
   * Each call gives a new list, which the caller may sort or cut.
   */
  readonly getTiangongRankDefines = allOf(this.tiangongRankMap);
  readonly callMap = this.table('cfgZhaohuan', ZhaohuanDefine);
  readonly getCallDefine = byKey(this.callMap);
  readonly callRecommendMap = this.table('cfgTuiJian', TuiJianDefine);
  readonly getCallRecommendDefine = byKey(this.callRecommendMap);
  readonly getCallRecommendDefines = allOf(this.callRecommendMap);
  readonly activityMap = this.table('cfgActivity', ActivityDefine);
  readonly getActivityDefine = byKey(this.activityMap);
  readonly act7Map = this.table('cfgAct7', Act.Act7Define);
  /**
   * Private methods are in place before the first field is set, which is why an initializer may
   * call one.
   */
  readonly getAct7Defines = this.#ofActivity(this.act7Map);
  readonly act8resMap = this.table('cfgAct8_res', Act.Act8ResDefine);
  readonly getAct8resDefines = this.#ofActivity(this.act8resMap);
  readonly getAct8resDefine = byKey(this.act8resMap);
  readonly act8rewardMap = this.table('cfgAct8_reward', Act.Act8RewardDefine);
  readonly getAct8rewardDefines = this.#ofActivity(this.act8rewardMap);
  readonly act8taskMap = this.table('cfgAct8_task', Act.Act8TaskDefine);
  readonly getAct8taskDefines = this.#ofActivity(this.act8taskMap);
  readonly getAct8taskDefine = byKey(this.act8taskMap);
  readonly act8stageMap = this.table('cfgAct8_stage', Act.Act8StageDefine);
  readonly getAct8stageDefines = this.#ofActivity(this.act8stageMap);
  readonly getAct8stageDefine = byKey(this.act8stageMap);
  readonly act8titleMap = this.table('cfgAct8_title', Act.Act8TitleDefine);
  readonly getAct8titleDefine = byKey(this.act8titleMap);
  readonly getAct8titleDefines = allOf(this.act8titleMap);
  readonly act11Map = this.table('cfgAct11', Act.Act11Define);
  readonly getAct11Define = byKey(this.act11Map);
  readonly act12Map = this.table('cfgAct12', Act.Act12Define);
  readonly getAct12Define = byKey(this.act12Map);
  readonly getAct12Defines = this.#ofActivity(this.act12Map);
  readonly act13Map = this.table('cfgAct13', Act.Act13Define);
  readonly getAct13Defines = this.#ofActivity(this.act13Map);
  readonly act14Map = this.table('cfgAct14', Act.Act14Define);
  readonly getAct14Defines = this.#ofActivity(this.act14Map);
  readonly getAct14Define = byKey(this.act14Map);
  readonly act15Map = this.table('cfgAct15', Act.Act15Define);
  readonly getACt15Defines = this.#ofActivity(this.act15Map);
  readonly act16Map = this.table('cfgAct16', Act.Act16Define);
  readonly getAct16Defines = this.#ofActivity(this.act16Map);
  readonly actPanelMap = this.table('cfgActPanel', ActPanelDefine);
  readonly getActPanelDefine = byKey(this.actPanelMap);
  readonly act17Map = this.table('cfgAct17', Act.Act17Define);
  readonly getAct17Defines = this.#ofActivity(this.act17Map);
  readonly act18Map = this.table('cfgAct18', Act.Act18Define);
  readonly getAct18Defines = this.#ofActivity(this.act18Map);
  readonly act15LuckyMap = this.table('cfgAct15_lucky', Act.Act15LuckyDefine);
  /**
   * Keys here read "group-step". This gives all steps of a group, `getAct15LuckyDefine` a single
   * one.
   */
  readonly getAct15LuckyDefines = groupOf(this.act15LuckyMap);
  readonly act15RewardMap = this.table('cfgAct15_reward', Act.Act15RewardDefine);
  readonly getAct15RewardDefine = byKey(this.act15RewardMap);
  readonly getAct15RewardDefines = this.#ofActivity(this.act15RewardMap);
  readonly act19Map = this.table('cfgAct19', Act.Act19Define);
  readonly getAct19Defines = this.#ofActivity(this.act19Map);
  readonly act20Map = this.table('cfgAct20', Act.Act20Define);
  readonly getAct20Defines = this.#ofActivity(this.act20Map);
  readonly act15Explain = this.table('cfgAct15_explain', Act.Act15ExplainDefine);
  readonly getAct15ExplainDefine = byKey(this.act15Explain);
  readonly getAct15ExplainDefines = groupOf(this.act15Explain);
  readonly act22Map = this.table('cfgAct22', Act.Act22Define);
  readonly getAct22Defines = this.#ofActivity(this.act22Map);
  readonly act23Map = this.table('cfgAct23', Act.Act23Define);
  readonly getAct23Define = byKey(this.act23Map);
  readonly actEnterMap = this.table('cfgActEnter', ActEnterDefine);
  readonly getActEnterDefine = byKey(this.actEnterMap);
  readonly act21Map = this.table('cfgAct21', Act.Act21Define);
  readonly getAct21Defines = this.#ofActivity(this.act21Map);
  readonly act21TaskMap = this.table('cfgAct21_task', Act.Act21TaskDefine);
  readonly getAct21TaskDefine = byKey(this.act21TaskMap);
  readonly getAct21TaskDefines = this.#ofActivity(this.act21TaskMap);
  readonly act27Map = this.table('cfgAct27', Act.Act27Define);
  readonly getAct27Define = byKey(this.act27Map);
  readonly act29Map = this.table('cfgAct29', Act.Act29Define);
  readonly getAct29Define = byKey(this.act29Map);
  /**
   * Hands out the table itself rather than a list, so the caller can use `get`, `where` and the
   * rest.
   */
  readonly getAct29Map = () => this.act29Map;
  readonly act28Map = this.table('cfgAct28', Act.Act28Define);
  readonly getAct28Define = byKey(this.act28Map);
  readonly getAct28Defines = this.#ofActivity(this.act28Map);
  readonly act26Map = this.table('cfgAct26', Act.Act26Define);
  readonly getAct26Defines = this.#ofActivity(this.act26Map);
  readonly getAct26Define = byKey(this.act26Map);
  readonly act24Map = this.table('cfgAct24', Act.Act24Define);
  readonly getAct24Define = byKey(this.act24Map);
  readonly getAct24Defines = this.#claimOrdered(this.act24Map, {
    record: 'act24',
    // A task without an entry counts as unfinished, just like one whose `claimed` is false.
    isDone: (act, row) => act.taskDict[row.id]?.claimed === true,
    latestDoneFirst: true,
  });
  readonly act25Map = this.table('cfgAct25', Act.Act25Define);
  readonly getAct25Define = byKey(this.act25Map);
  readonly getAct25Defines = this.#ofActivity(this.act25Map);
  readonly act30Map = this.table('cfgAct30', Act.Act30Define);
  readonly getAct30Define = byKey(this.act30Map);
  readonly getAct30Defines = this.#claimOrdered(this.act30Map, {
    record: 'act30',
    isDone: (act, row) => act.gotIds.includes(row.id),
    latestDoneFirst: true,
  });
  readonly act31GiftMap = this.table('cfgAct31_gift', Act.Act31GiftDefine);
  readonly getAct31GiftDefine = byKey(this.act31GiftMap);
  readonly getAct31GiftDefines = this.#ofActivity(this.act31GiftMap);
  readonly act31CostMap = this.table('cfgAct31_cost', Act.Act31CostDefine);
  readonly getAct31CostDefine = byKey(this.act31CostMap);
  readonly act31TurntableMap = this.table('cfgAct31_turntable', Act.Act31TurntableDefine);
  readonly getAct31TurntableDefine = byKey(this.act31TurntableMap);
  readonly getAct31TurntableDefines = this.#ofActivity(this.act31TurntableMap);
  readonly act31SurpriseMap = this.table('cfgAct31_surprise', Act.Act31SurpriseDefine);
  readonly getAct31SurpriseDefine = byKey(this.act31SurpriseMap);
  readonly getAct31SurpriseDefines = this.#ofActivity(this.act31SurpriseMap);
  readonly act32Map = this.table('cfgAct32', Act.Act32Define);
  readonly act33Map = this.table('cfgAct33', Act.Act33Define);
  readonly getAct33Define = byKey(this.act33Map);
  readonly getAct33Defines = this.#ofActivity(this.act33Map);
  readonly act33ExplainMap = this.table('cfgAct33_explain', Act.Act33ExplainDefine);
  readonly getAct33ExplainDefine = byKey(this.act33ExplainMap);
  readonly getAct33ExplainDefines = groupOf(this.act33ExplainMap);
  readonly act34Map = this.table('cfgAct34', Act.Act34Define);
  /**
   * Gives one row by its own key, or undefined; it does not filter by activity as most plural
   * lookups here do.
   */
  readonly getAct34Defines = byKey(this.act34Map);
  readonly act35Map = this.table('cfgAct35', Act.Act35Define);
  readonly getAct35Define = byKey(this.act35Map);
  readonly act35TurntableMap = this.table('cfgAct35_turntable', Act.Act35TurntableDefine);
  readonly getAct35TurntableDefine = byKey(this.act35TurntableMap);
  readonly getAct35TurntableDefines = this.#ofActivity(this.act35TurntableMap);
  readonly act35OnlineMap = this.table('cfgAct35_online', Act.Act35OnlineDefine);
  readonly getAct35OnlineDefine = byKey(this.act35OnlineMap);
  readonly getAct35OnlineDefines = this.#claimOrdered(this.act35OnlineMap, {
    record: 'act35',
    // Claimed ids 3, 2 still end as 2, 3: the rows keep table order, whatever the order of
    // claiming.
    isDone: (act, row) => act.onlineGotIds.includes(row.id),
  });
  readonly act35RechargeMap = this.table('cfgAct35_recharge', Act.Act35RechargeDefine);
  readonly getAct35RechargeDefine = byKey(this.act35RechargeMap);
  readonly getAct35RechargeDefines = this.#claimOrdered(this.act35RechargeMap, {
    record: 'act35',
    // Counts claims against `max`: with `max` 2, a row claimed twice is done and one claimed once
    // stays in front.
    isDone: (act, row) => reached(act.rechargeGotDict[row.id], row.max),
  });
  readonly act35CostMap = this.table('cfgAct35_cost', Act.Act35CostDefine);
  readonly getAct35CostDefine = byKey(this.act35CostMap);
  readonly getAct35CostDefines = this.#claimOrdered(this.act35CostMap, {
    record: 'act35',
    // Reads the same `act35` record as the online and recharge lists, but a different member of
    // it.
    isDone: (act, row) => act.consumeGotIds.includes(row.id),
  });
  readonly act36Map = this.table('cfgAct36', Act.Act36Define);
  readonly getAct36Define = byKey(this.act36Map);
  readonly act37Map = this.table('cfgAct37', Act.Act37Define);
  readonly getAct37Define = byKey(this.act37Map);
  readonly act38Map = this.table('cfgAct38', Act.Act38Define);
  readonly getAct38Define = byKey(this.act38Map);
  readonly getAct38Defines = this.#claimOrdered(this.act38Map, {
    record: 'act38',
    isDone: (act, row) => act.signIds.includes(row.id),
  });
  readonly act39Map = this.table('cfgAct39', Act.Act39Define);
  readonly getAct39Define = byKey(this.act39Map);
  readonly getAct39Defines = this.#ofActivity(this.act39Map);
  readonly act39RewardMap = this.table('cfgAct39_reward', Act.Act39RewardDefine);
  readonly getAct39RewardDefine = byKey(this.act39RewardMap);
  /**
   * In table order, without regard to claims, unlike the other lists that `#limitedPage` can
   * choose.
   */
  readonly getAct39RewardDefines = this.#ofActivity(this.act39RewardMap);
  readonly act40Map = this.table('cfgAct40', Act.Act40Define);
  readonly getAct40Define = byKey(this.act40Map);
  readonly getAct40Defines = this.#claimOrdered(this.act40Map, {
    record: 'act40',
    // In this table `num` is the purchase limit; in `cfgAct41` the column is `limit`.
    isDone: (act, row) => reached(act.buyDict[row.id], row.num),
  });
  readonly act41Map = this.table('cfgAct41', Act.Act41Define);
  readonly getAct41Define = byKey(this.act41Map);
  readonly getAct41Defines = this.#claimOrdered(this.act41Map, {
    record: 'act41',
    isDone: (act, row) => reached(act.buyDict[row.id], row.limit),
  });
  readonly act42Map = this.table('cfgAct42', Act.Act42Define);
  readonly getAct42Define = byKey(this.act42Map);
  readonly getAct42Defines = this.#claimOrdered(this.act42Map, {
    record: 'act42',
    isDone: (act, row) => act.gotIds.includes(row.id),
  });
  readonly act43Map = this.table('cfgAct43', Act.Act43Define);
  readonly getAct43Define = byKey(this.act43Map);
  readonly act43NumMap = this.table('cfgAct43_num', Act.Act43NumDefine);
  readonly getAct43NumDefine = byKey(this.act43NumMap);
  /**
   * The claimed ids are those of `cfgAct43_num` rows, not of `cfgAct43`, which is read by key
   * alone.
   */
  readonly getAct43NumDefines = this.#claimOrdered(this.act43NumMap, {
    record: 'act43',
    isDone: (act, row) => act.gotIds.includes(row.id),
  });
  readonly act44Map = this.table('cfgAct44', Act.Act44Define);
  readonly getAct44Define = byKey(this.act44Map);
  readonly getAct44Defines = this.#ofActivity(this.act44Map);
  readonly act45Map = this.table('cfgAct45', Act.Act45Define);
  readonly getAct45Define = byKey(this.act45Map);
  readonly getAct45Defines = this.#ofActivity(this.act45Map);
  readonly act44resMap = this.table('cfgAct44_res', Act.Act44ResDefine);
  readonly getAct44resDefine = byKey(this.act44resMap);
  readonly actPromotionMap = this.table('cfgAct46', Act.Act46Define);
  readonly getActPromotionDefine = byKey(this.actPromotionMap);

  /** The rows of one activity: by their `actid`, or in a table of one row an activity by their `id`. */
  getActCfgDefines<Row extends CfgDefine>(actId: number, table: CfgTable<Row>): Row[] {
    // The fallback to the key applies when `actid` is missing or null: with ids 6 and 7 and no
    // `actid`, activity 7 gets row 7. A row with id 5 and `actid` 8 belongs to 8 and is not given
    // for 5. The comparison is strict, so an `actid` stored as text would not match a number. No
    // match gives an empty list.
    return table.values().filter(row => (Reflect.get(row.cfgData, 'actid') ?? row.key) === actId);
  }

  getActIdsByEnterId(enterId: number): number[] {
    return this.activityMap
      .values()
      .filter(row => row.cfgData.entrance?.includes(enterId))
      .map(row => row.cfgData.id);
  }

  getActIdsByActTypeId(type: number): number[] {
    // Ids come in key order, on which `getAct11Defines` relies when it picks the first open one.
    return this.activityMap.where({ type }).map(row => row.cfgData.id);
  }

  getDailyActDefines(): DailyActDefine[] {
    // `values` gives a copy, so sorting in place leaves the table alone. Equal `sort` values stay
    // in key order.
    return this.dailyActMap.values().sort((a, b) => a.cfgData.sort - b.cfgData.sort);
  }

  /** Without the lowest floor, unless `all`. */
  getTiangongDefines(all = false): TiangongDefine[] {
    // Drops the first row in key order, so the lowest floor must have the lowest key.
    return this.tiangongMap.values().slice(all ? 0 : 1);
  }

  getAct7Define(actid: number, day: number) {
    // Should several rows match, the one that comes first in key order is taken.
    return this.act7Map.first({ actid, day });
  }

  getAct8rewardDefine(actid: number, level: number) {
    return this.act8rewardMap.first({ actid, level });
  }

  getAct8taskDefineByType(actid: number, type: number) {
    // Gives a list, empty when nothing matches, since several tasks of an activity may share a
    // type.
    return this.act8taskMap.where({ actid, type });
  }

  getAct8stageDefineByStage(stage: number, actid: number) {
    // The stage comes first among the parameters, the activity second. Both are numbers, so the
    // type checker will not notice a swap.
    return this.act8stageMap.first({ actid, stage });
  }

  /** One round of the sign-in that is open now. */
  getAct11Defines(round: number): Act.Act11Define[] {
    // Stops at the first open activity of the type, so a second open one is not shown. With 6 and
    // 8 of this type and 8 open, the rows of 8 are taken. `isActivityOpen` must be set before this
    // is called, or the question throws.
    const actid = this.getActIdsByActTypeId(ActType.ActType11).find(id => this.cfg.live.isActivityOpen(id));
    return actid === undefined ? [] : this.act11Map.where({ actid, round });
  }

  getAct15LuckyDefine(group: number, step: number) {
    // The key is text: group 1, step 2 is "1-2".
    return this.act15LuckyMap.get(`${group}-${step}`);
  }

  getAct23Defines(actid: number) {
    // `where` builds a new list, so this sort does not disturb the table's key order.
    return this.act23Map.where({ actid }).sort((a, b) => a.cfgData.num - b.cfgData.num);
  }

  getAct26TypeDefines(actid: number, type: number) {
    return this.act26Map.where({ actid, type });
  }

  getAct32Define(id?: number) {
    // With `||`, 0 leads to the default as well as undefined. An id that is given but unknown
    // finds nothing and does not fall back.
    return this.act32Map.get(id || DEFAULT_SHARING);
  }

  /** The draws that this much recharge has earned. */
  getAct33IdsByRmb(amount: number, actid: number): number[] {
    return this.act33Map
      .where({ actid })
      .filter(row => row.cfgData.rmb <= amount)
      .map(row => row.cfgData.id);
  }

  /** The draws still to be earned; the last one when all are. */
  getNextAct33Ids(amount: number, actid: number): number[] {
    const rows = this.act33Map.where({ actid });
    // With prices 10 to 40, an amount of 20 leaves 30 and 40 ahead, and 40 leaves none.
    const ahead = rows.filter(row => row.cfgData.rmb > amount);
    // `slice(-1)` rather than a single row: for an activity without rows it gives an empty list,
    // not undefined. The last row is the last by key, so keys should rise with `rmb`.
    return (ahead.length ? ahead : rows.slice(-1)).map(row => row.cfgData.id);
  }

  /** The draw that follows so many; the last one goes on for ever. */
  getAct36DefineByNum(drawn: number | undefined, actid: number): Act.Act36Define | undefined {
    // No count means none drawn. After 2 draws this looks for `num` 3; after 9 of four it finds no
    // tenth and takes the last row by key. An activity without rows gives undefined.
    return this.act36Map.first({ actid, num: (drawn ?? 0) + 1 }) ?? this.act36Map.where({ actid }).at(-1);
  }

  getActLimitDefine(actId: number, id: number): Act.LimitedDefine | undefined {
    // `actId` merely selects the table. The row is then found by its own key, and its `actid` is
    // not compared.
    return this.#limitedPage(actId)?.table.get(id);
  }

  getActLimitDefines(actId: number): Act.LimitedDefine[] | undefined {
    // Undefined means that the type has no such page; an empty list means that it has one but the
    // activity has no rows.
    return this.#limitedPage(actId)?.rows(actId);
  }

  /**
   * Pairs a table with the list lookup over that same table, so that the single row and the list
   * agree on ids. A new type needs both halves from one table.
   */
  #limitedPage(
    actId: number,
  ): { table: CfgTable<Act.LimitedDefine>; rows(actId: number): Act.LimitedDefine[] } | undefined {
    // An unknown activity has no type and ends in the default branch, as does a type that is not
    // listed.
    switch (this.getActivityDefine(actId)?.cfgData.type) {
      case ActType.ActType38:
        return { table: this.act38Map, rows: this.getAct38Defines };
      case ActType.ActType39:
        // The rows come from the reward table, not from `act39Map`; type 43 likewise uses
        // `act43NumMap`.
        return { table: this.act39RewardMap, rows: this.getAct39RewardDefines };
      case ActType.ActType40:
        return { table: this.act40Map, rows: this.getAct40Defines };
      case ActType.ActType41:
        return { table: this.act41Map, rows: this.getAct41Defines };
      case ActType.ActType42:
        return { table: this.act42Map, rows: this.getAct42Defines };
      case ActType.ActType43:
        return { table: this.act43NumMap, rows: this.getAct43NumDefines };
      default:
        return undefined;
    }
  }

  #ofActivity<Row extends CfgDefine>(table: CfgTable<Row>): (actId: number) => Row[] {
    // The arrow keeps `this`, so the lookup can be passed around on its own, as `#limitedPage`
    // does.
    return actId => this.getActCfgDefines(actId, table);
  }

  /** As `#ofActivity`, with the rows that the player is done with at the end. */
  #claimOrdered<Row extends CfgDefine<{ id: number }>, Part extends keyof ActivityClaims>(
    table: CfgTable<Row>,
    { record, isDone, latestDoneFirst }: ClaimOrder<Part, Row['cfgData']>,
  ): (actId: number) => Row[] {
    return actId => {
      const rows = this.getActCfgDefines(actId, table);
      // Asked anew at each call, so the order follows the claims as they change. Until a service
      // has set `activityClaims` this throws, even for a table without rows.
      const act = this.cfg.live.activityClaims(actId)?.[record];
      // Without a record, or without this part of it, nothing counts as done and the rows stay in
      // key order. Otherwise unfinished rows lead and `latestDoneFirst` settles the order of the
      // rest.
      return act ? doneLast(rows, row => isDone(act, row), latestDoneFirst) : rows;
    };
  }
}
