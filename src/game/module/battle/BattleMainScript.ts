/*
 * Plays one battle record from the opening of the field to its teardown. `prepare` stocks the
 * pools and fills the shared `BattleState`; `onEnable` opens the field, gives its elements to the
 * driver, then gives the driver to the overlay. That order matters, because the driver works on
 * the elements that `open` creates. The fight itself begins with `startBattle`, which a timer, a
 * guide event or another view can call.
 */
import { ResPath } from '@/core/const/ResPath';
import { GameSound } from '@/core/GameSound';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { ArrayUtil } from '@/core/util/ArrayUtil';
import { loader, node, timers } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { BattleState } from '@/services/battle/BattleState';
import { GuideEvents, GuideManager } from '@/services/guide/GuideManager';
import type { BattleArgs } from './BattleArgs';
import { BattleFieldScript } from './BattleFieldScript';
import { BattleUIScript } from './BattleUIScript';
import { keepMainUI, staysInBackground } from './idleFight';
import { BattleHandler } from './replay/BattleHandler';
import { preloadEffects } from './replay/preloadEffects';

const START_MS = 900;
/** The scene is drawn first. */
const PRELOAD_FRAMES = 2;
const GROUNDS = [1, 2, 3, 4].map(number => `${ResPath.BigImageBase}bg_battle${number}.png`);
const MUSIC = GameSound.getMusicUrl('fight.mp3');
/** After so many battles, whatever nobody uses is released. */
const BATTLES_A_RELEASE = 3;

/** The scene in which every record is played. Features open it through one of the entry views. */
export class BattleMainScript extends ViewScriptBase<BattleArgs> {
  field = node(BattleFieldScript);

  readonly #driver = new BattleHandler();

  get overlay(): BattleUIScript {
    return this.node.getComponent(BattleUIScript)!;
  }

  /**
   * A missing flag counts as 1, so music plays by default. `Number` lets a "1" in text form count
   * as well.
   */
  get #hasMusic(): boolean {
    return Number(this.args.isPlayMusic ?? 1) === 1;
  }

  protected override async prepare({ battle, battleFrom, isBoss = false }: BattleArgs): Promise<boolean> {
    if (!battle) return false;
    await this.field.makeReady(battle.units);
    await this.overlay.makeReady(battle.units);
    // Set before `onEnable`, as the overlay later reads `battleFrom` here to choose the skip round
    // and the delay at the end.
    Object.assign(BattleState.getInstance(), { battleFrom, isBoss });
    return true;
  }

  override onEnable(): void {
    const { battle, endHandler, isCG } = this.args;
    const guide = GuideManager.getInstance();
    this.field.imageBg.skin = ArrayUtil.randomOneInArray(GROUNDS);
    this.field.open(battle.units);
    timers.afterFrames(this, PRELOAD_FRAMES, preloadEffects, battle, this);
    this.#driver.initBattle(battle, this.field.elements, isCG);
    this.overlay.setParam(this.#driver, endHandler);

    this.listen(guide, GuideEvents.BattleStart, this.startBattle);
    // A boss waits for its entrance to call `startBattle`, and a locked guide for its own event;
    // other battles begin after 900 ms.
    if (!this.isBoss() && !guide.getLockAutoFight()) timers.once(this, START_MS, this.startBattle);
    const isIdle = staysInBackground(this.args);
    if (isIdle) this.overlay.hideRuntimeBar();
    keepMainUI(isIdle);
    if (this.#hasMusic) GameSound.playMusic(MUSIC);
  }

  override onDisable(): void {
    keepMainUI(false);
    BattleState.getInstance().exit();
    timers.clearAll(this);
    DragonBonesRes.shared.cancelLoadCallBack(this);
    if (this.#hasMusic) {
      GameSound.stopMusic();
      GameSound.clearMusic(MUSIC);
    }
    // The driver lets go before the field closes, because `close` gives the fighters it was handed
    // back for reuse.
    this.#driver.clear();
    this.field.close();
    BattleState.id += 1;
    if (BattleState.id % BATTLES_A_RELEASE === 0) loader.releaseUnused();
  }

  startBattle(): void {
    this.#driver.start();
  }

  isBoss(): boolean {
    return Boolean(this.args.isBoss);
  }

  protected override guideNodes() {
    // The first fighter with a nick, in order of uid; without one, entry 1 stays undefined.
    const named = Object.values(this.field.elements).find(element => element.getBattleVo().unit.nick);
    return {
      0: this.overlay.runBarRunTime,
      1: named?.battleExpressScript.avatarHpLayer,
      2: this.overlay.breakButton,
    };
  }
}
