/*
 * Shows the map of one floor and keeps it in step with the player's record. prepare enters the
 * floor before its map is opened; later, refresh redraws the labels and starts #switchFloor when
 * the record names another floor. #floor is the floor on show, and #isSwitching holds back hunting
 * and a second switch until #endSwitch. Fights pass through #fight, which refuses while record and
 * map disagree. The view leaves when a result arrives or the player has no floor left, and goBack
 * returns to the main city.
 */
import { DNTG_RULE, PEACEFUL_FLOOR, spiritStacks } from '@/core/const/contest/dntg';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { RankType } from '@/core/const/social/social';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { DNTGServiceEvents } from '@/core/events/contest/DNTGServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import type { msgBattle, msgRank } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EventMapBase } from '../battle/EventMapBase';
import type { Death } from '../battle/Revival';
import { showFight } from '../battle/showFight';
import { askPlayer } from '../kit/askPlayer';
import { CountdownScript, minutesAndSeconds } from '../kit/CountdownScript';
import { floorRow, numeralOf, ownFloor } from './floors';
import { pickRival } from './pickRival';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.DaNaoTianGong.DNTGMapUIView]: { actId: number };
  }
}

const { Battle, DaNaoTianGong: DNTG, MainCity } = LocationIds;
const RISE_SECONDS = 5;
const RETRY_MS = 2000;

/** The floors of the havoc in heaven. It follows the player's record from floor to floor. */
export class DNTGMapUIScript extends EventMapBase<{ actId: number }> {
  labelNumDay = node(Label);
  imageBar = node(CustomProgressBar);
  labelRankInfos: Label[] = [];
  labelScores: Label[] = [];
  labelUserScore = node(Label);
  labelSubTime = node(CountdownScript);
  labelMonsterTips = node(Label);
  imageSkillIcon = node(Node);
  labelSkillLevel = node(Label);
  imageSkillDes = node(Node);
  labelSkillDes = node(Label);
  imageReward = node(Node);
  labelRule = node(Node);

  override readonly reviveViewId = DNTG.DNTGReviveView;
  protected override readonly areTicksTied = false;

  /** The floor whose map is shown. */
  #floor = 0;
  #isSwitching = false;
  #hasResult = false;
  /** By uid, when those whom the player has fought are up again. */
  readonly #risesAt = new Map<string, number>();

