import { ServiceCenter } from '../ServiceCenter';
import { RedBallNode } from './RedBallNode';

/** The nodes of the red dots that some view has needed, for the whole run. */
export class RedBallTree {
  static readonly shared = new RedBallTree();

  readonly #nodes = new Map<number, RedBallNode>();

  getCoreNode(id: number): RedBallNode | undefined {
    return this.#nodes.get(id);
  }

  /** The node of an id, built with all below it when it is new. */
  createCoreNode(id: number): RedBallNode | undefined {
    const known = this.#nodes.get(id);
    if (known) return known;
    const row = ServiceCenter.cfgService.coreContainer.getRedBallDefine(id);
    if (!row) {
      console.error(`找不到红点配置：${id}`);
      return undefined;
    }
    const node = new RedBallNode(row);
    this.#nodes.set(id, node);
    for (const childId of row.children) {
      const child = this.createCoreNode(childId);
      if (child) node.addChild(child);
    }
    return node;
  }
}
