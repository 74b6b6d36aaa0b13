import type { Point, Rect } from '@/core/util/MathUtil';
import { Node, node, Script } from '@/engine';
import { GameLayerScript } from '../GameLayerScript';
import { MapSubfaceScript } from './MapSubfaceScript';

/** Moves the map so that the role stays in the middle of the screen, as far as the map's edges allow. */
export class CameraScript extends Script {
  /** Has the size of the map. */
  cameraNode = node(Node);
  subFaceScript = node(MapSubfaceScript);

  #target: Point | undefined;
  #fixedPoint: Point | undefined;
  #isWakeUp = true;
  #view: Rect | undefined;

  override onEnable(): void {
    // The layers keep clear of a notch; the ground runs on under it.
    const layers = GameLayerScript.shared?.layer;
    this.node.top = -(layers?.top ?? 0);
    this.node.bottom = -(layers?.bottom ?? 0);
  }

  setTarget(target: Point | undefined): void {
    this.#target = target;
  }

  /** Where to look while there is no target. */
  setCameraPos(point: Point): void {
    this.#fixedPoint = point;
  }

  sleep(): void {
    this.#isWakeUp = false;
  }

  wakeUp(): void {
    this.#isWakeUp = true;
  }

  override onUpdate(): void {
    this.updateCamera();
  }

  updateCamera(): void {
    const focus = this.#target ?? this.#fixedPoint;
    if (!this.#isWakeUp || !focus) return;
    const { width, height } = this.node;
    const x = viewStart(focus.x, width, this.cameraNode.width);
    const y = viewStart(focus.y, height, this.cameraNode.height);
    const last = this.#view;
    if (last?.x === x && last.y === y && last.width === width && last.height === height) return;
    this.#view = { x, y, width, height };
    this.cameraNode.position.set(-x, -y);
    this.subFaceScript.setRenerView(this.#view);
  }
}

function viewStart(focus: number, screenLength: number, mapLength: number): number {
  if (focus < screenLength / 2) return 0;
  return Math.min(focus - screenLength / 2, mapLength - screenLength);
}
