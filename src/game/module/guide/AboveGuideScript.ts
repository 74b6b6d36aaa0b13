import { byName } from '@/core/byName';
import { type Node, Script, timers } from '@/engine';
import { rectIn } from '@/services/guide/guideNodes';

const GAP = 12;

/** Lifts a prompt, which hangs by its `bottom`, above the guide's words for as long as it would cover them. */
export class AboveGuideScript extends Script {
  #home = 0;

  override onAwake(): void {
    this.#home = this.node.bottom ?? 0;
  }

  override onEnable(): void {
    timers.everyFrames(this, 1, this.#place);
  }

  #place(): void {
    const words = byName('GameMainScript')?.shared?.mainGuide?.words;
    const needed = words && this.#bottomAbove(words);
    // The words bob, and the prompt must not: it only ever rises.
    this.node.bottom = needed ? Math.max(needed, this.node.bottom ?? 0) : this.#home;
  }

  /** None if the prompt leaves them free in its own place. */
  #bottomAbove(words: Node): number | undefined {
    const screen = this.node.parent as Node;
    const [own, { x, y, width, height }] = [rectIn(screen, this.node), rectIn(screen, words)];
    const foot = screen.height - this.#home;
    const meets = x < own.x + own.width && x + width > own.x && y < foot && y + height > foot - own.height;
    return meets ? screen.height - y + GAP : undefined;
  }
}
