import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { MapUIBase } from '../map/MapUIBase';

/** Base of the map screens on which the player asks for fights: one at a time, from the request to the last popup. */
export abstract class FightMapBase<Args extends object = object> extends MapUIBase<Args> {
  #isFighting = false;
  #isLeaving = false;
  #hasLostMap = false;

  /** Draws the screen: when it is shown, when it wakes, and when `isEngaged` changes. */
  protected abstract refresh(): void;

  /** Switches to where the player came from, and answers once that has come or isn't coming. */
  protected abstract goBack(): Promise<unknown>;

  /** No other fight may begin. The map wakes before this ends, so whatever resumes in `wakeUp` asks it. */
  protected get isEngaged(): boolean {
    return this.#isFighting || this.#isLeaving;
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
    this.#hasLostMap = true;
    if (!this.isEngaged) void this.leave();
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
      if (this.#hasLostMap) void this.leave();
      this.refresh();
    }
  }

  /** No fight begins after this. The player still gets to see `last`, and is then taken back. */
  protected async leave(last?: () => unknown): Promise<void> {
    if (this.#isLeaving) return;
    this.#isLeaving = true;
    try {
      await this.whileEnabled(Promise.resolve(last?.()));
    } finally {
      void this.insist(() => this.goBack());
    }
  }
}
