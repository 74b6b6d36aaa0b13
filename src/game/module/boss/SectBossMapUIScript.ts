/*
 * Runs the field of one sect boss, from opening the map to the way out. The figures live in the
 * records of the sect boss service; its events call proceed, and refresh, mayHunt and death give
 * the base class what it needs from those records. The field is left when the boss dies, when the
 * activity ends or when the player confirms, and goBack then picks the view to land in. Loading
 * the module also adds the inspire rules that the button in this field looks up.
 */
import type { CropsBossDefine } from '@/config/rows/boss';
import { BossType } from '@/core/const/contest/boss';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { SectBossServiceEvents as Events } from '@/core/events/sect/SectBossServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { NumberUtil } from '@/core/util/NumberUtil';
import { Image, Label, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EventMapBase } from '../battle/EventMapBase';
import type { Death } from '../battle/Revival';
import { showFight } from '../battle/showFight';
import { CountdownScript, minutesAndSeconds } from '../kit/CountdownScript';
import { FieldRanksScript } from '../kit/FieldRanksScript';
import { InspireButtonScript } from './InspireButtonScript';
import { addInspiring } from './inspiring';

export interface SectBossFieldArgs {
  bossId: number;
  actId: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Boss.SectBossMapUIView]: SectBossFieldArgs;
  }
}

const { Boss, Common, MainCity, Market } = LocationIds;
const REWARD_SECONDS = 5;

/**
 * Asked for at each use, so no code here holds on to an old record.
 */
const records = () => ServiceCenter.sectBossService.getSectBossInfo();

// Runs once as the module loads, and so before the field can show its inspire button.
addInspiring(BossType.SectBoss, {
  cost: GameConst.crops_boss_inspire_cost,
  max: GameConst.crops_boss_inspire_max,
  share: GameConst.crops_boss_inspire_prop,
  // This and the entries below are functions, so texts and services are looked up on use; the
  // three constants above are read at load.
  des: () => LANG('boss.CropsBossInspireDec1'),
  count: bossId => records().getPlayerInfoByBossId(bossId)?.inspire ?? 0,
  buy: bossId => ServiceCenter.sectBossService.sectbossInspire(bossId),
  changes: () => [ServiceCenter.sectBossService, Events.SectbossPlayerChangeEvent],
});

/** The field of a sect boss. */
export class SectBossMapUIScript extends EventMapBase<SectBossFieldArgs> {
  bossIcon = node(Image);
  bossNameLabel = node(Label);
  bossHpImage = node(CustomProgressBar);
  bossHpLabel = node(Label);
  labelSubTime = node(CountdownScript);
  ranks = node(FieldRanksScript);
  inspireImage = node(InspireButtonScript);

  /**
   * Set in prepare before it returns true; everything from onEnable on relies on it.
   */
  #row!: CropsBossDefine;
  /**
   * Set by the link in the spoils popup and read in goBack, when that popup has gone.
   */
  #wantsAuction = false;

  protected override prepare({ bossId }: SectBossFieldArgs): boolean {
    if (!this.mayOpen()) return false;
    const row = ServiceCenter.cfgService.bossContainer.getSectBossDefine(bossId);
    // A boss without a row is turned away with the same tip as a dead one.
    if (!row || records().lifeOf(bossId) === 0) {
      Tips.shared.showTips(LANG('boss.bosslilldes'));
      return false;
    }
    this.#row = row;
    // The map is opened only after all the checks, so a refusal leaves no map behind.
    this.openMap(row.cfgData.map);
    return true;
  }

