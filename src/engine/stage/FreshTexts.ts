import { type Container, type Renderer, Text } from 'pixi.js';
import type { Slice } from '../Slice';

/** A device that can't keep up with its texts at all must not stand still. */
const MOST_FRAMES = 30;

/**
 * The texts that have come into view since the last drawing. They take most of a window's first frame, so on a slow
 * device they are drawn beforehand, over several frames, in which the screen keeps the last picture.
 */
export class FreshTexts {
  /** What is drawn is held until the renderer has taken it over. */
  readonly #held = new Map<Text, string>();
  #frames = 0;

  constructor(private readonly renderer: Renderer) {}

  /** Tells whether all below a node are drawn. */
  draw(root: Container, slice: Pick<Slice, 'isOver'>): boolean {
    this.#frames += 1;
    return !root.renderGroup?.structureDidChange || this.#frames > MOST_FRAMES || this.#drawIn(root, slice);
  }

  release(): void {
    for (const key of this.#held.values()) this.renderer.canvasText.decreaseReferenceCount(key);
    this.#held.clear();
    this.#frames = 0;
  }

  #drawIn(node: Container, slice: Pick<Slice, 'isOver'>): boolean {
    if (!node.visible || !node.renderable) return true;
    if (node instanceof Text && node._didTextUpdate && !this.#held.has(node)) {
      if (slice.isOver) return false;
      this.renderer.canvasText.getManagedTexture(node);
      this.#held.set(node, node.styleKey);
    }
    return node.children.every(child => this.#drawIn(child, slice));
  }
}
