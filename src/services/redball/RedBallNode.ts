import type { RedBallDefine } from '@/config/rows/task';
import type { Node } from '@/engine';

/** What shows a node's dot. */
export interface RedBallView {
  /** A node whose script knows what the dot stands for at present. */
  paramNode?: Node;
  showRedBall(on: boolean): void;
}

/** One red dot in its tree. */
export class RedBallNode {
  readonly children: RedBallNode[] = [];
  parent?: RedBallNode;
  /** Whether the dot was on when its tree was last looked at. */
  active = false;

  /** The same dot may stand on the main screen and in a window; the newest is last. */
  readonly #views = new Set<RedBallView>();

  constructor(readonly content: RedBallDefine) {}

  get root(): RedBallNode {
    return this.parent?.root ?? this;
  }

  /** The view that checks consult: the newest that has a `paramNode`, or else the newest. */
  get param(): RedBallView | undefined {
    const newestFirst = [...this.#views].reverse();
    return newestFirst.find(view => view.paramNode) ?? newestFirst[0];
  }

  addChild(child: RedBallNode): void {
    if (!this.children.includes(child)) this.children.push(child);
    child.parent = this;
  }

  bind(view: RedBallView): void {
    this.#views.add(view);
  }

  unbind(view: RedBallView): void {
    this.#views.delete(view);
  }

  show(): void {
    for (const view of this.#views) view.showRedBall(this.active);
  }

  /** Lets the script on the `paramNode` decide, by its method of that name. Without one the dot is off. */
  ask(method: string, ...args: unknown[]): boolean {
    const script = this.param?.paramNode?.scripts.find(candidate => method in candidate);
    return Boolean(script && Reflect.get(script, method).apply(script, args));
  }
}