  override onEnable(): void {
    const { activityService, sectBossService } = ServiceCenter;
    for (const event of [
      Events.SectBossChangeEvent,
      Events.SectbossPlayerChangeEvent,
      Events.SectbossSectChangeEvent,
    ])
      this.listen(sectBossService, event, this.proceed);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, this.proceed);
    this.listen(sectBossService, Events.SectNpcClickEvent, this.#fight);
    this.listen(sectBossService, Events.SectbossDeadEvent, () => {
      // The handler takes the boss from the service's death record, so the death of another sect
      // boss does not end this field.
      if (sectBossService.getSectbossDeadInfo()?.bossId === this.args.bossId)
        this.leave(() => this.#showSpoils());
    });
    this.bossIcon.skin = this.#row.iconPath;
    this.bossNameLabel.text = this.#row.name;
    this.checkAutoFight!.selected = true;
    this.leaveWithSect();
    // Comes last, so that the row, the listeners and the ticked box are ready for whatever the
    // base starts.
    super.onEnable();
  }

  protected refresh(): void {
    const { bossId, actId } = this.args;
    const life = records().lifeOf(bossId);
    // Until the sect has a record for this boss, all three figures are 0.
    const { rank = 0, hurt = 0, joinNum = 0 } = records().getSectInfoByBossId(bossId) ?? {};
    const endTime = ServiceCenter.activityService.getActivityDataByActId(actId)?.endTime ?? 0;
    this.bossHpImage.value = life;
    this.bossHpLabel.text = `${Math.ceil(100 * life)}%`;
    this.labelSubTime.until(endTime, { format: minutesAndSeconds });
    // Rank 0 means unranked and gives way to the common.wu text, whereas 0 damage and 0 joined are
    // shown as numbers.
    this.ranks.show(
      records().getBossInfoByBossId(bossId)?.leaderBoard ?? [],
      hurt => NumberUtil.num2Str(hurt),
      [rank || LANG('common.wu'), NumberUtil.num2Str(hurt), joinNum],
    );
    this.inspireImage.show({ bossType: BossType.SectBoss, bossId });
    // The end of the activity is noticed here, after the drawing, since a refresh of the activity
    // also leads to proceed.
    if (!ServiceCenter.activityService.activityIsOpenByActId(actId))
      this.leave(() => Tips.shared.showTips(LANG('activity.actenddes1')));
  }

  protected override mayHunt(): boolean {
    return records().lifeOf(this.args.bossId) > 0;
  }

  protected override death(): Death | undefined {
    const { bossId } = this.args;
    const reviveTime = records().getPlayerInfoByBossId(bossId)?.reliveTime;
    // Both a missing record and a time of 0 mean that the player is not dead.
    if (!reviveTime) return undefined;
    return {
      name: this.#row.name,
      reviveTime,
      costMaterial: this.#row.cfgData.cost,
      revive: () => ServiceCenter.sectBossService.sectbossRelive(bossId),
    };
  }

  override onUnpaid(): void {
    this.checkAutoFight!.selected = false;
  }

  override async quit(): Promise<void> {
    // During a fight the request is dropped without a question.
    if (this.isEngaged) return;
    // A fight that has begun while he was asked is seen through.
    if (await this.whileEnabled(AlertUtil.show(LANG('boss.sectbossoutdes')))) this.leave();
  }

  protected goBack(): Promise<unknown> {
    const locations = LocationUtil.shared;
    // The view is opened in the callback, once the city map is in place, so that the switch does
    // not take it away.
    return locations.switchMapUI(MainCity.MainCityMapView, undefined, () => {
      if (this.#wantsAuction) locations.showLocationView(Market.MarketMainView, { tab: 1 });
      else void this.comeBackTo(Boss.BossMainView, { tab: BossType.SectBoss });
    });
  }

  #fight(): void {
    // The boss may already be dead when its figure is tapped.
    if (!this.mayHunt()) return;
    // Once it is over here, a lost fight needs no advice.
    const showLoss = async () => this.isLeaving || LocationUtil.shared.visit(Common.CommonBattleFailView);
    // The first function sends the battle request; the second plays the battle out of its reply.
    void this.challenge(
      () => ServiceCenter.sectBossService.sectbossBattle(this.args.bossId),
      ({ battle }) => showFight(this, { battle, showLoss }),
    );
  }

  #showSpoils(): Promise<unknown> {
    // Called only after the death record has been matched with this boss, so it is present.
    const hasEarned = ServiceCenter.sectBossService.getSectbossDeadInfo()!.awards.length > 0;
    // The {p0} is left in the label for the countdown, so the button starts at 5s and runs down.
    return LocationUtil.shared.visit(Boss.SectBossRewardView, {
      label: `${LANG(hasEarned ? 'Common.Reward' : 'common.queding')}({p0}s)`,
      second: REWARD_SECONDS,
      // The popup closes right after this call and the field is still being left, so the wish is
      // only noted here.
      onLink: () => {
        this.#wantsAuction = true;
      },
    });
  }
}
