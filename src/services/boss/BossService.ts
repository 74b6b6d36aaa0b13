/*
 * Decides which bosses the player is reminded of and when red dots light, on top of the records it
 * inherits. Ticks live in the client data, while two sets of slot ids live in memory: pending
 * feeds the popup, unseen feeds the dots. A level change, a newly opened function or a rebirth
 * updates the sets, and BossUtil then picks the boss to show from the ticks. The dot checks change
 * nothing; they combine config rows, server records and the attempts left.
 */
import { BossType, type FieldKind } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { BossServiceEvents } from '@/core/events/contest/BossServiceEvents';
import { FunctionOpenEvents } from '@/core/events/FunctionOpenEvents';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { BossRecords } from './BossRecords';
import { BossUtil } from './BossUtil';
import { bossRowsOf, gateOf } from './bossRules';
import { REMINDER_SLOTS, type ReminderSlot, slotOf } from './reminderTicks';

/** The VIP, world, mingyu and shenyu bosses: their records, the reminders that are due, and their red dots. */
export class BossService extends BossRecords {
  /** By reminder slot: whether a reminder waits to be shown, and whether a tick that the game made is still unseen. */
  readonly #reminders = this.perLogin(() => ({ pending: new Set<number>(), unseen: new Set<number>() }));

  /**
   * The subscriptions of BossRecords come first, then the triggers for reminders, and last the
   * first fill of pending from the stored ticks.
   */
  override init(): void {
    super.init();
    const { cfgService, playerService, functionOpenService } = ServiceCenter;
    cfgService.cfg.live.strongestBoss = kind => BossUtil.getBossBattleMax(kind)?.cfgData.id;
    this.listen(playerService, PlayerServiceEvent.PropertyChange, ({ data }) => {
      if (data.key !== 'level') return;
      // Pending has to be up to date before the popup is asked to show, since the popup reads it.
      this.updateBossTipsMap(false);
      BossUtil.showBossTipsView();
    });
    this.listen(functionOpenService, FunctionOpenEvents.NewFunctionOpen, () => this.updateBossTipsMap(false));
    this.updateBossTipsMap();
  }

  // ---- reminders

  /** At the start, every tick is a reminder. Later, a boss that has become the highest in reach is ticked. */
  updateBossTipsMap(atStart = true): void {
    // The start only mirrors stored ticks into pending and writes nothing to the client data; the
    // later path can add ticks.
    for (const slot of REMINDER_SLOTS) {
      if (atStart) this.#rebuildReminder(slot);
      else this.#tickHighest(slot);
    }
  }

  /** In the order in which they are offered. */
  get pendingReminders(): ReminderSlot[] {
    // Filtering the slot table gives its order, not that of insertion: slot 4 added before slot 2
    // still comes out as 2, 4.
    return REMINDER_SLOTS.filter(({ id }) => this.#reminders.pending.has(id));
  }

  /**
   * The stored tick stays, so a later rebirth in the same slot can make the reminder pending
   * again.
   */
  removeBossTipData(kind: BossType, series?: number): void {
    this.#reminders.pending.delete(slotOf(kind, series));
  }

  /**
   * The event goes out even if the set did not change; the red dots are declared to follow it.
   */
  setBossCheckStateMap(kind: BossType, series?: number, isSeen = false): void {
    this.#reminders.unseen[isSeen ? 'delete' : 'add'](slotOf(kind, series));
    this.dispatchEvent(BossServiceEvents.BossActivationChangeEvent);
  }

  /**
   * Leaves an open popup alone. Otherwise the boss only determines the slot, through the type in
   * its config row: a shenyu boss of type LinXiaoBoss leads to slot 3. Whether the slot becomes
   * pending depends on its ticks.
   */
  protected onReborn(kind: FieldKind, bossId: number): void {
    if (windows()?.isLoctionOpen(LocationIds.Boss.BossTipsView)) return;
    const series = ServiceCenter.cfgService.bossContainer.getBossInfoById(kind, bossId)?.type;
    const slot = REMINDER_SLOTS.find(({ id }) => id === slotOf(kind, series));
    if (slot) this.#rebuildReminder(slot);
    BossUtil.showBossTipsView();
  }

  #rebuildReminder({ id, kind, series }: ReminderSlot): void {
    this.#reminders.pending[BossUtil.getNowBossTipsMapMaxDefine(kind, series) ? 'add' : 'delete'](id);
  }

