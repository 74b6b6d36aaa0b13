import { Label } from '../text/Label';
import { Box } from '../widgets/Box';

const MARGIN = 8;

/** A few lines for developers on a dark ground, above everything else. */
export class Readout extends Box {
  readonly #label = this.addChild(new Label());

  constructor() {
    super();
    this.zIndex = 1;
    this.fill = '#000000b0';
    this.#label.color = '#ffe680';
    this.#label.position.set(MARGIN);
  }

  protected show(lines: string[]): void {
    this.#label.text = lines.join('\n');
    this.setSize(this.#label.width + 2 * MARGIN, this.#label.height + 2 * MARGIN);
  }
}
