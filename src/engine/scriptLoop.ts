import { clock, FrameStage } from './clock';
import { guarded } from './guarded';
import type { Script } from './Script';

/** Starts enabled scripts and calls those that want every frame. */
class ScriptLoop {
  #starting = new Set<Script>();
  readonly #updating = new Set<Script>();

  constructor() {
    clock.own(FrameStage.Scripts, elapsed => this.#advance(elapsed));
  }

  add(script: Script, started: boolean): void {
    if (!started) this.#starting.add(script);
    if (script.onUpdate) this.#updating.add(script);
  }

  remove(script: Script): void {
    this.#updating.delete(script);
    this.#starting.delete(script);
  }

  #advance(elapsed: number): void {
    for (const script of this.#starting) this.#start(script);
    // One set for ever would keep what it once held, closed windows too, until all memory is swept.
    this.#starting = new Set();
    for (const script of this.#updating) {
      // One that another's update has just enabled begins with the next frame.
      if (!this.#starting.has(script)) guarded(() => script.onUpdate?.(elapsed));
    }
  }

  #start(script: Script): void {
    this.#starting.delete(script);
    script.live('start');
  }
}

export const scriptLoop = new ScriptLoop();
