/*
 * Runs the screen of one field boss: it shows health, ranks, shield and revival, and starts fights
 * against the boss or other players. The state stays in bossService, and the getters read it
 * afresh at each use. Events about this boss lead to proceed, or to the handling of its death,
 * which leaves the field and shows either the spoils or a short tip.
 */
import type { FieldBossDefine } from '@/config/rows/boss';
import { BossType, DropMark, type FieldKind } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { BossServiceEvents, type WhichBoss } from '@/core/events/contest/BossServiceEvents';
import type { EventName } from '@/core/GameEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { alarm } from '@/core/util/alarm';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Image, Label, Node, node, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { LocationUtil } from '@/game/view/LocationUtil';
import { confirmAndPay } from '@/game/view/shortage';
import type { msgBattle, msgWorldboss } from '@/generated/messages';
import { dropsOf } from '@/services/boss/BossUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EventMapBase, FIRST_LOOK_MS } from '../battle/EventMapBase';
import type { Death } from '../battle/Revival';
import { showFight } from '../battle/showFight';
import { FieldRanksScript } from '../kit/FieldRanksScript';
import { InspireButtonScript } from './InspireButtonScript';

export interface BossFieldArgs {
  bossType: FieldKind;
  bossId: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.BossMapUIView]: BossFieldArgs;
  }
}

const { Boss, Common } = LocationIds;
const REWARD_SECONDS = 5;
/** How long a boss may lie dead before the screen stops waiting for the notice with the spoils. */
const NOTICE_WAIT_MS = 2000;

/** The field of a world, mingyu or shenyu boss. */
export class BossMapUIScript extends EventMapBase<BossFieldArgs> {
  bossIcon = node(Image);
  bossNameLabel = node(Label);
  bossHpImage = node(CustomProgressBar);
  bossHpLabel = node(Label);
  bossSkillBox = node(Node);
  bossSkillImage = node(CustomProgressBar);
  ranks = node(FieldRanksScript);
  inspireImage = node(InspireButtonScript);
  rewardImage = node(Node);
  reviveImage = node(Node);

  #row!: FieldBossDefine;
  /**
   * Set in refresh to the moment the shield ends, or to 0 without one. When it goes off, proceed
   * runs without waiting for an event from the service.
   */
  readonly #shieldFallsAt = alarm(this, this.proceed.bind(this));

  protected override prepare({ bossType, bossId }: BossFieldArgs): boolean {
    if (!this.mayOpen()) return false;
    const row = ServiceCenter.cfgService.bossContainer.getBossInfoById(bossType, bossId);
    // A boss without a record counts as dead, as does one without a config row, and the player
    // reads the same tip.
    if (!row || !this.#group.getBossInfoById(bossId)?.isAlive) {
      Tips.shared.showTips(LANG('boss.bosslilldes'));
      return false;
    }
    // Must be set before the screen is enabled, because the methods below read the row without a
    // check.
    this.#row = row;
    this.openMap(row.map);
    return true;
  }

