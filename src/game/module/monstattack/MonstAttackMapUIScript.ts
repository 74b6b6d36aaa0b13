/*
 * Runs the screen of the siege map, from entering it to showing the result. prepare asks the
 * service for the state and enters before it opens the map, and onEnable then ties the service's
 * events, the tick boxes and the buttons to this screen. What is drawn comes from the service's
 * state: refresh redraws all of it, while a timer redraws only the times and the offer to revive.
 * The screen is left when the result arrives, or a little after the end if none does.
 */
import { MONSTER_ATTACK_MAP, monsterAttackFury } from '@/core/const/contest/monsterattack';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer, tinted } from '@/core/const/palette';
import { RankType } from '@/core/const/social/social';
import type { NpcClick } from '@/core/events/adventure/MapEventNames';
import { CustomListEvents } from '@/core/events/CustomListEvents';
import {
  MonsterAttackEventNames,
  type MonsterAttackResult,
} from '@/core/events/contest/MonsterAttackEventNames';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { alarm } from '@/core/util/alarm';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Digits, Label, Node, node, RichText, taps, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay } from '@/game/view/shortage';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EventMapBase } from '../battle/EventMapBase';
import type { Death } from '../battle/Revival';
import { showFight } from '../battle/showFight';
import { askPlayer } from '../kit/askPlayer';
import { minutesAndSeconds } from '../kit/CountdownScript';

const { Battle, Common, MainCity, MonsterAttack, Tower } = LocationIds;
/**
 * Four redraws a second keep a shown second from lagging by much more than a quarter of one.
 */
const TICK_MS = 250;
const BANNER_MS = 2000;
const LAST_SECONDS = 60;
const RESULT_SECONDS = 20;
/** How long after the end the screen waits for the result. */
const RESULT_WAIT_MS = 2500;

/**
 * Read anew at each use, so a state object that the service replaces is never held on to.
 */
const state = () => ServiceCenter.monsterAttackService.state;

/** The field of the monster siege. */
export class MonstAttackMapUIScript extends EventMapBase {
  boxCneterTopLabels = node(Node);
  labLastTime = node(Label);
  fontClipLastTime = node(Digits);
  labMonsterRound = node(Label);
  labHurt = node(Label);
  labGrow = node(Label);
  htmlDiv = node(RichText);
  /**
   * Its length also decides how many ranks are asked for.
   */
  arrayLabRank: Label[] = [];
  btnRank = node(Node);
  boxCenterRound = node(Node);
  fontClipRoundEffect = node(Digits);
  boxRelive = node(Node);
  btnRelive = node(Node);
  labReliveTime = node(Label);

  /**
   * No separate view for reviving: this screen offers it in boxRelive.
   */
  override readonly reviveViewId = undefined;
  protected override readonly areTicksTied = false;

  readonly #endsAt = alarm(this, this.proceed.bind(this));

  protected override async prepare(): Promise<boolean> {
    const { monsterAttackService } = ServiceCenter;
    // Entering is tried only after a successful query.
    const hasEntered = (await monsterAttackService.query()) && (await monsterAttackService.gongChengEnter());
    // The screen may have been destroyed during the two waits, and a refused entry must leave the
    // battle view in place.
    if (!hasEntered || this.destroyed) return false;
    LocationUtil.shared.removeLocationView(Battle.CoreBattleUI);
    this.openMap(MONSTER_ATTACK_MAP);
    return true;
  }

