import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationGroup } from '@/core/const/views';
import { Tips } from '@/core/Tips';
import { type Node, type Template, timers, untilGone } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { untilBattlesEnd } from '@/game/view/playBattle';
import type { OpeningArgs, ShownHandler } from '@/game/view/ViewArgs';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { MapSceneArgs } from './MapSceneScript';

const RETRY_MS = 4000;

/** Base of the screens that lie over a map: each opens its map, and shows the joystick and the way-finding sign. */
export class MapUIBase<Args extends object = object> extends ViewScriptBase<Args> {
  /** That of the open map screen. */
  static get current(): MapUIBase | undefined {
    return LocationUtil.shared.getLocationViewByGroup(LocationGroup.MapUI)?.getComponent(MapUIBase);
  }

  /** The map that was asked for last, by whichever screen. */
  static #map: Promise<Node | undefined> | undefined;

  #isSleep = false;
  #joySticks: Node | undefined;
  #findPathBox: Node | undefined;

  /** Not during a battle. */
  canBeOpen(): boolean {
    const battle = LocationIds.Battle.BattleMain;
    return !LocationUtil.shared.isLoctionOpen(battle) && !LocationUtil.shared.isLocationLoading(battle);
  }

  sleep(): void {
    if (this.#joySticks) this.#joySticks.visible = false;
    this.#isSleep = true;
  }

  wakeUp(): void {
    this.#isSleep = false;
  }

  isSleep(): boolean {
    return this.#isSleep;
  }

  /** Puts the joystick under the pointer. */
  showJoySticks(prefab: Template): void {
    this.#joySticks ??= prefab.create();
    this.#joySticks.visible = true;
    this.#joySticks.position.copyFrom(this.node.pointerPosition);
    this.node.addChild(this.#joySticks);
  }

  hideJoySticks(): void {
    this.#joySticks?.removeFromParent();
  }

  showFindPath(prefab: Template): void {
    this.#findPathBox ??= prefab.create();
    this.node.addChild(this.#findPathBox);
  }

  hideFindPath(): void {
    this.#findPathBox?.removeFromParent();
  }

  override onDestroy(): void {
    this.#joySticks?.destroy();
    this.#findPathBox?.destroy();
  }

  /** Replaces the map under this screen, also one that the screen before it has only asked for. */
  protected openMap(id: number, shown?: ShownHandler): Promise<Node | undefined> {
    return this.#ask({ id }, shown);
  }

  /**
   * For a way off a screen that has no other: the next one may be refused. It waits for a fight that has begun
   * meanwhile, and for the place that the player is already on his way to.
   */
  protected async insist(way: () => Promise<unknown>): Promise<void> {
    const locations = LocationUtil.shared;
    const isTaken = locations.isComing(LocationIds.Battle.CoreBattleUI) || locations.isChangingMap;
    if (!isTaken) await this.whileEnabled(way());
    timers.once(this, RETRY_MS, this.insist, way);
  }

  /** For a fight, which is settled by the server's answer: who has left by then is told what he won, and no more. */
  protected async settled<Reply extends { battle?: unknown; awards?: readonly ItemRef[] }>(
    answer: Promise<Reply | undefined>,
  ): Promise<Reply | undefined> {
    const reply = await answer;
    if (this.destroyed && reply?.awards) Tips.shared.showMaterials(reply.awards);
    return this.whileEnabled(answer);
  }

  /** The map has gone or isn't coming, and no screen has asked for another. */
  protected onMapGone(askAgain: () => void): void {
    timers.once(this, RETRY_MS, askAgain);
  }

  #ask(args: MapSceneArgs & OpeningArgs, shown?: ShownHandler): Promise<Node | undefined> {
    LocationUtil.shared.removeLocationView(LocationIds.Map.MapScene);
    const map = LocationUtil.shared.showLocationView(LocationIds.Map.MapScene, args, shown);
    const isLatest = () => map === MapUIBase.#map;
    // A map that comes during a battle or a catch would wake up under it.
    const askAgain = async () => {
      const isFree = LocationUtil.shared.untilClosed(LocationIds.Battle.CatchMain).then(untilBattlesEnd);
      await this.whileEnabled(isFree);
      if (isLatest()) void this.#ask({ ...args, isUnasked: true }, shown);
    };
    MapUIBase.#map = map;
    void this.whileEnabled(map.then(untilGone)).then(() => isLatest() && this.onMapGone(askAgain));
    return map;
  }
}
