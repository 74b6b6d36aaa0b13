import { loader } from '@/engine';
import { release } from '@/framework/adapter/platform/release';
import { EventDispatcher } from './EventDispatcher';
import { eventName } from './GameEvent';

export const RELEASE_OUTDATED = eventName('ReleaseWatch.Outdated');
export const NEW_RELEASE_TEXT = '游戏已更新，点击确定进入新版本！';

/** Asks, whenever something can't be loaded, whether a newer release has taken it away: this one then can't go on. */
export class ReleaseWatch extends EventDispatcher {
  static readonly shared = new ReleaseWatch();

  isOutdated = false;
  /** Whether that explains the latest failure. */
  verdict = Promise.resolve(false);
  #asking?: Promise<boolean>;

  start(): void {
    loader.onFailure = () => this.ask();
  }

  ask(): void {
    this.#asking ??= this.#compare();
    this.verdict = this.#asking;
  }

  async #compare(): Promise<boolean> {
    // Without a network nobody can tell.
    const isOutdated = await release.isOutdated().catch(() => false);
    this.#asking = undefined;
    if (isOutdated && !this.isOutdated) {
      this.isOutdated = true;
      this.dispatchEvent(RELEASE_OUTDATED);
    }
    return isOutdated;
  }
}