  /**
   * Ticks the highest open boss of a slot unless that is already settled. With 12 ticked and 15
   * now on top, 15 is ticked, remembered as the game's own choice and made pending. With 15 both
   * ticked and on top, nothing happens. With no tick, a top of 15 is skipped if 15 was also the
   * last one the game ticked, but ticked if that was 12.
   */
  #tickHighest({ id, kind, series }: ReminderSlot): void {
    const { cfgService, functionOpenService, timesService } = ServiceCenter;
    const { timesId, funId } = gateOf(cfgService, kind, series);
    // A slot without a function, with a closed one, or without attempt and ticket is left
    // untouched.
    if (!funId || !functionOpenService.isOpen(funId) || !timesService.isHasNumAndProp(timesId)) return;
    const ticked = BossUtil.getNowBossTipsMapMaxDefine(kind, series)?.cfgData.id;
    const top = BossUtil.getBossBattleMax(kind, series)?.cfgData.id;
    const bossId = top ?? ticked;
    // Without any tick, the boss that was ticked last has been unticked by the player.
    if (!bossId || top === (ticked ?? BossUtil.getBossMaxLevelData(id))) return;
    BossUtil.setBossLocalStorageDefine(kind, bossId, 1);
    BossUtil.setBossMaxLevelData(id, bossId);
    this.#reminders.pending.add(id);
    this.setBossCheckStateMap(kind, series);
  }

  // ---- red dots

  checkBossReviveTipsRedState(kind: BossType, series?: number): boolean {
    return this.#reminders.unseen.has(slotOf(kind, series));
  }

  checkVipBossRed(): boolean {
    // Looks only at the two VIP levels that the window shows, not at all VIP bosses.
    return BossUtil.getVipBossList().some(row => this.checkVipBossRedById(row.cfgData.id));
  }

  checkVipBossRedById(id: number): boolean {
    const { cfgService, playerService, timesService } = ServiceCenter;
    const row = cfgService.bossContainer.getVipBossInfoById(id)?.cfgData;
    // The strict comparison also rules out a boss of which no record has arrived: its isDead is
    // undefined, not false.
    if (!row || this.getVipBossInfoById(id)?.isDead !== false) return false;
    return playerService.userInfo.vip >= row.vip && timesService.getSubNumById(row.num) > 0;
  }

  checkWorldBossRed(): boolean {
    return this.#hasBossToFight(BossType.WorldBoss);
  }

  checkMingyuBossRed(): boolean {
    return this.#hasBossToFight(BossType.MingYuBoss);
  }

  checkShenyuBossRed(): boolean {
    const series = ServiceCenter.cfgService.bossContainer.getShenyuBossSeriesArr();
    return series.some(row => this.checkShenyuBossRedByType(row.cfgData.id));
  }

  /**
   * An unseen tick lights the dot even when no boss of the series can be fought, provided that its
   * function is not closed.
   */
  checkShenyuBossRedByType(series: number): boolean {
    const { cfgService, functionOpenService } = ServiceCenter;
    const { funId } = gateOf(cfgService, BossType.ShenYuBoss, series);
    if (funId && !functionOpenService.isOpen(funId)) return false;
    const rows = cfgService.bossContainer.getShenyuBossArrById(series) ?? [];
    return (
      rows.some(row => this.checkBossRedById(BossType.ShenYuBoss, row.cfgData.id)) ||
      this.checkBossReviveTipsRedState(BossType.ShenYuBoss, series)
    );
  }

  /** Whether the boss is open and alive, and the player has an attempt or a ticket. */
  checkBossRedById(kind: FieldKind, id: number): boolean {
    const { cfgService, timesService } = ServiceCenter;
    const row = cfgService.bossContainer.getBossInfoById(kind, id);
    if (!row || !this.getBossInfo(kind).getBossInfoById(id)?.isAlive || !BossUtil.isOpenBoss(row.restrict))
      return false;
    // For a shenyu boss the row's type is the series, which selects the counter and the function.
    const { timesId, funId } = gateOf(cfgService, kind, row.type);
    // World and mingyu bosses accept an attempt or a ticket. Shenyu bosses need attempts left on
    // the counter, and here only the existence of their function is tested; whether it is open is
    // checked in checkShenyuBossRedByType.
    if (kind !== BossType.ShenYuBoss) return timesService.isHasNumAndProp(timesId);
    return funId !== undefined && BossUtil.getShenyuBossSubNum(timesId) > 0;
  }

  #hasBossToFight(kind: FieldKind): boolean {
    return bossRowsOf(ServiceCenter.cfgService, kind).some(row =>
      this.checkBossRedById(kind, row.cfgData.id),
    );
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    bossService: BossService;
  }
}
registerService('bossService', BossService, { place: 34 });
