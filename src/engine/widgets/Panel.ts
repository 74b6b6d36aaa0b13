import type { Container, PointData } from 'pixi.js';
import { clock } from '../clock';
import { Node } from '../Node';
import { ALONG, type Axis } from '../node/edges';
import { reflow } from '../node/reflow';
import { defineNodeKind } from '../nodeKinds';
import { pointer } from '../pointer';
import { timers } from '../timers';
import { Box } from './Box';
import { Roll } from './Roll';

export type PanelAxis = 'vertical' | 'horizontal' | 'both' | 'none';

const AXES: Record<PanelAxis, Axis[]> = { vertical: ['y'], horizontal: ['x'], both: ['x', 'y'], none: [] };
/** A finger that moves less than this still means a click. */
const DRAG_THRESHOLD = 12;

class Content extends Node {
  override childChanged(): void {
    if (this.parent instanceof Panel) reflow(this.parent);
  }
}

/**
 * A window on a content that is larger than itself and can be dragged. What is added to it goes into `content`.
 * It sends "scroll" whenever the content has moved.
 */
export class Panel extends Box {
  /** Moved by the panel; as large as the panel, so that edges count from what is seen. */
  readonly content: Node = new Content();
  axis: PanelAxis = 'vertical';
  /** How long it rolls on after a throw: 0 not at all, near 1 for long. */
  rollRatio = 0.75;
  /** Whether it can be pulled beyond its ends and springs back. */
  elastic = true;
  wheel = true;
  /** Comes to rest on whole lengths of the panel. */
  paging = false;

  readonly #rolls = { x: new Roll(), y: new Roll() };
  #pressedAt: PointData | undefined;

  constructor() {
    super();
    super.addChild(this.content);
    this.clip = true;
    this.on('pointerdown', this.#press, this);
    this.on('wheel', event => this.#turnWheel(event.movementY, event));
  }

  // ---- children

  override addChild<U extends Container[]>(...children: U): U[0] {
    return this.content.addChild(...children);
  }

  override addChildAt<U extends Container>(child: U, index: number): U {
    return this.content.addChildAt(child, index);
  }

  override removeChild<U extends Container[]>(...children: U): U[0] {
    return children[0] === this.content
      ? super.removeChild(...children)
      : this.content.removeChild(...children);
  }

  override removeChildren(begin?: number, end?: number): Container[] {
    return this.destroyed ? super.removeChildren() : this.content.removeChildren(begin, end);
  }

  override get nodes(): Node[] {
    return this.content.nodes;
  }

  // ---- position

  /** How far it is scrolled along its axis; upright where it has both. */
  get value(): number {
    return this.#rolls[this.#mainAxis].value;
  }
  set value(value: number) {
    this.#jump(this.#mainAxis, value);
  }

  get maximum(): number {
    return this.#measure(this.#mainAxis);
  }

  get scrollX(): number {
    return this.#rolls.x.value;
  }
  set scrollX(value: number) {
    this.#jump('x', value);
  }
  get scrollY(): number {
    return this.#rolls.y.value;
  }
  set scrollY(value: number) {
    this.#jump('y', value);
  }

  scrollTo(x: number, y: number): void {
    this.scrollX = x;
    this.scrollY = y;
  }

  get #mainAxis(): Axis {
    return this.axis === 'horizontal' ? 'x' : 'y';
  }

  #measure(axis: Axis): number {
    const size = this[ALONG[axis].size];
    const beyond = Math.max(0, this.content.reach(axis) - size);
    const maximum = this.paging && size ? Math.ceil(beyond / size) * size : beyond;
    this.#rolls[axis].maximum = maximum;
    return maximum;
  }

