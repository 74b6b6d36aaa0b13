import type { Node } from '../Node';
import { defineNodeKind } from '../nodeKinds';
import { Box } from './Box';

/** Shows one of its children. The others are only hidden: their scripts stay enabled. */
export class ViewStack extends Box {
  #selectedIndex = 0;

  /** -1 shows none. */
  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    const changed = index !== this.#selectedIndex;
    this.#selectedIndex = index;
    this.#show();
    if (changed) this.send('change', index);
  }

  get selection(): Node | undefined {
    return this.nodes[this.#selectedIndex];
  }

  constructor() {
    super();
    this.on('childAdded', () => this.#show());
  }

  #show(): void {
    this.nodes.forEach((page, index) => {
      page.visible = index === this.#selectedIndex;
    });
  }
}

defineNodeKind('ViewStack', ViewStack);
