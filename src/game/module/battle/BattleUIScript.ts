import { type BattleResult, BattleType } from '@/core/const/battle/battle';
import { PoolSign } from '@/core/const/PoolSign';
import { BattleEventNames } from '@/core/events/battle/BattleEventNames';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { GamePool } from '@/core/GamePool';
import { Digits, Node, node, prefab, Script, timers } from '@/engine';
import type { msgBattle } from '@/generated/messages';
import { BattleState } from '@/services/battle/BattleState';
import { GuideManager } from '@/services/guide/GuideManager';
import { followSize, isTwiceAsWide } from '../main/screenWidth';
import type { BattleArgs } from './BattleArgs';
import type { BattleHandler } from './replay/BattleHandler';
import { BattleRunBarRuntime } from './runtime/BattleRunBarRuntime';

const MOST_ROUNDS = 60;
/** From this round on a battle may be skipped. */
const SKIP_ROUND = { ofAMode: 12, other: 3 };
/** A wide screen is low, and has nothing above the fighters. */
const RACE_TOP = { usual: 206, wide: 90 };
const END_DELAY_MS = { story: 300, other: 1000 };
/** A guided battle goes on by itself after so long without a tap. */
const GUIDE_PATIENCE_MS = 5000;

/** What lies over a battle: the run bar, the count of rounds and the skip button. It reports the battle's end. */
export class BattleUIScript extends Script {
  /** The run bar and the count of rounds. */
  boxRace = node(Node);
  runBarRunTime = node(BattleRunBarRuntime);
  boxRound = node(Node);
  clipRound = node(Digits);
  breakButton = node(Node);
  runElementPrefab = prefab();

  #driver: BattleHandler | undefined;
  #endHandler: BattleArgs['endHandler'];

  override onAwake(): void {
    this.onClick(this.breakButton, this.#skip);
    // Nothing there is to be clicked, so what the battle has covered hears of taps as soon as it is back.
    this.listen(this.node, 'pointerdown', this.#tellGuide);
    this.#awaitTap();
    followSize(this, () => {
      this.boxRace.top = isTwiceAsWide(this.node) ? RACE_TOP.wide : RACE_TOP.usual;
    });
  }

  override onDisable(): void {
    timers.clearAll(this);
    this.runBarRunTime.clear();
    this.#driver = undefined;
    this.#endHandler = undefined;
  }

  /** For a window's `prepare`, as the field's. */
  makeReady(units: readonly msgBattle.Unit[]): Promise<void> {
    return GamePool.shared.stock(PoolSign.BattleRunElement, units.length, () =>
      this.runElementPrefab.create(),
    );
  }

  setParam(driver: BattleHandler, endHandler: BattleArgs['endHandler']): void {
    this.#driver = driver;
    this.#endHandler = endHandler;
    this.breakButton.visible = false;
    this.clipRound.value = `1/${MOST_ROUNDS}`;
    this.runBarRunTime.initParam(this.runElementPrefab, driver);
    this.listen(driver, BattleEventNames.RoundChange, () => this.#showRound(driver.getCurRound()));
    this.listen(driver, BattleEventNames.BattleEnd, this.#end);
  }

  hideRuntimeBar(): void {
    this.runBarRunTime.clear();
    this.runBarRunTime.visible = false;
    this.boxRound.visible = false;
  }

  #showRound(round: number): void {
    this.clipRound.value = `${round}/${MOST_ROUNDS}`;
    const from = BattleState.getInstance().battleFrom ? SKIP_ROUND.ofAMode : SKIP_ROUND.other;
    if (round < from || this.breakButton.visible) return;
    this.breakButton.visible = true;
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerBattleBreakBtnShow);
  }

  #skip(): void {
    this.#driver?.stop();
    this.#end();
  }

  /** Only the first end counts: an impatient finger on the skip button must not put it off. */
  #end(): void {
    const endHandler = this.#endHandler;
    const result: BattleResult | undefined = this.#driver?.getBattleInfo()?.result;
    if (!endHandler || result === undefined) return;
    this.#endHandler = undefined;
    const inStory = BattleState.getInstance().battleFrom === BattleType.MainCopy;
    timers.once(this, inStory ? END_DELAY_MS.story : END_DELAY_MS.other, endHandler, result);
  }

  #tellGuide(): void {
    timers.clear(this, this.#tellGuide);
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerBattleSceneClick);
    this.#awaitTap();
  }

  #awaitTap(): void {
    if (GuideManager.getInstance().getLockAutoFight()) timers.once(this, GUIDE_PATIENCE_MS, this.#tellGuide);
  }
}
