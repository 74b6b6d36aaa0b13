import type { RedBallDefine } from '@/config/rows/task';

/** What shows a node's dot. */
export interface RedBallView {
  showRedBall(on: boolean): void;
}

/** One red dot in its tree. */
export class RedBallNode {
  readonly children: RedBallNode[] = [];
  parent?: RedBallNode;
  /** The component that was bound last. */
  param?: RedBallView;
  /** Whether the dot was on when its tree was last looked at. */
  active = false;

  constructor(readonly content: RedBallDefine) {}

  get root(): RedBallNode {
    return this.parent?.root ?? this;
  }

  addChild(child: RedBallNode): void {
    if (!this.children.includes(child)) this.children.push(child);
    child.parent = this;
  }
}