  override onEnable(): void {
    const { bossService, mapService } = ServiceCenter;
    const { bossType, bossId } = this.args;
    // The service reports on other bosses too, so an event counts only if both kind and id match
    // the arguments.
    const hear = (event: EventName<WhichBoss>, handle: () => void) =>
      this.listen(
        bossService,
        event,
        ({ data }) => data.bossType === bossType && data.bossId === bossId && handle(),
      );
    hear(BossServiceEvents.BossChange, () => this.proceed());
    hear(BossServiceEvents.BossPlayerChange, () => this.proceed());
    hear(BossServiceEvents.BossDead, () => this.#onDeath(this.#group.bossDeadInfo!));
    // A click on the boss does nothing while it is dead or shielded. A fight against another
    // player, below, is not bound to that.
    this.listen(bossService, BossServiceEvents.BossSceneClickEvent, () => {
      if (this.mayHunt()) this.#fight(() => bossService.enterBossBattle(bossType, bossId));
    });
    this.listen(mapService, MapEventNames.SceneClickPlayer, ({ data }) =>
      this.#fight(() => bossService.enterPk(bossType, data.uid)),
    );
    this.onClick(this.rewardImage, () =>
      this.showHere(Common.CommonAwardPreview, {
        titleStr: LANG('boss.killRewardDec'),
        materials: this.#row.allReward,
      }),
    );
    this.onClick(this.reviveImage, this.#offerPaidRevival);

    this.bossIcon.skin = this.#row.iconPath;
    this.bossNameLabel.text = `${this.#row.plainName}【${this.#row.level}${LANG('common.level')}】`;
    // Shield and revival change with the clock alone, so they are redrawn every second and not
    // just on events.
    timers.every(this, DateUtil.TimeSecond, this.#drawTimes);
    this.rest(FIRST_LOOK_MS);
    super.onEnable();
  }

  protected override guideNodes() {
    return { 0: this.backImage };
  }

  protected refresh(): void {
    const { hp, hpmax, leaderBoards, isAlive } = this.#boss;
    // Everything is measured against the boss's full health: with hpmax 2000, a part of 500 gives
    // 25%, and one of 5 rounds to 0%. The ranks use the same function, so their figures compare
    // with the player's own.
    const percent = (part: number) => `${Math.round((100 * part) / hpmax)}%`;
    this.bossHpImage.value = hp / hpmax;
    this.bossHpLabel.text = percent(hp);
    // With the boss's death the records begin anew, but the player still reads how he has done.
    if (!this.isLeaving)
      this.ranks.show(leaderBoards, percent, [
        percent(this.#own.hurt),
        this.#own.rank || LANG('common.wzwsb'),
      ]);
    this.inspireImage.show(this.args);
    this.#drawTimes();
    this.#shieldFallsAt(this.#boss.immuneTime ?? 0);
    // The death can be known before the notice with the awards has come. The empty object names no
    // killer, so after the wait the player gets the tip and no reward window.
    if (!isAlive) timers.once(this, NOTICE_WAIT_MS, this.#onDeath, {});
  }

  protected override mayHunt(): boolean {
    // The seconds are rounded up, so even the last fraction of a second of the shield still holds
    // the hunt back.
    return this.#boss.isAlive && this.#shieldSeconds === 0;
  }

  protected override death(): Death | undefined {
    const { bossType, bossId } = this.args;
    const { reliveTime, killerName } = this.#own;
    if (!reliveTime) return undefined;
    // Where no killer's name is recorded the boss's own stands in. The price is the same one that
    // the revive button asks for.
    return {
      name: killerName ?? this.#row.plainName,
      reviveTime: reliveTime,
      costMaterial: this.#row.cost,
      bossType,
      revive: () => ServiceCenter.bossService.bossRelive(bossType, bossId),
    };
  }

  protected goBack(): Promise<unknown> {
    const { bossType } = this.args;
    // The shenyu list is opened by the type in the row, while the other kinds return to their own
    // tab in the boss window.
    return bossType === BossType.ShenYuBoss
      ? this.returnTo(Boss.BossShenyuMainView, { id: this.#row.type })
      : this.returnTo(Boss.BossMainView, { tab: bossType });
  }

  get #group() {
    return ServiceCenter.bossService.getBossInfo(this.args.bossType);
  }

  get #boss() {
    // Asserted to exist because prepare has already turned away a boss without a record.
    return this.#group.getBossInfoById(this.args.bossId)!;
  }

  get #own() {
    return this.#group.getBossPlayerInfoById(this.args.bossId)!;
  }

  /** Rounded up, since the server refuses a fight until the very end. */
  get #shieldSeconds(): number {
    // With 2.3 seconds left this is 3. A moment already past would give a negative number, which
    // the lower bound turns into 0.
    return Math.max(
      0,
      Math.ceil(((this.#boss.immuneTime ?? 0) - ServerTimeUtil.now()) / DateUtil.TimeSecond),
    );
  }

  #drawTimes(): void {
    this.bossSkillBox.visible = this.#shieldSeconds > 0;
    // The share of the shield still to run: 15 seconds left of an immunetime of 60 put the bar at
    // a quarter.
    this.bossSkillImage.value = this.#shieldSeconds / this.#row.immunetime;
    this.reviveImage.visible = this.isDead;
  }

  #fight(ask: () => Promise<{ battle: msgBattle.Battle } | undefined>): void {
    // No awards are passed, so a win brings no popup, while showsDefeat still brings the one for a
    // loss.
    void this.challenge(ask, ({ battle }) => showFight(this, { battle, showsDefeat: true }));
  }

  #offerPaidRevival(): void {
    const { cost } = this.#row;
    // Whether the player is dead is asked when he agrees, not when the question opens, since he
    // may have come back to life in between. Then no request is sent.
    const revive = this.whileEnabled(() => this.isDead && this.revive());
    confirmAndPay(LANG('boss.reviveDec', cost.n), cost, revive);
  }

  #onDeath(death: Partial<msgWorldboss.SCWorldbossDead>): void {
    // Reached with the full notice from the event, or with an empty one once the wait in refresh
    // has run out.
    this.leave(() => this.#showSpoils(death));
  }

  /** A world boss pays all who took part, the others only their killer. */
  async #showSpoils({
    killerUid,
    awards = [],
    killAwards = [],
  }: Partial<msgWorldboss.SCWorldbossDead>): Promise<void> {
    const { bossType, bossId } = this.args;
    const isWorldBoss = bossType === BossType.WorldBoss;
    const isKiller = killerUid === ServiceCenter.playerService.userInfo.uid;
    // Kill awards count only for the killer and stand first. On a world boss they carry the Kill
    // mark, which sets them apart from the awards for taking part.
    const dataList = [
      ...dropsOf(isKiller ? killAwards : [], isWorldBoss ? DropMark.Kill : DropMark.None),
      ...dropsOf(awards, DropMark.None),
    ];
    // Stands before the early return, so the player's ranks for this boss are cleared whether or
    // not he gets anything. The awards come from the notice and are not touched by it.
    this.#group.clearBossPlayerRankInfoById(bossId);
    // Three cases end in the tip: no known killer, a boss other than a world boss that somebody
    // else killed, and an empty list.
    if (!killerUid || !(isWorldBoss || isKiller) || dataList.length === 0) {
      Tips.shared.showTips(LANG('boss.bossKillDec'));
      return;
    }
    await LocationUtil.shared.visit(Boss.BossRewardView, {
      label: `${LANG('Common.Reward')}({p0}s)`,
      skillUid: killerUid,
      second: REWARD_SECONDS,
      bossType,
      dataList: dataList.map(drop => ({ ...drop, isShowName: true })),
    });
  }
}
