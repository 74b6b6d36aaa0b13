import type { Container } from 'pixi.js';
import { bindFields } from './bind';
import { Touchable } from './node/Touchable';
import { type Class, registry } from './registry';
import type { Script } from './Script';
import { touched } from './taps/touched';
import { timers } from './timers';
import { tweens } from './tweens';

enum Life {
  /** Not in the shown tree, or inactive. */
  Out,
  /** Its scripts are awake; their enabling waits until the whole subtree is awake. */
  Awake,
  Enabled,
}

/**
 * A node of the scene: the renderer's own container with a size, a place in its parent, scripts and a life.
 * `visible` hides drawing and input only; `active` governs the life of its scripts.
 */
export class Node extends Touchable {
  /** The name it was given in its description. */
  declare name: string;

  readonly #scripts: Script[] = [];
  #life = Life.Out;
  #active = true;
  #moving = false;
  #dying = false;

  // ---- children

  override addChild<U extends Container[]>(...children: U): U[0] {
    for (const child of children) this.#adopt(child, () => super.addChild(child));
    return children[0];
  }

  override addChildAt<U extends Container>(child: U, index: number): U {
    this.#adopt(child, () => super.addChildAt(child, Math.min(index, this.children.length)));
    return child;
  }

  override removeChild<U extends Container[]>(...children: U): U[0] {
    for (const child of children) {
      if (child.parent !== this) continue;
      if (child instanceof Node && !child.#moving) child.#leave();
      // Its scripts may have taken it away themselves.
      if (child.parent === this) super.removeChild(child);
    }
    this.childChanged();
    return children[0];
  }

  override removeChildren(begin = 0, end = this.children.length): Container[] {
    const removed = this.children.slice(begin, end);
    for (const child of removed) this.removeChild(child);
    return removed;
  }

  /** The nodes that were added to this one, in their order. */
  get nodes(): Node[] {
    return this.children.filter(child => child instanceof Node);
  }

  /** The first child of that name, or the descendant along a path of names. */
  child(...path: string[]): Node | undefined {
    let found: Node | undefined = this;
    for (const name of path) found = found?.nodes.find(child => child.name === name);
    return found;
  }

  /** Whether `other` is this node or lies anywhere in it. */
  contains(other: Container | null | undefined): boolean {
    return other ? other === this || this.contains(other.parent) : false;
  }

  /** Becomes the topmost child of `parent` without moving on the screen. */
  moveTo(parent: Node): void {
    const place = this.getGlobalPosition();
    parent.addChild(this);
    this.position.copyFrom(this.parent!.toLocal(place));
  }

  /** Equal children keep their order; nothing is redrawn where all do. */
  sortChildrenBy(compare: (a: Node, b: Node) => number): void {
    const nodes = this.nodes;
    const sorted = [...nodes].sort(compare);
    if (sorted.every((node, index) => node === nodes[index])) return;
    for (const node of sorted) this.addChild(node);
  }

  /** Moving within the shown tree disables nothing. */
  #adopt(child: Container, add: () => void): void {
    const node = child instanceof Node ? child : undefined;
    if (node) node.#moving = node.#life !== Life.Out && this.#life !== Life.Out;
    add();
    this.childChanged();
    if (!node) return;
    node.#moving = false;
    node.placeInParent();
    if (this.#life !== Life.Out) node.#wake();
    if (this.#life === Life.Enabled) node.#enable();
  }

  // ---- life

  /** An inactive node and everything in it sleeps; it is neither drawn nor touched. */
  get active(): boolean {
    return this.#active;
  }
  set active(value: boolean) {
    if (value === this.#active) return;
    this.#active = value;
    this.renderable = value;
    if (this.parent instanceof Node) this.parent.childChanged();
    if (!value) {
      this.#leave();
      return;
    }
    const parent = this.parent instanceof Node ? this.parent : undefined;
    if (parent && parent.#life !== Life.Out) this.#wake();
    if (parent && parent.#life === Life.Enabled) this.#enable();
  }

  /** Whether it belongs to the shown tree, with every node above it active. */
  get onStage(): boolean {
    return this.#life !== Life.Out;
  }

  /** Whether a player could see it: on the stage and neither it nor anything above it hidden. */
  get isShown(): boolean {
    if (!this.onStage) return false;
    for (let node: Container | null = this; node; node = node.parent) {
      if (!node.visible) return false;
    }
    return true;
  }

  /** Makes this node the root of a shown tree. */
  becomeStage(): void {
    touched.root = this;
    this.#wake();
    this.#enable();
  }

  #wake(): void {
    if (this.#life !== Life.Out || !this.#active) return;
    this.#life = Life.Awake;
    for (const script of [...this.#scripts]) script.live('awake');
    for (const child of [...this.children]) {
      if (child instanceof Node && child.parent === this && this.onStage) child.#wake();
    }
  }

  #enable(): void {
    if (this.#life !== Life.Awake) return;
    this.#life = Life.Enabled;
    for (const script of [...this.#scripts]) {
      // A script may close the window it stands in.
      if (this.#life !== Life.Enabled) return;
      script.live('enable');
    }
    for (const child of [...this.children]) {
      if (child instanceof Node && child.parent === this && this.#life === Life.Enabled) child.#enable();
    }
  }

  #leave(): void {
    if (this.#life === Life.Out) return;
    this.#life = Life.Out;
    for (const script of [...this.#scripts]) script.live('disable');
    for (const child of [...this.children]) {
      if (child instanceof Node) child.#leave();
    }
  }

  override destroy(): void {
    // A script may close its window from its own last words.
    if (this.#dying) return;
    this.#dying = true;
    this.#leave();
    for (const script of this.#scripts) script.live('destroy');
    timers.clearAll(this);
    tweens.clear(this);
    this.clip = false;
    super.destroy({ children: true });
  }

  // ---- scripts

  /** Adds a component; its declared fields are bound by name, or as `props` say. */
  addScript<T extends Script>(script: T, props: Record<string, unknown> = {}): T {
    this.attachScript(script);
    bindFields(script, this, props);
    if (this.#life !== Life.Out) script.live('awake');
    if (this.#life === Life.Enabled) script.live('enable');
    return script;
  }

  /** For templates, which bind the components only when all of them are there. */
  attachScript(script: Script): void {
    script.node = this;
    this.#scripts.push(script);
  }

  get scripts(): readonly Script[] {
    return this.#scripts;
  }

  /** The first component of that class or a subclass of it; a class may be named by its registry key. */
  getComponent<T>(type: Class<T> | string): T | undefined {
    const wanted = typeof type === 'string' ? registry.get(type) : type;
    if (!wanted) return undefined;
    return this.#scripts.find(script => script instanceof wanted) as T | undefined;
  }
}

Object.defineProperty(Node.prototype, 'name', {
  get(this: Node) {
    return this.label ?? '';
  },
  set(this: Node, value: string) {
    this.label = value;
  },
});
