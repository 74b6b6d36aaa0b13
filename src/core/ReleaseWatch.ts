import { loader, timers } from '@/engine';
import { release } from '@/framework/adapter/platform/release';
import { EventDispatcher } from './EventDispatcher';
import { eventName } from './GameEvent';

export const NEW_PAGE_NEEDED = eventName('ReleaseWatch.NewPageNeeded');
const NEW_RELEASE_TEXT = '游戏已更新，点击确定进入新版本！';
const DEAD_END_TEXT = '游戏文件不完整，点击确定重新载入！';
/** Much fails at once where a server is down, so what it has said holds for a while, and so does its silence. */
const ANSWER_HOLDS_MS = 10_000;
const SILENCE_HOLDS_MS = 1000;

/**
 * Knows when only a new page can go on: a newer release has taken the files away, for which it asks whenever something can't
 * be loaded, or the browser won't run code that has come.
 */
export class ReleaseWatch extends EventDispatcher {
  static readonly shared = new ReleaseWatch();

  /** Why the game can go on in a new page only, in words for the player, once that is so. */
  end?: string;
  /** Whether that explains the latest failure. */
  verdict = Promise.resolve(false);
  #answer?: Promise<boolean>;

  start(): void {
    loader.onFailure = () => this.ask();
    loader.onDeadEnd = () => {
      this.verdict = Promise.resolve(true);
      this.#endWith(DEAD_END_TEXT);
    };
  }

  ask(): void {
    this.#answer ??= this.#compare();
    this.verdict = this.#answer;
  }

  async #compare(): Promise<boolean> {
    const isOutdated = await release.isOutdated().catch(() => undefined);
    // Without a network nobody can tell, and once it is back, a new release may be there.
    timers.once(this, isOutdated === undefined ? SILENCE_HOLDS_MS : ANSWER_HOLDS_MS, this.#forget);
    if (isOutdated) this.#endWith(NEW_RELEASE_TEXT);
    return Boolean(isOutdated);
  }

  #forget(): void {
    this.#answer = undefined;
  }

  #endWith(text: string): void {
    if (this.end) return;
    this.end = text;
    this.dispatchEvent(NEW_PAGE_NEEDED);
  }
}
