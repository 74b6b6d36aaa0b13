import { type Cell, cellUnder, centreOf, isSameCell } from '@/core/map/MapPathUtil';
import type { Terrain } from '@/core/map/Terrain';
import type { SceneElementRuntime } from '../runtime/SceneElementRuntime';

export interface WalkHandlers {
  /** Runs as the element sets out for each waypoint. */
  onLeg?(waypoint: Cell): void;
  /** Runs on arrival; never for a walk that was stopped or replaced. */
  onArrive?(element: SceneElementRuntime): void;
  /** Runs once the walk is over, however it ended. */
  onEnd?(element: SceneElementRuntime): void;
}

export interface Walk extends WalkHandlers {
  /** What is left to walk, beginning with the waypoint that the element is heading for. */
  path: readonly Cell[];
}

/** Leads the elements of a map from waypoint to waypoint. */
export class Walks {
  readonly #walks = new Map<SceneElementRuntime, Walk>();

  constructor(private readonly terrain: Terrain) {}

  /** Replaces the element's walk. */
  follow(element: SceneElementRuntime, walk: Walk): void {
    this.forget(element);
    this.#goOn(element, walk);
  }

  #goOn(element: SceneElementRuntime, walk: Walk): void {
    const [waypoint, ...rest] = walk.path;
    if (!waypoint) {
      this.#walks.delete(element);
      walk.onArrive?.(element);
      walk.onEnd?.(element);
      return;
    }
    this.#walks.set(element, walk);
    walk.onLeg?.(waypoint);
    const { x, y } = centreOf(waypoint);
    element.elementBehaviorScript.moveTo(x, y, undefined, () => this.#goOn(element, { ...walk, path: rest }));
  }

  /**
   * Sends somebody else's figure to a cell: straight where that is free. News of a walk comes late or early, so the
   * figure may stand where it isn't, and then goes around. Where no way leads, the server is right all the same.
   */
  goTo(element: SceneElementRuntime, target: Cell, handlers: WalkHandlers = {}): void {
    const route = isSameCell(cellUnder(element), target) ? [] : this.terrain.route(element, target);
    this.follow(element, { ...handlers, path: route.length > 0 ? route : [target] });
  }

  stop(element: SceneElementRuntime): void {
    element.elementBehaviorScript.stop();
    this.forget(element);
  }

  /** The walk under way, for an element that takes this one's place and goes on with it. */
  take(element: SceneElementRuntime): Walk | undefined {
    const walk = this.#walks.get(element);
    this.#walks.delete(element);
    return walk;
  }

  /** For an element that leaves the map. */
  forget(element: SceneElementRuntime): void {
    this.take(element)?.onEnd?.(element);
  }
}
