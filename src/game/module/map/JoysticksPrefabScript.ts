import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import type { Point } from '@/core/util/MathUtil';
import { Image, node, Script } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The two parts of a unit vector that runs two steps one way and one step the other. */
const LONG = 2 / Math.sqrt(5);
const SHORT = 1 / Math.sqrt(5);

/** Turns the pointer's offset from its node's origin into one of eight walking directions. */
export class JoysticksPrefabScript extends Script {
  /** How far the knob can go. */
  radius = 89;
  imgJoysticks = node(Image);

  #direction: Point | undefined;

  override onEnable(): void {
    this.#direction = undefined;
  }

  override onUpdate(): void {
    const { x, y } = this.node.pointerPosition;
    const share = Math.min(1, this.radius / Math.hypot(x, y));
    this.imgJoysticks.position.set(x * share, y * share);

    const direction = snapDirection({ x, y });
    if (direction.x === this.#direction?.x && direction.y === this.#direction.y) return;
    this.#direction = direction;
    ServiceCenter.mapService.dispatchEvent(MapEventNames.SceneJoysticksChange, direction);
  }
}

/** Level counts as upward, plumb as to the right. */
export function snapDirection({ x, y }: Point): Point {
  const isFlat = x > 0 ? x >= Math.abs(y) : -x > Math.abs(y);
  return { x: (x < 0 ? -1 : 1) * (isFlat ? LONG : SHORT), y: (y > 0 ? 1 : -1) * (isFlat ? SHORT : LONG) };
}
