import type { AStarNode } from './AStarGrid';

const comesBefore = (a: AStarNode, b: AStarNode) => a.f < b.f || (a.f === b.f && a.order < b.order);

/** The nodes that a search has yet to expand, as a heap: the cheapest first, and among equals the one opened first. */
export class OpenList {
  readonly #heap: AStarNode[] = [];
  #opened = 0;

  add(node: AStarNode): void {
    node.order = this.#opened++;
    node.place = this.#heap.length;
    this.raise(node);
  }

  /** For a node that has become cheaper. */
  raise(node: AStarNode): void {
    let { place } = node;
    while (place > 0) {
      const above = (place - 1) >> 1;
      if (!comesBefore(node, this.#heap[above])) break;
      this.#put(this.#heap[above], place);
      place = above;
    }
    this.#put(node, place);
  }

  take(): AStarNode | undefined {
    const first = this.#heap[0];
    const last = this.#heap.pop();
    if (!last) return undefined;
    if (last !== first) this.#sinkFromTop(last);
    first.place = -1;
    return first;
  }

  #sinkFromTop(node: AStarNode): void {
    const heap = this.#heap;
    let place = 0;
    for (let below = 1; below < heap.length; below = 2 * place + 1) {
      if (below + 1 < heap.length && comesBefore(heap[below + 1], heap[below])) below++;
      if (!comesBefore(heap[below], node)) break;
      this.#put(heap[below], place);
      place = below;
    }
    this.#put(node, place);
  }

  #put(node: AStarNode, place: number): void {
    this.#heap[place] = node;
    node.place = place;
  }
}
