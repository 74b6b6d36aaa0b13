import { MovieClip } from '@/core/skeleton/MovieClip';
import { Script, timers } from '@/engine';

/** Plays a skeleton at its node's origin while the node is shown. */
export class MovieClipScript extends Script {
  skin = '';
  loop = false;
  action = 'mc';
  group = '';
  /** For the parts of one figure: they loop together. */
  inStep = false;

  #clip?: MovieClip;
  #onComplete?: () => void;

  override onEnable(): void {
    if (!this.#clip && this.skin) this.#show(this.skin, this.group);
    this.#askToPlay();
  }

  override onDisable(): void {
    timers.clearAll(this);
    this.#recoverClip();
    this.#onComplete = undefined;
  }

  override onDestroy(): void {
    this.onDisable();
  }

  /** Shows another skeleton until the node is disabled; after that, `skin` counts again. */
  setSkin(url: string | undefined, group = ''): void {
    if (!url) return;
    const showsOwnSkin = !this.#clip || this.#clip.url === this.skin;
    if (showsOwnSkin && url === this.skin && group === this.group) return;
    this.#show(url, group);
    this.#askToPlay();
  }

  setLoop(loop: boolean): void {
    this.loop = loop;
    this.#askToPlay();
  }

  changeAction(action: string): void {
    this.action = action;
    this.#askToPlay();
  }

  /** Runs once, at the end of an action that doesn't loop. */
  setPlayCompleteHandler(onComplete: () => void): void {
    this.#onComplete = onComplete;
    this.#askToPlay();
  }

  getMovieClip(): MovieClip | undefined {
    return this.#clip;
  }

  stop(): void {
    this.#clip?.stop();
  }

  #show(url: string, group: string): void {
    this.#recoverClip();
    this.#clip = this.node.addChild(MovieClip.create(url, group));
    this.#clip.inStep = this.inStep;
  }

  #recoverClip(): void {
    this.#clip?.recover();
    this.#clip = undefined;
  }

  #askToPlay(): void {
    timers.later(this, this.#play);
  }

  #play(): void {
    this.#clip?.showAction(this.action, this.loop, this.loop ? undefined : () => this.#complete());
  }

  #complete(): void {
    const onComplete = this.#onComplete;
    this.#onComplete = undefined;
    onComplete?.();
  }
}
