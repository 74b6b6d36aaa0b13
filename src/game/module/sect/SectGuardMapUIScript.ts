/*
 * Runs the guard event's map: it enters the event on the server, shows score, contribution, the
 * next box and the time left, and starts fights with monsters and players. What it shows comes
 * from the guard record behind #own, read anew at each use, so refresh can run at any moment.
 * Clicks on the scene arrive as service events and end in challenge, while auto-fight picks its
 * foes through hunt. When the end time has passed, refresh itself makes the player leave.
 */
import { atlasPicture } from '@/config/rows/paths';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { GUARD } from '@/core/const/sect/sect';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { SectGuardServiceEvents } from '@/core/events/sect/SectGuardServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewUtil } from '@/game/view/ViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EventMapBase } from '../battle/EventMapBase';
import type { Death } from '../battle/Revival';
import { showFight } from '../battle/showFight';
import { CountdownScript } from '../kit/CountdownScript';
import { SectChestScript } from './sub/SectChestScript';

export interface SectGuardArgs {
  /**
   * The run of the event that this visit belongs to; #endTime looks up its end by this id.
   */
  actId: number;
  /**
   * Where to go back to when the event ends; if left out or 0, the main copy map is used.
   */
  fromLocId?: number;
}

declare module '@/game/view/ViewArgs' {
  // Merges into the shared ViewArgs interface, so that code opening this view by its id is checked
  // for the right arguments.
  interface ViewArgs {
    [LocationIds.Sect.SectGuardMapUIView]: SectGuardArgs;
  }
}

const { Copy, Sect } = LocationIds;
/**
 * The ending notice shows while this many seconds or fewer are left: hidden at 181, visible at
 * 180.
 */
const WARNING_SECONDS = 180;

/** The field of the guard event. */
export class SectGuardMapUIScript extends EventMapBase<SectGuardArgs> {
  countdown = node(CountdownScript);
  labelScore = node(Label);
  labelDevote = node(Label);
  box = node(SectChestScript);
  imageRed = node(Node);
  imageClaimed = node(Node);
  boxEnding = node(Node);

