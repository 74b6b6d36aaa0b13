import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { untilBattlesEnd } from '@/game/view/playBattle';
import { MapUIBase } from '../map/MapUIBase';
import { setOut } from './waysBack';

/** The player's moment to tap something before the next fight. After a refusal it keeps the tips from raining. */
export const REST_MS = { usual: 500, refused: 2000 };

/** Base of the map screens on which the player asks for fights: one at a time, from the request to the last popup. */
export abstract class FightMapBase<Args extends object = object> extends MapUIBase<Args> {
  /** For `goBack`: leads back to a window. */
  protected readonly comeBackTo = setOut();

  #isFighting = false;
  #isLeaving = false;
  #last: (() => unknown) | undefined;

  /** Draws the screen: when it is shown, when it wakes, and when `isEngaged` changes. */
  protected abstract refresh(): void;

  /** Switches to where the player came from, and answers once that has come or isn't coming. */
  protected abstract goBack(): Promise<unknown>;

  /** No other fight may begin. The map wakes before this ends, so whatever resumes in `wakeUp` asks it. */
  protected get isEngaged(): boolean {
    return this.#isFighting || this.#isLeaving;
  }

  protected get isLeaving(): boolean {
    return this.#isLeaving;
  }

  override onEnable(): void {
    mainScreen()?.controlBar?.switch2MainCity();
    this.refresh();
  }

  override onDisable(): void {
    if (this.#isFighting) LocationUtil.shared.removeLocationView(LocationIds.Battle.CoreBattleUI);
  }

  override wakeUp(): void {
    super.wakeUp();
    this.refresh();
  }

  /** Without its map there would be nothing to do here, and on some screens no way out. */
  protected override onMapGone(): void {
    this.leave();
  }

  /** Runs a fight, from the request to the last popup, and answers as it does; another one meanwhile isn't begun. */
  protected async engage<Outcome>(fight: () => Promise<Outcome>): Promise<Outcome | undefined> {
    if (this.isEngaged) return undefined;
    this.#isFighting = true;
    this.refresh();
    try {
      return await this.whileEnabled(fight());
    } finally {
      this.#isFighting = false;
      if (this.#isLeaving) void this.#goHome();
      this.refresh();
    }
  }

  /**
   * For whoever learns that it is over here: no fight begins after this. The player sees the one that is on to its end,
   * then `last`, and is taken back. Of several reasons the first that has something to show is shown.
   */
  protected leave(last?: () => unknown): void {
    this.#last ??= last;
    if (this.#isLeaving) return;
    this.#isLeaving = true;
    if (!this.#isFighting) void this.#goHome();
  }

  async #goHome(): Promise<void> {
    try {
      await this.whileEnabled(untilBattlesEnd().then(() => this.#last?.()));
    } finally {
      void this.insist(() => this.goBack());
    }
  }
}
