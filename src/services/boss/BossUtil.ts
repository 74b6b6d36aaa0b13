/*
 * Answers questions about bosses for the screens and runs the reminder popup. It holds no state of
 * its own: config, server records, ticks and pending reminders are read afresh from their services
 * at each call. For the popup, dueReminders narrows the pending slots to those with a ticked boss
 * and an attempt, and showBossTipsView offers the first of them. BossService calls in here for its
 * choices, and this class calls back for its records and reminders.
 */
import type { FieldBossDefine, VipBossDefine } from '@/config/rows/boss';
import { registerName } from '@/core/byName';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { BossType, DropMark } from '@/core/const/contest/boss';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { BossServiceEvents, type WhichBoss } from '@/core/events/contest/BossServiceEvents';
import { ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { gateOf, meetsRestriction } from './bossRules';
import { lastTicked, setLastTicked, setTick, tickedIds } from './reminderTicks';

const REMINDER = LocationIds.Boss.BossTipsView;
const MAIN_SCREENS: number[] = [LocationIds.Copy.MainCopyMapUI, LocationIds.MainCity.MainCityMapView];

/** An entry of a list of drops. */
export interface BossDrop {
  material: ItemRef;
  icontype: DropMark;
  isShowNum?: boolean;
  isShowName?: boolean;
}

export const dropsOf = (items: readonly ItemRef[], icontype: DropMark, isShowNum?: boolean): BossDrop[] =>
  items.map(material => ({ material, icontype, isShowNum }));

/**
 * Ids without a config row drop out, and the order of the ids is kept, on which
 * getNowBossTipsMapMaxDefine relies. The series matters for shenyu bosses alone; for them a
 * missing series matches only rows without a type.
 */
function rowsAmong(ids: number[], kind: BossType, series?: number): FieldBossDefine[] {
  const rows = ids.flatMap(id => ServiceCenter.cfgService.bossContainer.getBossInfoById(kind, id) ?? []);
  return rows.filter(row => kind !== BossType.ShenYuBoss || row.type === series);
}

/** The rules that the boss screens share, and the reminder popup's coming and going. */
export class BossUtil {
  /**
   * A rebirth requirement, if the row has one, is tested instead of the level; a row with neither
   * counts as closed.
   */
  static isOpenBoss(restrict: FieldBossDefine['restrict']): boolean {
    return meetsRestriction(ServiceCenter.cfgService, restrict, ServiceCenter.playerService.userInfo.level);
  }

  /** The highest of the server's bosses that is open to the player, dead or alive. */
  static getBossBattleMax(kind: BossType, series?: number): FieldBossDefine | undefined {
    // A kind without a group yields an empty list here and so undefined in the end.
    const ids = ServiceCenter.bossService.getBossInfo(kind)?.allBoss.map(boss => boss.bossId) ?? [];
    const open = rowsAmong(ids, kind, series).filter(row => BossUtil.isOpenBoss(row.restrict));
    // Highest means by level here. The sort works on the filtered copy, so the group's own list
    // keeps its order.
    return open.sort((a, b) => b.level - a.level)[0];
  }

  static getShenyuMaxLevelBoss(series: number): FieldBossDefine | undefined {
    return BossUtil.getBossBattleMax(BossType.ShenYuBoss, series);
  }

  static getShenyuBossSubNum(timesId: number): number {
    return ServiceCenter.timesService.getSubNumById(timesId);
  }

  static getShenyuBossRewards(
    sure: readonly ItemRef[],
    possible: readonly ItemRef[],
    multiplied: readonly ItemRef[],
    showNum: boolean,
  ): BossDrop[] {
    return [
      ...dropsOf(sure, DropMark.Sure, showNum),
      ...dropsOf(possible, DropMark.None, showNum),
      ...dropsOf(multiplied, DropMark.Multiplied, showNum),
    ];
  }

  /** The two VIP levels of the window: those with living bosses, filled up with the next ones. */
  static getShowVipBossVips(): number[] {
    const { bossService, cfgService, playerService } = ServiceCenter;
    const living = [...bossService.getVipBossInfo().values()].filter(boss => !boss.isDead);
    const levelOf = (id: number) => cfgService.bossContainer.getVipBossInfoById(id)?.cfgData.vip ?? [];
    // Ordered by id, with each level once; ids unknown to the config add nothing.
    const levels = [...new Set(living.sort((a, b) => a.id - b.id).flatMap(({ id }) => levelOf(id)))];
    while (levels.length < 2) {
      // Counts on from the last level found, or from one below the player's, so that his own comes
      // first: VIP 3 gives base 2, then 3 and 4. At vip_max it steps down instead, so a living
      // boss of the top level is joined by the level below.
      const base = levels.at(-1) ?? Math.max(0, playerService.userInfo.vip - 1);
      levels.push(base < GameConst.vip_max ? base + 1 : base - 1);
    }
    // Sorting is needed after a step down, and with more than two living levels the highest two
    // win.
    return levels.sort((a, b) => a - b).slice(-2);
  }

  static getVipBossList(): VipBossDefine[] {
    return BossUtil.getShowVipBossVips().flatMap(vip =>
      ServiceCenter.cfgService.bossContainer.getVipBossList(vip),
    );
  }

  // ---- client data

  static readonly setBossLocalStorageDefine = setTick;
  /**
   * Remembered per reminder slot, whereas the ticks are stored per kind and boss id.
   */
  static readonly setBossMaxLevelData = setLastTicked;
  static readonly getBossMaxLevelData = lastTicked;

  /**
   * Gives 1 or 0; a boss that was never ticked and one that was unticked both give 0.
   */
  static getBossLocalStorageDefine(kind: BossType, bossId: number): number {
    return Number(tickedIds(kind).includes(bossId));
  }

  /** The highest ticked boss; none of a series that isn't offered. */
  static getNowBossTipsMapMaxDefine(kind: BossType, series?: number): FieldBossDefine | undefined {
    if (!gateOf(ServiceCenter.cfgService, kind, series).funId) return undefined;
    // Object.entries lists integer keys in ascending order, so the last row has the highest id:
    // ticks on 12 and 7 are read as 7, 12 and give 12. This compares ids, while getBossBattleMax
    // compares levels.
    return rowsAmong(tickedIds(kind), kind, series).at(-1);
  }

  static setMingyuBossBattleTimeInfo(time: number): void {
    ServiceCenter.playerService.updateClientData(ClientDataKey.MingyuBossTimeInfo, String(time));
  }

  // ---- the reminder popup

  /** Offers the first reminder for which the player has an attempt, or closes the popup. */
  static showBossTipsView(): void {
    const views = windows();
    // Away from the main screens nothing happens at all, not even closing; refreshBossTipsView
    // does that.
    if (!views || !MAIN_SCREENS.includes(views.getMainPanelLocId())) return;
    // One popup serves all reminders: if it is already open, an event hands it the new content
    // instead of opening a second.
    const [reminder] = dueReminders();
    if (!reminder) views.removeLocationView(REMINDER);
    else if (views.isLoctionOpen(REMINDER))
      ServiceCenter.bossService.dispatchEvent(BossServiceEvents.BossTipsRefreshEvent, reminder);
    else views.showOnce(REMINDER, reminder);
  }

  /**
   * On a main screen an open popup is left as it is, without a refresh.
   */
  static refreshBossTipsView(isOnMainScreen: boolean): void {
    if (!isOnMainScreen) windows()?.removeLocationView(REMINDER);
    else if (!windows()?.isLoctionOpen(REMINDER)) BossUtil.showBossTipsView();
  }

  /**
   * The removal must come first, or the same reminder would be offered again. With slots 1 and 3
   * due, removing 1 brings up 3.
   */
  static removeBossTipsView(kind: BossType, series?: number): void {
    ServiceCenter.bossService.removeBossTipData(kind, series);
    BossUtil.showBossTipsView();
  }
}

/**
 * A slot that fails here is skipped but stays pending, so it is offered later once the player has
 * an attempt again.
 */
function dueReminders(): WhichBoss[] {
  const { bossService, cfgService, timesService } = ServiceCenter;
  return bossService.pendingReminders.flatMap(({ kind, series }) => {
    const boss = BossUtil.getNowBossTipsMapMaxDefine(kind, series);
    const hasAttempt = timesService.isHasNumAndProp(gateOf(cfgService, kind, series).timesId);
    return boss && hasAttempt ? { bossType: kind, bossId: boss.cfgData.id } : [];
  });
}

declare module '@/core/byName' {
  interface NamedClasses {
    BossUtil: typeof BossUtil;
  }
}
registerName('BossUtil', BossUtil);
