import { LocationIds } from '@/core/const/LocationIds';
import { LocationType } from '@/core/const/views';
import { timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MapUIBase } from '../map/MapUIBase';
import { type Fight, showFight } from './showFight';

/** A service's request for a fight. */
export type Ask<Reply> = (onReply: (reply: Reply) => void, onFailed: () => void) => void;

/** Turns an ask of a service into what is called back. */
export const calledBack =
  <Reply>(ask: () => Promise<Reply | undefined>): Ask<Reply> =>
  (onReply, onFailed) =>
    void ask().then(reply => (reply === undefined ? onFailed() : onReply(reply)));

/** A fight asked for on a map. */
export interface MapFight extends Fight {
  /** Runs once the battle and its popup have gone. */
  onOver(isWon: boolean): void;
}

const RETRY_MS = 4000;
const ASIDE: (LocationType | undefined)[] = [LocationType.Map, LocationType.MapUI, LocationType.View];

/** Maps, their screens and prompts: nothing that the player is busy with. */
const liesAside = (viewId: number) =>
  ASIDE.includes(ServiceCenter.cfgService.funcContainer.getLocationDefine(viewId)!.cfgData.type);

/** Base of the map screens on which the player asks for fights: one at a time, from the request to the last popup. */
export abstract class FightMapBase<Args extends object = object> extends MapUIBase<Args> {
  #stage: 'free' | 'asking' | 'fighting' | 'leaving' = 'free';

  /** Draws the screen: when it is shown, when it wakes, and when `isEngaged` changes. */
  protected abstract refresh(): void;

  /** Switches to where the player came from. */
  protected abstract goBack(): void;

  /** No other fight may begin. The map wakes before this ends, so whatever resumes in `wakeUp` asks it. */
  protected get isEngaged(): boolean {
    return this.#stage !== 'free';
  }

  override onEnable(): void {
    mainScreen()?.controlBar?.switch2MainCity();
    this.refresh();
  }

  /** Without its map there would be nothing to do here, and on some screens no way out. */
  override onUpdate(): void {
    const locations = LocationUtil.shared;
    if (!this.isEngaged && !locations.busy && !locations.isLoctionOpen(LocationIds.Map.MapScene))
      this.leave();
  }

  override onDisable(): void {
    if (this.#stage === 'fighting') LocationUtil.shared.removeLocationView(LocationIds.Battle.CoreBattleUI);
  }

  override wakeUp(): void {
    super.wakeUp();
    this.refresh();
  }

  protected challenge<Reply>(
    ask: Ask<Reply>,
    fightOf: (reply: Reply) => MapFight,
    onFailed?: () => void,
  ): void {
    if (this.isEngaged) return;
    const freeAnd = (next?: () => void) => {
      this.#stage = 'free';
      next?.();
      if (!this.destroyed) this.refresh();
    };
    const show = (reply: Reply) => {
      const fight = fightOf(reply);
      this.#stage = 'fighting';
      void showFight(this, fight).then(isWon => freeAnd(() => fight.onOver(isWon)));
    };
    this.#stage = 'asking';
    this.refresh();
    ask(
      this.whileEnabled(show),
      this.whileEnabled(() => freeAnd(onFailed)),
    );
  }

  /** No fight begins after this; `go` takes the player away, at once or after a last popup. */
  protected leave(go: () => void = () => this.goBack()): void {
    this.#stage = 'leaving';
    timers.every(this, RETRY_MS, this.#insist);
    go();
  }

  /** The screen to go back to may be refused, and this one takes no taps any more. */
  #insist(): void {
    const locations = LocationUtil.shared;
    if (!locations.busy && locations.openIds.every(liesAside)) this.goBack();
  }
}
