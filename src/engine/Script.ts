import { guarded } from './guarded';
import { type Listenable, type Listener, listenTo } from './listen';
import type { Node } from './Node';
import { scriptLoop } from './scriptLoop';
import { timers } from './timers';
import { tweens } from './tweens';

/**
 * A component of a node. Its life follows the node's: `onAwake` once, when the node first joins the shown tree;
 * `onEnable` and `onDisable` each time it joins and leaves; `onStart` before the first `onUpdate`; `onDestroy` last.
 * Bound fields are set before `onAwake`. Timers and listeners end with the script.
 */
export abstract class Script {
  /** The node this script stands on; set before any of its methods runs. */
  node!: Node;

  #awake = false;
  #started = false;
  #enabled = false;
  #destroyed = false;
  #enabling = false;
  #leavings = 0;
  // Most scripts are list items, which need none of these sets, so each is made when it is first used.
  #disableEndings: Set<() => void> | undefined;
  #destroyEndings: Set<() => void> | undefined;
  /** Some outlive the script, though they lay in its node: pooled ones go back before their window is destroyed. */
  #clickTargets: Set<Node> | undefined;

  onAwake(): void {}
  onEnable(): void {}
  onStart(): void {}
  onDisable(): void {}
  onDestroy(): void {}
  /** Runs every frame while the script is enabled, where a subclass has it. */
  onUpdate?(elapsed: number): void;

  /** Late answers ask this before they draw. */
  get destroyed(): boolean {
    return this.#destroyed;
  }

  /**
   * Listens to a dispatcher's event or to a node's, on this script. What is listened to in `onEnable` ends with
   * `onDisable`, everything else with the script; listening again to the same changes nothing.
   */
  listen<T>(source: Listenable, type: string & { readonly __data?: T }, listener: Listener<T>): void {
    // A late answer may reach a window that has gone; nothing would end what it began.
    if (this.#destroyed) return;
    this.#disableEndings ??= new Set();
    this.#destroyEndings ??= new Set();
    const endings = this.#enabling ? this.#disableEndings : this.#destroyEndings;
    const stop = listenTo(source, type, listener as Listener<unknown>, this);
    endings.add(stop);
  }

  /** Runs `handler` on this script, with the fixed arguments, whenever `target` is clicked. */
  onClick<A extends unknown[]>(target: Node, handler: (...args: A) => unknown, ...args: A): void {
    if (this.#destroyed) return;
    target.onClick(this, handler, ...args);
    this.#rememberClicksOn(target);
  }

  /**
   * Like `onClick`, but it hears no tap that follows on another. It is for whatever a further tap would take back, such as a
   * tick or a drawer, or would spoil, such as a button that stands for something else by then.
   */
  onFirstClick<A extends unknown[]>(target: Node, handler: (...args: A) => unknown, ...args: A): void {
    if (this.#destroyed) return;
    target.onFirstClick(this, handler, ...args);
    this.#rememberClicksOn(target);
  }

  #rememberClicksOn(target: Node): void {
    this.#clickTargets ??= new Set();
    for (const known of this.#clickTargets) {
      if (known.destroyed) this.#clickTargets.delete(known);
    }
    this.#clickTargets.add(target);
  }

  /**
   * For an answer, or a function that is to follow one: nothing follows if the window has closed or the item left its
   * list by then.
   */
  whileEnabled<T>(answer: Promise<T>): Promise<T>;
  whileEnabled<A extends unknown[]>(run: (...args: A) => void): (...args: A) => void;
  whileEnabled<T>(later: Promise<T> | ((...args: unknown[]) => void)): unknown {
    const leavings = this.#leavings;
    const isHere = () => !this.#destroyed && leavings === this.#leavings;
    if (later instanceof Promise)
      return new Promise((resolve, reject) => {
        later.then(
          answer => isHere() && resolve(answer),
          error => isHere() && reject(error),
        );
      });
    return (...args: unknown[]) => {
      if (isHere()) later.apply(this, args);
    };
  }

  /** For the node and the frame loop alone: runs one step of the life cycle. */
  live(step: 'awake' | 'enable' | 'start' | 'disable' | 'destroy'): void {
    if (this.#destroyed) return;
    if (step === 'awake') this.#wake();
    if (step === 'enable') this.#enable();
    if (step === 'start') this.#start();
    if (step === 'disable') this.#disable();
    if (step === 'destroy') this.#destroy();
  }

  /** Has its buttons hear of clicks again, whatever they wait for: they are about another thing now. */
  protected attendAnew(): void {
    for (const target of this.#clickTargets ?? []) target.wakeClicks(this);
  }

  #wake(): void {
    if (this.#awake) return;
    this.#awake = true;
    guarded(() => this.onAwake());
  }

  #enable(): void {
    if (this.#enabled) return;
    this.#enabled = true;
    scriptLoop.add(this, this.#started);
    this.#enabling = true;
    guarded(() => this.onEnable());
    this.#enabling = false;
  }

  #start(): void {
    this.#started = true;
    guarded(() => this.onStart());
  }

  #disable(): void {
    if (!this.#enabled) return;
    this.#enabled = false;
    this.#leavings++;
    scriptLoop.remove(this);
    // What its buttons wait for may never come to a script that has left.
    this.attendAnew();
    endAll(this.#disableEndings);
    guarded(() => this.onDisable());
  }

  #destroy(): void {
    this.#destroyed = true;
    guarded(() => this.onDestroy());
    endAll(this.#disableEndings);
    endAll(this.#destroyEndings);
    for (const target of this.#clickTargets ?? []) target.offClick(this);
    this.#clickTargets = undefined;
    timers.clearAll(this);
    tweens.clear(this);
  }
}

function endAll(endings: Set<() => void> | undefined): void {
  if (!endings) return;
  for (const end of endings) end();
  endings.clear();
}