  #jump(axis: Axis, value: number): void {
    this.#measure(axis);
    this.#rolls[axis].jump(value);
    this.#moved();
  }

  #moved(): void {
    const { x, y } = this.#rolls;
    if (this.content.x === -x.value && this.content.y === -y.value) return;
    this.content.position.set(-x.value, -y.value);
    this.send('scroll', this.value);
  }

  protected override get contentWidth(): number {
    return this.content.reach('x');
  }
  protected override get contentHeight(): number {
    return this.content.reach('y');
  }

  protected override resized(): void {
    if (this.destroyed) return;
    this.content.setSize(this.width, this.height);
    super.resized();
  }

  override childChanged(): void {
    reflow(this);
  }

  /** A content that shrank must not leave the panel looking at nothing. */
  override layOut(): void {
    super.layOut();
    for (const axis of AXES.both) {
      const roll = this.#rolls[axis];
      if (roll.value > this.#measure(axis) && !roll.isHeld && !roll.isMoving) this.#jump(axis, roll.value);
    }
  }

  // ---- dragging

  #press(): void {
    if (this.#pressedAt || !pointer.isDown) return;
    this.#pressedAt = pointer.position.clone();
    pointer.on('move', this.#move, this).on('release', this.#release, this);
    const position = this.pointerPosition;
    for (const axis of AXES.both) this.#rolls[axis].touch(position[axis], pointer.time);
    if (AXES[this.axis].some(axis => this.#rolls[axis].isRushing)) this.#grab();
    // The last of a roll stops under the finger too, but that touch is meant as a click.
    else for (const axis of AXES.both) this.#rolls[axis].brake();
  }

  #move(): void {
    const position = this.pointerPosition;
    if (!this.#isHeld && this.#claims()) this.#grab();
    for (const axis of AXES[this.axis]) this.#rolls[axis].drag(position[axis], pointer.time, this.elastic);
    this.#moved();
  }

  get #isHeld(): boolean {
    return this.#rolls.x.isHeld || this.#rolls.y.isHeld;
  }

  /** Of panels within each other, the innermost that can move the way of the finger takes the drag. */
  #claims(): boolean {
    if (pointer.scrolled || !this.#pressedAt) return false;
    const { position } = pointer;
    const across = Math.abs(position.x - this.#pressedAt.x);
    const down = Math.abs(position.y - this.#pressedAt.y);
    if (Math.max(across, down) < DRAG_THRESHOLD) return false;
    const axis = across > down ? 'x' : 'y';
    return AXES[this.axis].includes(axis) && this.#measure(axis) > 0;
  }

  #grab(): void {
    pointer.scrolled = true;
    const position = this.pointerPosition;
    for (const axis of AXES[this.axis]) {
      if (this.#measure(axis) > 0) this.#rolls[axis].grab(position[axis]);
    }
  }

  #release(): void {
    this.#stopListening();
    if (!this.#isHeld) return;
    for (const axis of AXES.both)
      this.#rolls[axis].letGo(pointer.time, this.paging ? this[ALONG[axis].size] : 0);
    // The rolls own the timer, so that clearing the panel's timers leaves no content hanging beyond its end.
    timers.everyFrames(this.#rolls, 1, this.#roll);
  }

  readonly #roll = (): void => {
    const { x, y } = this.#rolls;
    x.advance(clock.elapsed, this.rollRatio, this.elastic);
    y.advance(clock.elapsed, this.rollRatio, this.elastic);
    if (!x.isMoving && !y.isMoving) timers.clearAll(this.#rolls);
    this.#moved();
  };

  #turnWheel(distance: number, event: { stopPropagation(): void }): void {
    if (!this.wheel || this.axis === 'none' || this.maximum === 0) return;
    event.stopPropagation();
    this.value += this.paging ? Math.sign(distance) * this[ALONG[this.#mainAxis].size] : distance;
  }

  #stopListening(): void {
    this.#pressedAt = undefined;
    pointer.off('move', this.#move, this).off('release', this.#release, this);
  }

  override destroy(): void {
    super.destroy();
    this.#stopListening();
    timers.clearAll(this.#rolls);
  }
}

defineNodeKind('Panel', Panel);
