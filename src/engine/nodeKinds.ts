import type { Node } from './Node';

const kinds = new Map<string, new () => Node>();

/** Makes a node class available to descriptions under a short name. */
export function defineNodeKind(name: string, type: new () => Node): void {
  kinds.set(name, type);
}

export function nodeKind(name: string): (new () => Node) | undefined {
  return kinds.get(name);
}
