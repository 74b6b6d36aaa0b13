import { type Container, EventBoundary, EventEmitter, FederatedPointerEvent, Point } from 'pixi.js';
import { clock } from './clock';
import type { Touchable } from './node/Touchable';
import { taps } from './taps/taps';
import { type Path, touched } from './taps/touched';

/** Events want one; the search for their target is our own. */
const boundary = new EventBoundary();

/**
 * The fingers or the mouse, in stage coordinates. Nodes hear "pointerdown", "pointermove", "pointerup",
 * "pointerupoutside", "pointerover", "pointerout" and "pointertap", from the touched one outwards. The pointer itself
 * tells of the first finger wherever it is: "press", "move", and "release", which also comes when the page is left.
 */
class Pointer extends EventEmitter {
  readonly position = new Point();
  /**
   * When the finger last did something, by the clock that stamps the page's events. Only that tells how fast it moves, and
   * how soon taps have followed on one another, since a busy page hears of several events at once. It compares with nothing
   * else: the game's clock is another.
   */
  time = 0;
  /** The press under way has moved a scroll panel, so its release is no click. */
  scrolled = false;

  readonly #presses = new Map<number, Path>();
  #first: number | undefined;
  #heardAt = 0;
  #releasedAt = Number.NEGATIVE_INFINITY;
  #over: Path = [];

  get isDown(): boolean {
    return this.#first !== undefined;
  }

  /** How long nobody has touched the screen, in milliseconds. */
  get restedFor(): number {
    return this.isDown ? 0 : clock.now - this.#releasedAt;
  }

  /** The node that a touch at this place would reach. */
  nodeAt(x: number, y: number): Touchable | undefined {
    return touched.nodeAt({ x, y });
  }

  press(x: number, y: number, id = 0, time = clock.real): void {
    if (this.#presses.has(id)) this.cancel();
    this.#hear(time);
    taps.begin();
    this.#first ??= id;
    if (id === this.#first) {
      this.scrolled = false;
      this.position.set(x, y);
      // Whoever makes way for a press lets it through to what he has covered.
      this.#tell('press');
    }
    const path = touched.pathAt({ x, y });
    this.#presses.set(id, path);
    if (id === this.#first) this.#hover(path, x, y);
    dispatch('pointerdown', path, { x, y, id });
  }

  move(x: number, y: number, id = 0, time = clock.real): void {
    if (this.isDown && id !== this.#first) return;
    this.#hear(time);
    const path = touched.pathAt({ x, y });
    this.#hover(path, x, y);
    dispatch('pointermove', path, { x, y, id });
    this.#tell('move');
  }

  release(x: number, y: number, id = 0, time = clock.real): void {
    const pressed = this.#presses.get(id);
    if (!pressed) return;
    this.#hear(time);
    const [path, place] = [touched.pathAt({ x, y }), { x, y, id }];
    this.#end(id, path, place);
    if (this.scrolled) return;
    const common = pressed.filter(node => path.includes(node));
    if (taps.reaches(common, place, time)) dispatch('pointertap', common, place);
  }

  /** Ends every press without a click. */
  cancel(): void {
    // This has no stamp, as it also comes when the page is left.
    this.#hear(this.time + clock.real - this.#heardAt);
    for (const id of [...this.#presses.keys()])
      this.#end(id, [], { x: this.position.x, y: this.position.y, id });
  }

  /** Turns the wheel over the innermost node that listens to "wheel"; the event's `movementY` is the distance. */
  wheel(x: number, y: number, distance: number): void {
    dispatch('wheel', touched.pathAt({ x, y }), { x, y, id: 0, distance });
  }

  /** A first tap in the middle of a node, as a player would make it: whatever covers the node gets the click. */
  tap(node: Container): void {
    taps.endBurst();
    taps.trust();
    const { x, y } = node.toGlobal({ x: node.width / 2, y: node.height / 2 });
    this.press(x, y);
    this.release(x, y);
  }

  #hear(time: number): void {
    this.time = time;
    this.#heardAt = clock.real;
  }

  #end(id: number, path: Path, place: Place): void {
    const pressed = this.#presses.get(id) ?? [];
    this.#presses.delete(id);
    const isFirst = id === this.#first;
    if (isFirst) {
      this.#first = undefined;
      this.#releasedAt = clock.now;
      this.position.set(place.x, place.y);
    }
    dispatch('pointerup', path, place);
    const missed = pressed.filter(node => node.disabled || !path.includes(node));
    dispatch('pointerupoutside', missed, place);
    if (isFirst) this.#tell('release');
  }

  #hover(path: Path, x: number, y: number): void {
    const before = this.#over;
    this.#over = path;
    this.position.set(x, y);
    dispatch('pointerout', without(before, path), { x, y, id: 0 });
    dispatch('pointerover', without(path, before), { x, y, id: 0 });
  }

  #tell(type: string): void {
    this.emit(type, { type, data: this.position });
  }
}

interface Place {
  x: number;
  y: number;
  id: number;
  distance?: number;
}

function without(path: Path, other: Path): Path {
  return path.filter(node => !other.includes(node));
}

function dispatch(type: string, path: Path, { x, y, id, distance = 0 }: Place): void {
  if (path.length === 0) return;
  const event = new FederatedPointerEvent(boundary);
  event.type = type;
  event.pointerId = id;
  event.target = path[0];
  event.global.set(x, y);
  event.movement.y = distance;
  for (const node of path) {
    // A node that was disabled while it was pressed must still hear that the press is over.
    if (node.destroyed || (node.disabled && !ENDINGS.includes(type))) continue;
    event.currentTarget = node;
    node.emit(type, event);
    if (event.propagationStopped) return;
  }
}

const ENDINGS = ['pointerupoutside', 'pointerout'];

export const pointer = new Pointer();
