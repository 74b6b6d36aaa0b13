import type { FederatedPointerEvent, PointData } from 'pixi.js';
import { host } from '../host';
import { pointer } from '../pointer';
import { taps } from '../taps/taps';
import { timers } from '../timers';
import { type Area, Clip } from './Clip';
import { glowFilter, greyFilter } from './filters';
import { Shape } from './Shape';

/**
 * What a node does with touches. "auto": takes them while somebody listens. "catch": always takes them (masks).
 * "through": never itself, its children do. "none": neither the node nor anything in it.
 */
export type Touch = 'auto' | 'catch' | 'through' | 'none';

const TOUCH_EVENTS = [
  'pointertap',
  'pointerdown',
  'pointerup',
  'pointerupoutside',
  'pointermove',
  'pointerover',
  'pointerout',
  'wheel',
];

interface Click {
  owner: unknown;
  handler: unknown;
  hearsFirstOnly: boolean;
  run(): unknown;
  /** What the last click has led to, until that settles. */
  answer?: Promise<unknown>;
}

/** How a node meets the player: whether it takes touches, its clicks, and the looks that tell of its state. */
export class Touchable extends Shape {
  touch: Touch = 'auto';
  /** A disabled node keeps its colours and still stands in the way of touches, but nobody hears of them. */
  disabled = false;
  /** Milliseconds after a click that was heard in which further ones are dropped. */
  clickCooldown = 0;

  #clicks: Click[] = [];
  #cooling = false;
  #grey = false;
  #glow: string | undefined;
  #clip: Area | boolean = false;
  #clipEffect: Clip | undefined;

  // ---- looks

