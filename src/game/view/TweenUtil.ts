import { ease, type Node, tweens } from '@/engine';

const POP_MS = 300;
const LEG_MS = 400;
/** How far a shaken node strays from its place. */
export const SHAKE = 10;
const SHAKE_LEG_MS = 50;

type Place = { x?: number; y?: number };

export interface SwingOptions {
  /** What the two offsets are counted from. */
  origin?: { x: number; y: number };
  /** The time for one way. */
  legMs?: number;
}

/** The movements that windows share. The endless ones stop with `tweens.clear(node)`, or with the node. */
export class TweenUtil {
  /** Lets a popup's box grow out of its middle. */
  static viewPop(node: Node, done?: () => void): void {
    node.scale.set(1);
    node.x += (0.5 - node.anchorX) * node.width;
    node.y += (0.5 - node.anchorY) * node.height;
    node.anchorX = 0.5;
    node.anchorY = 0.5;
    tweens.from(node, { scaleX: 0, scaleY: 0 }, POP_MS, { ease: ease.backOut, done });
  }

  static upAndDown(node: Node, offsetA: number, offsetB: number, { origin, legMs }: SwingOptions = {}): void {
    const y = origin?.y ?? 0;
    swing(node, [{ y: y + offsetA }, { y: y + offsetB }], legMs);
  }

  static leftAndRight(
    node: Node,
    offsetA: number,
    offsetB: number,
    { origin, legMs }: SwingOptions = {},
  ): void {
    const x = origin?.x ?? 0;
    swing(node, [{ x: x + offsetA }, { x: x + offsetB }], legMs);
  }

  static sceneShake(node: Node): void {
    const [a, b] = [-SHAKE, SHAKE].map(offset => ({ x: offset, y: offset }));
    swing(node, [a, b], SHAKE_LEG_MS);
  }
}

function swing(node: Node, [first, second]: [Place, Place], legMs = LEG_MS): void {
  tweens.clear(node);
  tweens.to(node, first, legMs, { done: () => swing(node, [second, first], legMs) });
}