  protected override async prepare(): Promise<boolean> {
    const { dntgService } = ServiceCenter;
    if (!(await dntgService.tiangongQuery())) return false;
    this.#floor = ownFloor();
    // Both requests take time, so the view may have been destroyed meanwhile; then no map may be
    // opened. A floor of 0 means that there is none to enter.
    if (this.#floor === 0 || !(await dntgService.tiangongEnter(this.#floor)) || this.destroyed) return false;
    LocationUtil.shared.removeLocationView(Battle.CoreBattleUI);
    this.openMap(floorRow(this.#floor).map!);
    return true;
  }

  override onEnable(): void {
    const { dntgService, mapService } = ServiceCenter;
    this.listen(dntgService, DNTGServiceEvents.ChangedTianGongInfoEvent, this.proceed);
    this.listen(dntgService, DNTGServiceEvents.TingongScoreChangeEvent, this.#drawRanks);
    this.listen(dntgService, DNTGServiceEvents.NoticyTiangongResultEvent, () => {
      // The flag is set before leaving, because goBack reads it to decide whether the result is
      // shown over the city.
      this.#hasResult = true;
      this.leave();
    });
    this.listen(dntgService, DNTGServiceEvents.DaNaoTianGongNpcClick, ({ data }) =>
      this.#fight(() => dntgService.tiangongBattle(Number(data.uid))),
    );
    this.listen(mapService, MapEventNames.SceneClickPlayer, ({ data }) => {
      if (this.#floor === PEACEFUL_FLOOR) Tips.shared.showTips(LANG('dntg.pktips'));
      else this.#fight(() => this.#attack(data.uid));
    });
    this.onFirstClick(this.imageSkillIcon, () => {
      this.imageSkillDes.visible = !this.imageSkillDes.visible;
    });
    this.onClick(this.imageReward, () => this.showHere(DNTG.DNTGRewardView));
    this.onClick(this.labelRule, () => CommonViewUtil.showRuleTipsView(DNTG_RULE));
    timers.every(this, DateUtil.TimeSecond, this.#drawGuardsWait);
    void this.#drawRanks();
    super.onEnable();
  }

  override onDisable(): void {
    super.onDisable();
    LocationUtil.shared.removeLocationView(DNTG.DNTGRiseRewardView);
  }

  protected refresh(): void {
    const info = ServiceCenter.dntgService.getTiangongInfo();
    if (!ownFloor()) this.leave();
    if (!info) return;
    const { promotion } = floorRow(info.tiangongId);
    const stacks = spiritStacks(info.beKilledNum);
    const activity = ServiceCenter.activityService.getActivityDataByActId(this.args.actId);
    this.labelNumDay.text = LANG('tiangong.daydes', numeralOf(info.tiangongId));
    this.imageBar.show(info.score, promotion, LANG('common.maxlevel'));
    this.labelUserScore.text = LANG('jzlx.mayscore', info.allScore);
    this.imageSkillIcon.visible = stacks > 0;
    this.labelSkillLevel.text = stacks + LANG('common.level');
    // Rounding removes the remainder of floating point: an att of 0.07 with one stack would
    // otherwise read 7.000000000000001.
    this.labelSkillDes.text = LANG(
      'tiangong.buff',
      Math.round(100 * GameConst.tiangong_pk_buff.att * stacks),
    );
    this.labelSubTime.until(activity?.endTime ?? 0, { format: minutesAndSeconds });
    this.#drawGuardsWait();
    // A fight in progress or a switch under way puts the change off. #floor keeps the old value,
    // so a later refresh finds the same difference and tries again.
    if (info.tiangongId !== this.#floor && !this.isEngaged && !this.#isSwitching)
      void this.#switchFloor(info.tiangongId);
  }

  protected override mayHunt(): boolean {
    return ownFloor() === this.#floor && !this.#isSwitching;
  }

  /** A guard is always preferred to a player. */
  protected override hunt(): void {
    const map = mainScreen()?.mapScene;
    if (this.freeNpcs.length > 0) {
      this.huntNearest(this.freeNpcs);
    } else if (map && this.#floor !== PEACEFUL_FLOOR) {
      // A player who hasn't been attacked from here has no entry and falls back to 0, a time long
      // past.
      const isUp = (uid: string) => ServerTimeUtil.before(this.#risesAt.get(uid) ?? 0);
      const others = map.getAllPlayers().filter(player => player !== map.getMainPlayer());
      const rival = pickRival(others.filter(player => isUp(player.getElementVo().uid)));
      // The rival is clicked as if by hand, so the hunt takes the same road as a tap on a player.
      // If nobody can be fought, it rests for a second.
      if (rival) map.simulateClickElement(rival);
      else this.rest(DateUtil.TimeSecond);
    }
  }

  protected override death(): Death | undefined {
    const { dntgService } = ServiceCenter;
    const info = dntgService.getTiangongInfo();
    if (!info?.reliveTime) return undefined;
    return {
      name: info.killerName,
      reviveTime: info.reliveTime,
      costMaterial: GameConst.tiangong_revive_cost,
      revive: () => dntgService.tiangongRelive(true),
    };
  }

  protected goBack(): Promise<unknown> {
    const locations = LocationUtil.shared;
    // The result is shown in the callback of the map switch, not before it.
    return locations.switchMapUI(MainCity.MainCityMapView, undefined, () => {
      if (this.#hasResult) locations.showLocationView(DNTG.DNTGResultView);
    });
  }

  async #switchFloor(floor: number): Promise<void> {
    const { dntgService } = ServiceCenter;
    this.#isSwitching = true;
    // After a refusal #isSwitching stays true for another 2000 ms. Without this wait each refresh
    // in between could send the request again.
    if (!(await this.whileEnabled(dntgService.tiangongEnter(floor)))) {
      timers.once(this, RETRY_MS, this.#endSwitch);
      return;
    }
    // A fight may have begun while the server was answering. The map is then left alone, and
    // #floor still differs from the record, so the switch is taken up later.
    if (!this.isEngaged) {
      // This must be worked out before #floor is overwritten. Going from 3 to 4 is a rise, but
      // after the assignment the comparison would be 4 > 4.
      const isRise = floor > this.#floor && dntgService.getTiangongInfo()?.isFirstEnter;
      this.#floor = floor;
      void this.openMap(floorRow(floor).map!);
      // The reward window is awaited with #isSwitching still true, so no hunt starts behind it.
      if (isRise)
        await this.whileEnabled(LocationUtil.shared.visit(DNTG.DNTGRiseRewardView, { second: RISE_SECONDS }));
    }
    this.#endSwitch();
  }

  #endSwitch(): void {
    this.#isSwitching = false;
    this.proceed();
  }

  async #fight(
    ask: () => Promise<{ battle: msgBattle.Battle; awards: readonly ItemRef[] } | undefined>,
  ): Promise<void> {
    // The record can already name the next floor while the old map is on show; the figures on it
    // are then no longer to be fought.
    if (ownFloor() !== this.#floor) return;
    await this.challenge(ask, async ({ battle, awards }) => {
      if (await showFight(this, { battle })) Tips.shared.showLoot(awards);
    });
  }

  /** Whoever is beaten lies dead for a while, which his figure doesn't tell. */
  #attack(uid: string) {
    // The time is noted before the request goes out, so the hunt passes over this player even
    // while the answer is pending.
    this.#risesAt.set(uid, ServerTimeUtil.now() + GameConst.tiangong_revive_cd * DateUtil.TimeSecond);
    return ServiceCenter.dntgService.tiangongFight(uid);
  }

  #drawGuardsWait(): void {
    // Without a record or a refresh time the difference is negative and the label is hidden.
    // Rounding up makes one and a half seconds read 2, and the label never shows 0 while visible.
    const left = (ServiceCenter.dntgService.getTiangongInfo()?.refreshTime ?? 0) - ServerTimeUtil.now();
    this.labelMonsterTips.visible = left > 0;
    this.labelMonsterTips.text = Math.ceil(left / DateUtil.TimeSecond) + LANG('dntg.timedec');
  }

  async #drawRanks(): Promise<void> {
    const { rankService } = ServiceCenter;
    const list = await this.whileEnabled(
      rankService.queryRank(RankType.Tiangong, 1, this.labelRankInfos.length),
    );
    if (!list) return;
    // Scores and colours are set at once, but a name is filled in only when askPlayer delivers it.
    // A place without an entry gets a fixed text and an empty score.
    this.labelRankInfos.forEach((line, place) => {
      const entry: msgRank.Rank | undefined = list.ranks[place];
      const score = this.labelScores[place];
      const isOwn = entry?.uid === ServiceCenter.playerService.userInfo.uid;
      line.color = isOwn ? onLacquer.good : onLacquer.text;
      score.color = isOwn ? onLacquer.good : onLacquer.accent;
      score.text = entry?.score ?? '';
      if (!entry) line.text = LANG('common.wzxwyd');
      askPlayer(line, entry?.uid, { nick: true }, ({ nick }) => {
        line.text = `${entry.rank}.${nick}`;
      });
    });
  }
}
