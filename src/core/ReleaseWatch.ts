import { loader } from '@/engine';
import { release } from '@/framework/adapter/platform/release';
import { EventDispatcher } from './EventDispatcher';
import { eventName } from './GameEvent';

export const RELEASE_OUTDATED = eventName('ReleaseWatch.Outdated');
export const NEW_RELEASE_TEXT = '游戏已更新，点击确定进入新版本！';

/** Notices that a newer release has taken away the files of this one, which then can't go on. */
export class ReleaseWatch extends EventDispatcher {
  static readonly shared = new ReleaseWatch();

  isOutdated = false;
  /** What is missing although this release is the newest. */
  readonly #unexplained = new Set<string>();
  #answer?: Promise<boolean>;

  start(): void {
    loader.onFailure = what => void this.#explain(what).catch(() => console.log('No network either'));
  }

  async #explain(what: string): Promise<void> {
    if (this.isOutdated || this.#unexplained.has(what)) return;
    this.#answer ??= release.isOutdated().finally(() => {
      this.#answer = undefined;
    });
    const isOutdated = await this.#answer;
    if (!isOutdated) this.#unexplained.add(what);
    if (!isOutdated || this.isOutdated) return;
    this.isOutdated = true;
    this.dispatchEvent(RELEASE_OUTDATED);
  }
}