  override onEnable(): void {
    const { monsterAttackService: service } = ServiceCenter;
    this.listen(service, MonsterAttackEventNames.GongChangeNpcClick, ({ data }) => this.#fight(data));
    this.listen(service, MonsterAttackEventNames.NotifyGongChengEnd, this.proceed);
    this.listen(service, MonsterAttackEventNames.NotifyGongChengNest, this.#announceWave);
    this.listen(service, MonsterAttackEventNames.NotifyGongChengStat, ({ data }) =>
      this.leave(() => this.#showResult(data)),
    );
    // The choices live in the service's state and not in this screen, so a screen opened later
    // starts with the same ticks.
    for (const [tick, choice] of [
      [this.checkAutoFight!, 'isAutoFight'],
      [this.checkAutoRevive!, 'isAutoRelive'],
    ] as const) {
      tick.selected = state()[choice];
      this.listen(tick.node, CustomListEvents.CustomSelectChange, () => {
        state()[choice] = tick.selected;
      });
    }
    this.onClick(this.btnRank, () =>
      this.showHere(Tower.TongTianTowerRankView, { rankId: RankType.Gongcheng }),
    );
    // isDead is asked again inside the callback, because the player may no longer be dead by the
    // time it runs.
    this.onClick(this.btnRelive, () =>
      checkAndPay(
        GameConst.gongcheng_revive_cost,
        this.whileEnabled(() => this.isDead && this.revive()),
      ),
    );
    timers.every(this, TICK_MS, this.#drawTimes);
    // Comes last, so that the ticks are restored and the listeners attached before the base class
    // begins its own work.
    super.onEnable();
  }

  protected refresh(): void {
    const { cfgService } = ServiceCenter;
    const { hurt, serverLevel, round } = state();
    const rows = cfgService.copyContainer.gongchengLevelMap.values();
    // Takes the last row whose id doesn't exceed the server level, which needs rows in ascending
    // order. With ids 30, 50 and 70, level 60 takes row 50, and level 10 matches none and falls
    // back to the first row.
    const { buff } = (rows.findLast(row => row.cfgData.id <= serverLevel) ?? rows[0]).cfgData;
    const top = buff.at(-1)!;
    this.labHurt.text = hurt;
    this.labGrow.text = `${LANG('att')}+${monsterAttackFury(buff, hurt)}%`;
    // Damage equal to the last threshold already counts as reached, and the text then names no
    // further goal.
    this.htmlDiv.text =
      hurt >= top ? tinted(LANG('gongcheng.shanghai2'), onLacquer.good) : LANG('gongcheng.shanghai1', top);
    this.labMonsterRound.text = LANG('gongcheng.round', round);
    this.#drawTimes();
    // Set on every refresh, as the end time may have changed with the state.
    this.#endsAt(state().endTime);
    if (!this.isEngaged) void this.#drawRanks();
  }

  /**
   * True while the end still lies ahead on the server's clock.
   */
  protected override mayHunt(): boolean {
    return ServerTimeUtil.after(state().endTime);
  }

  /**
   * An empty reliveTime means alive. Otherwise the price is the same constant that the revive
   * button charges.
   */
  protected override death(): Death | undefined {
    const { reliveTime } = state();
    if (!reliveTime) return undefined;
    return {
      name: '',
      reviveTime: reliveTime,
      costMaterial: GameConst.gongcheng_revive_cost,
      revive: () => ServiceCenter.monsterAttackService.relive(),
    };
  }

  protected goBack(): Promise<unknown> {
    return LocationUtil.shared.switchMapUI(MainCity.MainCityMapView);
  }

  #drawTimes(): void {
    // Label and large digits take turns: at 61 seconds the label shows, from 60 down the digits
    // do. The cap keeps the hidden digits at 60 until then.
    const seconds = ServerTimeUtil.secondsUntil(state().endTime);
    this.boxCneterTopLabels.visible = seconds > LAST_SECONDS;
    this.labLastTime.text = minutesAndSeconds(seconds);
    this.fontClipLastTime.visible = seconds <= LAST_SECONDS;
    this.fontClipLastTime.value = Math.min(seconds, LAST_SECONDS);
    // A death during a fight is not offered for revival until the fight is over.
    this.#offerRevival(this.isDead && !this.isEngaged);
    this.labReliveTime.text = ServerTimeUtil.secondsUntil(state().reliveTime) + LANG('time.miao');
    // The way out when no result has come within the wait. It leaves without a result view.
    if (ServerTimeUtil.before(state().endTime + RESULT_WAIT_MS)) this.leave();
  }

  /** It comes where a defeat has just been tapped away. */
  #offerRevival(isOffered: boolean): void {
    // Must run before visible is set, since only the step from hidden to shown counts. The timer
    // calls this several times a second, and a box that is already open must not count as new each
    // time.
    if (isOffered && !this.boxRelive.visible) taps.came(this.boxRelive);
    this.boxRelive.visible = isOffered;
  }

  async #drawRanks(): Promise<void> {
    const { rankService } = ServiceCenter;
    const list = await this.whileEnabled(
      rankService.queryRank(RankType.Gongcheng, 1, this.arrayLabRank.length),
    );
    // Nothing to write to once the screen has been disabled during the query.
    if (!list) return;
    this.arrayLabRank.forEach((line, index) => {
      const write = ({ nick }: { nick: string }) => {
        line.text = `${index + 1}.${nick}`;
      };
      // Places nobody holds get a placeholder name at once. With two ranks and three labels, the
      // third reads "3." and that text.
      if (!list.ranks[index]) write({ nick: LANG('common.wzxwyd') });
      askPlayer(line, list.ranks[index]?.uid, { nick: true }, write);
    });
  }

  #announceWave(): void {
    this.fontClipRoundEffect.value = state().round;
    this.boxCenterRound.visible = true;
    TweenUtil.viewPop(this.boxCenterRound);
    timers.once(this, BANNER_MS, this.#hideBanner);
    // Brings the round label in line with the banner.
    this.refresh();
  }

  #hideBanner(): void {
    this.boxCenterRound.visible = false;
  }

  #fight({ heroId, uid }: NpcClick): void {
    const { cfgService, monsterAttackService } = ServiceCenter;
    // A hero without a row gives an empty name in the defeat text.
    const name = cfgService.materialContainer.getHeroDefine(heroId)?.cfgData.name ?? '';
    void this.challenge(
      () => monsterAttackService.battle(Number(uid)),
      async ({ battle, awards }) => {
        // Handed over as a function, so the defeat view opens only if showFight calls for it.
        // Without awards the money is 0.
        const showLoss = () =>
          LocationUtil.shared.visit(MonsterAttack.MonsterAttackBattleFailView, {
            des: LANG('gongcheng.failDes', name, state().battleHurt),
            money: awards[0]?.n ?? 0,
          });
        if (await showFight(this, { battle, awards, showLoss })) Tips.shared.showLoot(awards);
        // The end may have passed during the fight, and then there is nothing left to fight
        // automatically.
        if (!this.mayHunt()) this.checkAutoFight!.selected = false;
      },
    );
  }

  /**
   * The damage comes from the state, the rank and awards from the notice that ended the siege.
   */
  #showResult({ rank, awards }: MonsterAttackResult): Promise<unknown> {
    return LocationUtil.shared.visit(Common.CommonActivityResultView, {
      des: LANG('gongcheng.activityEnd', state().hurt, rank),
      awards,
      time: RESULT_SECONDS,
    });
  }
}
