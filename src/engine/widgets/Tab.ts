import { defineNodeKind } from '../nodeKinds';
import { Box } from './Box';
import { Button } from './Button';

/** A set of buttons, of which one is chosen. It sends "change" with the index, also when code chooses. */
export class Tab extends Box {
  #selectedIndex = -1;

  constructor() {
    super();
    this.on('childAdded', tab => {
      if (tab instanceof Button) tab.onClick(this, () => this.#choose(tab));
      this.#mark();
    });
  }

  /** -1 chooses none. */
  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this.#selectedIndex) return;
    this.#selectedIndex = index;
    this.#mark();
    this.send('change', index);
  }

  get #buttons(): Button[] {
    return this.nodes.filter(node => node instanceof Button);
  }

  #choose(tab: Button): void {
    this.selectedIndex = this.#buttons.indexOf(tab);
  }

  #mark(): void {
    this.#buttons.forEach((tab, index) => {
      tab.selected = index === this.#selectedIndex;
    });
  }
}

defineNodeKind('Tab', Tab);