  /**
   * A getter and not a stored field, so each read asks the service again and sees the current
   * record.
   */
  get #own() {
    return ServiceCenter.sectGuardService.getSectGuardInfo();
  }

  /** Once it has closed, the record tells of the next run. */
  get #endTime(): number {
    // A closed event gives 0, which any current time has passed, so the next refresh leaves the
    // map.
    const { activityService } = ServiceCenter;
    const { actId } = this.args;
    return activityService.activityIsOpenByActId(actId)
      ? activityService.getActivityDataByActId(actId)!.endTime
      : 0;
  }

  protected override async prepare(): Promise<boolean> {
    if (!this.mayOpen()) return false;
    // The view may be destroyed while the server answers, so that is checked before the map is
    // opened. A refused entry opens no map either.
    if (!(await ServiceCenter.sectGuardService.sectguardEnter()) || this.destroyed) return false;
    this.openMap(GUARD.map);
    return true;
  }

  override onEnable(): void {
    const { activityService, sectGuardService, mapService } = ServiceCenter;
    // The uid in the event's data is turned into a number because the battle call takes it as one.
    this.listen(sectGuardService, SectGuardServiceEvents.SectGuardSceneClickEvent, ({ data }) =>
      this.#fightMonster(Number(data.uid)),
    );
    this.listen(sectGuardService, SectGuardServiceEvents.SectGuardReliveNoticyEvent, this.proceed);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, this.proceed);
    this.listen(mapService, MapEventNames.SceneClickPlayer, ({ data }) => this.#fightPlayer(data));
    this.onClick(this.box.node, this.#tapBox);
    this.leaveWithSect();
    super.onEnable();
  }

  protected refresh(): void {
    const { score, devote, lastBox } = this.#own;
    const target = this.#own.getTargetSectGuardBoxDefine();
    // With no target box left, the last box stands in, so there is still a score to compare with.
    // Destructuring would fail if both were missing.
    const { id, score: need } = (target ?? lastBox).cfgData;
    const isReady = target !== undefined && score >= need;
    this.labelScore.text = score;
    this.labelDevote.text = devote;
    // With a target at 300 and a score of 120 the box reads "120/300" and isn't ready; at 300 it
    // is. Without a target both picture and text are blank, and imageClaimed shows instead.
    this.box.show(
      target ? atlasPicture(`zongmen/pic_boxoff_${id}`) : '',
      target ? `${score}/${need}` : '',
      isReady,
    );
    this.imageRed.visible = isReady;
    this.imageClaimed.visible = !target;
    // When the countdown runs out it calls refresh, which reads the end time again: if that has
    // moved later a new countdown starts, otherwise the check below leaves.
    this.countdown.until(this.#endTime, {
      format: seconds => this.#tick(seconds),
      done: () => this.refresh(),
    });
    if (ServerTimeUtil.now() >= this.#endTime) this.leave(() => this.#leaveAtTheEnd());
  }

  /** The finest monster, and of those the nearest. */
  protected override hunt(): void {
    // Auto-fight must stop before it picks a foe, as a full score bars any further fight.
    if (this.#stopsAtFullScore()) return;
    const foes = this.freeNpcs;
    // Qualities of 2, 4 and 4 give 4, and only the two fours go on to huntNearest. With no free
    // monsters the maximum is -Infinity and the filtered list is empty.
    const finest = Math.max(...foes.map(foe => foe.getElementVo().qual));
    this.huntNearest(foes.filter(foe => foe.getElementVo().qual === finest));
  }

  protected override death(): Death | undefined {
    const { reliveTime } = this.#own;
    // No revival time means that the player isn't dead, which the base class is told by undefined.
    if (!reliveTime) return undefined;
    return {
      name: '',
      reviveTime: reliveTime,
      costMaterial: GameConst.crops_guare_revive_cost,
      revive: () => ServiceCenter.sectGuardService.sectguardRelive(),
    };
  }

  protected goBack(): Promise<unknown> {
    return this.returnTo(Sect.SectMainView);
  }

  #leaveAtTheEnd(): Promise<unknown> {
    // Dialogs are closed first, so none opened over this map stays up after the switch. The tip is
    // given as a callback to the switch and not shown at once.
    ViewUtil.shared.removeAllDialog();
    return LocationUtil.shared.switchPreMapUI(this.args.fromLocId || Copy.MainCopyMapUI, () =>
      Tips.shared.showTips(LANG('activity.actenddes1')),
    );
  }

  #tick(secondsLeft: number): string {
    // The formatter runs with the countdown, so it also serves to switch the ending notice on at
    // the right moment.
    this.boxEnding.visible = secondsLeft <= WARNING_SECONDS;
    return DateUtil.formartSec(secondsLeft);
  }

  /**
   * Guards both kinds of fight and the hunt: true means the caller must stop. It also unticks
   * auto-fight, so that the hunt doesn't go on asking.
   */
  #stopsAtFullScore(): boolean {
    if (!this.#own.isScoreFull) return false;
    Tips.shared.showTips(LANG('sect.scoreismax'));
    this.checkAutoFight!.selected = false;
    return true;
  }

  #fightMonster(npcUid: number): void {
    if (this.#stopsAtFullScore()) return;
    // Contribution is noted before the battle, since the record changes with its result: 120
    // before and 150 after is a gain of 30.
    const { devote } = this.#own;
    void this.challenge(
      () => ServiceCenter.sectGuardService.sectguardBattle(npcUid),
      async ({ battle }) => {
        // Taken before the fight is shown, so that changes to the record during the showing aren't
        // counted as this battle's gain.
        const gain = this.#own.devote - devote;
        if (await showFight(this, { battle })) showGain(gain);
      },
    );
  }

  #fightPlayer({ uid, sectName }: { uid: string; sectName: string }): void {
    const { sectService, sectGuardService } = ServiceCenter;
    if (this.#stopsAtFullScore()) return;
    // Members of one's own sect can't be attacked; they are told apart by the sect's name, as the
    // click carries no sect id.
    if (sectName === sectService.getUserSectInfo().sect?.sectName)
      Tips.shared.showTips(LANG('sect.sectPkTips'));
    else
      void this.challenge(
        () => sectGuardService.sectguardPK(uid),
        ({ battle }) => showFight(this, { battle }),
      );
  }

  async #tapBox(): Promise<void> {
    const target = this.#own.getTargetSectGuardBoxDefine();
    // Measured against the same box as in refresh, the target or else the last one.
    const isShort = this.#own.score < (target ?? this.#own.lastBox).cfgData.score;
    if (isShort) Tips.shared.showTips(LANG('sect.sectguardscoretips'));
    // Too low a score shows a tip and the reward list; with every box claimed the list opens
    // without a tip. A reached target is claimed only if hasKillsFor agrees as well, and the panel
    // is drawn again only when the claim succeeds.
    if (isShort || !target) this.showHere(Sect.SectGuardRewardView);
    else if (!this.#own.hasKillsFor(target)) Tips.shared.showTips(LANG('sect.sectguardreceivetips'));
    else if (await this.whileEnabled(ServiceCenter.sectGuardService.sectguardCliam(target.cfgData.id)))
      this.refresh();
  }
}

function showGain(devote: number): void {
  // A fight that is shown to its end but brings no contribution gets a plain tip in place of a
  // loot line.
  if (devote > 0) Tips.shared.showLoot([{ t: MaterialType.Resource, id: ResourceId.SectDevote, n: devote }]);
  else Tips.shared.showTips(LANG('sect.sectguardtips'));
}
