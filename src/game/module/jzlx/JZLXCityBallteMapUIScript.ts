/*
 * Runs one battle for a city, from entering it to the reward window and back to the island it was
 * opened from. The base class draws the war's state, and this class adds the attacks, the revival,
 * the boss's film and the outcome. A boss's arrival sets a flag that holds the hunt back until the
 * film has been played. The end message leaves the map and picks the window by the winning sect.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { JZLXServiceEvents } from '@/core/events/sect/JZLXServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Node, node, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Death } from '../battle/Revival';
import { playOnce } from '../kit/playOnce';
import { AssaultMapBase } from './AssaultMapBase';

/**
 * The sid is not used in the battle itself; goBack needs it to reopen the same island.
 */
export interface CityBattleArgs {
  cityId: number;
  sid: string;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.JZLX.JZLXCityBallteMapUIView]: CityBattleArgs;
  }
}

type End = msgJuezhanlingxiao.SCJuezhanlingxiaoCityWarEnd;

const { JZLX } = LocationIds;
const REVIVALS = TimesId.JuezhanlingxiaoCityRelive;
/** Between the role's reaching a foe and the battle. */
const PAUSE_MS = 500;
const REWARD_SECONDS = 5;

/** The battle for a city of the own island. */
export class JZLXCityBallteMapUIScript extends AssaultMapBase<CityBattleArgs> {
  imageReward = node(Node);
  boxBossEffect = node(Node);

  /** A boss has come, and its film is still to be seen. */
  #isBossDue = false;

  /**
   * An unknown city is refused before the server is asked to enter. After the wait the view may
   * already be destroyed, and then no map is opened.
   */
  protected override async prepare(): Promise<boolean> {
    const city = this.#city;
    if (!city || !this.mayOpen()) return false;
    if (!(await ServiceCenter.jzlxService.juezhanlingxiaoCityEnter()) || this.destroyed) return false;
    this.openMap(city.map);
    return true;
  }

  override onEnable(): void {
    const { jzlxService, mapService } = ServiceCenter;
    this.listen(jzlxService, JZLXServiceEvents.JuezhanlingxiaoCityWarChange, this.proceed);
    this.listen(jzlxService, JZLXServiceEvents.JuezhanlingxiaoCityWarEnd, ({ data }) =>
      this.leave(() => this.#showOutcome(data)),
    );
    this.listen(mapService, MapEventNames.SceneCreateBoss, () => {
      this.#isBossDue = true;
      this.proceed();
    });
    this.onClick(this.imageReward, () =>
      this.showHere(JZLX.JZLXRankRewardView, { cityId: this.args.cityId }),
    );
    super.onEnable();
  }

  protected get war() {
    return ServiceCenter.jzlxService.getCityWar();
  }

  /**
   * The city is surely there, since prepare refuses to open without one; the other uses of it
   * after opening rest on the same check.
   */
  protected get waves(): number {
    return this.#city!.number;
  }

  protected askMembers() {
    return ServiceCenter.jzlxService.juezhanlingxiaoCityMineSectLeaderboard();
  }

  /**
   * A film that is due waits while the player is engaged or dead, and the next refresh tries
   * again. The flag is cleared before the film starts, so that a refresh during it does not start
   * it twice.
   */
  protected override refresh(): void {
    super.refresh();
    if (!this.#isBossDue || this.isEngaged || this.isDead) return;
    this.#isBossDue = false;
    playOnce(this.boxBossEffect, () => this.proceed());
  }

  /**
   * The flag covers the time before the film, the active box the time in which it runs.
   */
  protected override mayHunt(): boolean {
    return !this.#isBossDue && !this.boxBossEffect.active;
  }

  protected attack(npcUid: number): void {
    this.fight(async () => {
      const reply = await ServiceCenter.jzlxService.juezhanlingxiaoCityBattle(npcUid);
      // The reply is held for half a second, so the fight gets its result only after this pause.
      await new Promise<void>(next => timers.once(this, PAUSE_MS, next));
      return reply;
    });
  }

  protected override death(): Death | undefined {
    if (!this.war.isDead) return undefined;
    const { cfgService, jzlxService, timesService } = ServiceCenter;
    // With 2 revivals left, none is bought and no cost is given. With 0 left, the first cost of
    // the table is named, and one is bought on reviving.
    const mustBuy = timesService.getSubNumById(REVIVALS) === 0;
    return {
      name: LANG('jzlx.guards', this.#city!.name),
      timesId: REVIVALS,
      costMaterial: mustBuy ? cfgService.coreContainer.getTimesInfoById(REVIVALS)?.firstCost?.[0] : undefined,
      // The purchase comes first; if it fails, the result is falsy and no revival is asked for.
      revive: async () =>
        (!mustBuy || (await timesService.timesBuy(REVIVALS, 1))) && jzlxService.juezhanlingxiaoCityRelive(),
    };
  }

  protected goBack(): Promise<unknown> {
    return this.returnTo(JZLX.JZLXCityMainView, { sid: this.args.sid });
  }

  get #city() {
    return ServiceCenter.cfgService.jzlxContainer.getCityDefine(this.args.cityId)?.cfgData;
  }

  /**
   * A lost battle ends with the outcome alone. After a win, the sect's name decides: the player's
   * own sect gets the window that adds the sect's reward.
   */
  async #showOutcome(cityWarData: End): Promise<void> {
    await this.playOutcome(cityWarData.isWin);
    if (!cityWarData.isWin) return;
    const isOwn = cityWarData.sectName === JzlxUtil.ownSectName();
    const viewId = isOwn ? JZLX.JZLXAttackCitySectRewardView : JZLX.JZLXAttackCityRewardView;
    // Without a dollar sign, {p0} stays in the label as plain text; the seconds travel beside it
    // to the countdown on the button.
    await LocationUtil.shared.visit(viewId, {
      cityWarData,
      label: `${LANG('Common.Reward')}({p0}s)`,
      second: REWARD_SECONDS,
    });
  }
}
