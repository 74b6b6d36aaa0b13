import type { Node } from './Node';

/** Answers once a node has been destroyed: at once where there is none. */
export function untilGone(node: Node | undefined): Promise<void> {
  if (!node || node.destroyed) return Promise.resolve();
  return new Promise(answer => node.once('destroyed', () => answer()));
}