  /** Draws the node and everything in it without colour; it still takes clicks. */
  get grey(): boolean {
    return this.#grey;
  }
  set grey(value: boolean) {
    if (Boolean(value) === this.#grey) return;
    this.#grey = Boolean(value);
    this.updateFilters();
  }

  /** Grey and disabled at once. */
  get greyedOut(): boolean {
    return this.disabled && this.grey;
  }
  set greyedOut(value: boolean) {
    this.disabled = value;
    this.grey = value;
  }

  /** Colour of a shine around the node's outline. */
  get glow(): string | undefined {
    return this.#glow;
  }
  set glow(colour: string | undefined) {
    if (colour === this.#glow) return;
    this.#glow = colour;
    this.updateFilters();
  }

  protected updateFilters(needsGrey = this.#grey): void {
    if (this.destroyed) return;
    this.filters = [...(needsGrey ? [greyFilter()] : []), ...(this.#glow ? [glowFilter(this.#glow)] : [])];
  }

  /** Cuts drawing and touches to a rectangle of its own coordinates; `true` cuts to its size. */
  get clip(): Area | boolean {
    return this.#clip;
  }
  set clip(value: Area | boolean | undefined) {
    this.#clip = value || false;
    this.updateClip();
  }

  /** Whether the clip can cut anything off; one that can't is not drawn. */
  protected get clipCuts(): boolean {
    return this.#clip !== false;
  }

  protected updateClip(): void {
    const cuts = this.clipCuts;
    if (cuts && !this.#clipEffect) {
      this.#clipEffect = new Clip(this, () => this.#clipArea);
      this.addEffect(this.#clipEffect);
    } else if (!cuts && this.#clipEffect) {
      this.removeEffect(this.#clipEffect);
      this.#clipEffect.destroy();
      this.#clipEffect = undefined;
    }
  }

  get #clipArea(): Area {
    return typeof this.#clip === 'object'
      ? this.#clip
      : { x: 0, y: 0, width: this.width, height: this.height };
  }

  // ---- clicks

  /**
   * Runs `handler` on `owner`, with the fixed arguments, whenever the node is clicked. The click goes to the
   * innermost node that has such a handler, and ends there. A press that became a scroll is no click. A handler that
   * returns a promise hears of no further click until that has settled.
   */
  onClick<A extends unknown[]>(owner: unknown, handler: (...args: A) => unknown, ...args: A): void {
    this.#listen({ owner, handler, hearsFirstOnly: false, run: () => handler.apply(owner, args) });
  }

  /** Like `onClick`, but it hears no tap that follows on another. */
  onFirstClick<A extends unknown[]>(owner: unknown, handler: (...args: A) => unknown, ...args: A): void {
    this.#listen({ owner, handler, hearsFirstOnly: true, run: () => handler.apply(owner, args) });
  }

  #listen(click: Click): void {
    this.offClick(click.owner, click.handler);
    if (this.#clicks.length === 0) this.on('pointertap', this.#clicked, this);
    this.#clicks.push(click);
  }

  /** Takes click handlers away: one, all of an owner, or all. */
  offClick(owner?: unknown, handler?: unknown): void {
    this.#clicks = this.#clicks.filter(
      click => (owner && click.owner !== owner) || (handler && click.handler !== handler),
    );
    if (this.#clicks.length === 0) this.off('pointertap', this.#clicked, this);
  }

  /** Has an owner's handlers hear of clicks again, whatever they still wait for. */
  wakeClicks(owner: unknown): void {
    for (const click of this.#clicks) {
      if (click.owner === owner) click.answer = undefined;
    }
  }

  #clicked(event: FederatedPointerEvent): void {
    event.stopPropagation();
    if (this.#cooling || this.disabled) return;
    const tap = taps.current;
    let isHeard = false;
    for (const click of [...this.#clicks]) {
      if (this.destroyed || click.answer || (tap?.followsOn && click.hearsFirstOnly)) continue;
      isHeard = true;
      this.#run(click);
    }
    if (isHeard && !tap?.isIgnored && this.clickCooldown > 0) this.#coolDown();
  }

  #run(click: Click): void {
    const answer = click.run();
    if (!(answer instanceof Promise)) return;
    click.answer = answer;
    const end = () => {
      if (click.answer === answer) click.answer = undefined;
    };
    void answer.catch(error => host.reportError(error)).then(end);
  }

  /** The timer has an owner of its own: clearing the node's timers must not lock it for ever. */
  #coolDown(): void {
    this.#cooling = true;
    timers.once({}, this.clickCooldown, () => {
      this.#cooling = false;
    });
  }

  // ---- where touches land

  /** Where the pointer is in this node's own coordinates, also when it is outside. */
  get pointerPosition(): PointData {
    return this.toLocal(pointer.position);
  }

  /** The topmost node, this or one in it, that takes a touch at a point of the parent. */
  nodeAt(pointInParent: PointData): Touchable | undefined {
    if (this.touch === 'none' || !this.takesRoom) return undefined;
    this.updateLocalTransform();
    const point = this.localTransform.applyInverse(pointInParent);
    if (this.#clip && !within(this.#clipArea, point)) return undefined;
    for (let index = this.children.length - 1; index >= 0; index--) {
      const child = this.children[index];
      const found = child instanceof Touchable ? child.nodeAt(point) : undefined;
      if (found) return found;
    }
    return this.#takesTouches && this.containsPoint(point) ? this : undefined;
  }

  get #takesTouches(): boolean {
    if (this.touch !== 'auto') return this.touch === 'catch';
    return this.disabled || TOUCH_EVENTS.some(type => this.listenerCount(type) > 0);
  }

  /** A node without a size of its own is touched wherever it draws. */
  override containsPoint(point: PointData): boolean {
    if (this.hitArea) return this.hitArea.contains(point.x, point.y);
    if (within({ x: 0, y: 0, width: this.width, height: this.height }, point)) return true;
    return !(this.hasOwnWidth && this.hasOwnHeight) && within(this.getLocalBounds(), point);
  }
}

function within(area: Area, { x, y }: PointData): boolean {
  return x >= area.x && y >= area.y && x < area.x + area.width && y < area.y + area.height;
}
