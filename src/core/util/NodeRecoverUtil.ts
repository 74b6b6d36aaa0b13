import { type Node, timers, tweens } from '@/engine';

export class NodeRecoverUtil {
  /** Makes a node fit for the pool. Its skin, text and filters stay as they are. */
  static recoverNode<T extends Node>(node: T): T {
    node.position.set(0, 0);
    node.scale.set(1);
    node.visible = true;
    node.alpha = 1;
    node.removeFromParent();
    tweens.clear(node);
    timers.clearAll(node);
    return node;
  }
}
