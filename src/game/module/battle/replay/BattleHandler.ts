import { EventDispatcher } from '@/core/EventDispatcher';
import { BattleEventNames } from '@/core/events/battle/BattleEventNames';
import { timers } from '@/engine';
import type { msgBattle } from '@/generated/messages';
import { GuideManager } from '@/services/guide/GuideManager';
import type { BattleElementVo } from '../element/BattleElementVo';
import type { BattleElements } from '../runtime/BattleElementRuntime';
import { AttackHandler } from './AttackHandler';
import { RoundHandler } from './RoundHandler';

/** Plays a record: the fighters race along the run bar, and whenever one arrives the next round is played. */
export class BattleHandler extends EventDispatcher {
  #battle: msgBattle.Battle | undefined;
  #elements: BattleElements = {};
  #runners: BattleElementVo[] = [];
  #isCG = false;
  #curRound = -1;
  #started = false;
  #stoped = false;

  initBattle(battle: msgBattle.Battle, elements: BattleElements, isCG = false): void {
    this.#battle = battle;
    this.#elements = elements;
    this.#runners = Object.values(elements).map(element => element.getBattleVo());
    this.#isCG = isCG;
  }

  /** The scene, a boss's entrance and the guide may each ask for it; the first counts. */
  start(): void {
    if (this.#started) return;
    this.#started = true;
    this.tryDoNest();
  }

  /** The round in progress plays on, and nothing follows it. */
  stop(): void {
    this.#stoped = true;
  }

  /** Where nobody can run, the rounds follow one another without a race. */
  tryDoNest(): void {
    if (!this.#battle) return;
    const { runway } = this.#battle;
    const hasArrived = this.#runners.some(runner => runner.runValue >= runway);
    if (!hasArrived && this.#runners.some(runner => runner.runSpeed > 0)) {
      timers.everyFrames(this, 1, this.#run, runway);
      return;
    }
    timers.clear(this, this.#run);
    if (this.#stoped) return;
    if (this.#isCG) GuideManager.getInstance().checkCG(this.#curRound + 2, () => this.#doNestRound());
    else this.#doNestRound();
  }

  /** The number of the round that is shown, from 1. */
  getCurRound(): number {
    return Math.min(this.#curRound + 1, this.getTotalRound());
  }

  getTotalRound(): number {
    return this.#battle?.rounds.length ?? 0;
  }

  getBattleInfo(): msgBattle.Battle | undefined {
    return this.#battle;
  }

  getBattleElementDic(): BattleElements {
    return this.#elements;
  }

  clear(): void {
    this.removeEventListeners();
    RoundHandler.clear();
    AttackHandler.clear();
    timers.clearAll(this);
    this.#battle = undefined;
    this.#elements = {};
    this.#runners = [];
  }

  #run(runway: number): void {
    let hasArrived = false;
    for (const runner of this.#runners) {
      runner.runValue = Math.min(runway, runner.runValue + runner.runSpeed);
      hasArrived ||= runner.runValue >= runway;
    }
    if (hasArrived) this.tryDoNest();
  }

  #doNestRound(): void {
    const battle = this.#battle;
    if (!battle || this.#stoped) return;
    this.#curRound += 1;
    this.dispatchEvent(BattleEventNames.RoundChange);
    // A listener may have closed the battle.
    if (!this.#battle) return;
    const round = battle.rounds[this.#curRound];
    if (round) RoundHandler.handler(this, round, this.#elements);
    else this.dispatchEvent(BattleEventNames.BattleEnd, battle.result);
  }
}
