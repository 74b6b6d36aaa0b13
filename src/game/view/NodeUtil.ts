import type { Node } from '@/engine';

/** Looking nodes up and binding their clicks, for code that is no script. */
export class NodeUtil {
  /** The node at the end of a path of names. */
  static getChildByName(node: Node, names: readonly string[]): Node | undefined {
    return node.child(...names);
  }

  static children(node: Node): Node[] {
    return node.nodes;
  }

  static onClick<A extends unknown[]>(
    node: Node,
    owner: unknown,
    handler: (...args: A) => void,
    ...args: A
  ): void {
    node.onClick(owner, handler, ...args);
  }

  static offClick(node: Node, owner: unknown, handler: unknown): void {
    node.offClick(owner, handler);
  }

  /** Whether a player could see the node. */
  static isShow(node: Node): boolean {
    return node.isShown;
  }
}
