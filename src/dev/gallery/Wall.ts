/*
 * Lays square exhibits out in rows on a scrolling panel and builds only those whose row touches
 * the visible part. A floor as high as all the rows together holds the frames, and a map from
 * exhibit index to frame records which are alive. Scrolling brings that map in line with the
 * visible rows, while new exhibits or a resize empty it and start again from the top.
 */
import { Box, Label, loader, type Node, Panel } from '@/engine';
import type { Exhibit } from './exhibits';

const CAPTION_HEIGHT = 28;

/** A scrolling grid that keeps only the exhibits in sight alive: a family may have thousands. */
export class Wall extends Panel {
  readonly #floor = this.addChild(new Box());
  readonly #shown = new Map<number, Node>();
  #exhibits: Exhibit[] = [];
  #side = 1;

  constructor() {
    super();
    this.on('scroll', () => this.#hang());
    this.on('resize', () => this.show(this.#exhibits, this.#side));
  }

  show(exhibits: Exhibit[], side: number): void {
    for (const frame of this.#shown.values()) frame.destroy();
    this.#shown.clear();
    loader.releaseUnused();
    this.#exhibits = exhibits;
    this.#side = side;
    this.#floor.setSize(this.width, Math.ceil(exhibits.length / this.#columns) * (side + CAPTION_HEIGHT));
    this.value = 0;
    this.#hang();
  }

  get #columns(): number {
    // At least one column, so that a panel narrower than a square neither divides by zero in
    // `show` nor takes a remainder by zero in `#hang`.
    return Math.max(1, Math.floor(this.width / this.#side));
  }

  #hang(): void {
    const rowHeight = this.#side + CAPTION_HEIGHT;
    // With width 1000, side 300, height 600 and value 700, three columns and rows of 328 give 6
    // here and 12 for `end`, so exhibits 6 to 11 hang.
    const first = Math.max(0, Math.floor(this.value / rowHeight)) * this.#columns;
    const end = Math.min(
      Math.ceil((this.value + this.height) / rowHeight) * this.#columns,
      this.#exhibits.length,
    );
    for (const [index, frame] of this.#shown) {
      if (index >= first && index < end) continue;
      frame.destroy();
      this.#shown.delete(index);
    }
    for (let index = first; index < end; index++) {
      if (this.#shown.has(index)) continue;
      const frame = this.#floor.addChild(this.#frame(this.#exhibits[index]));
      frame.position.set((index % this.#columns) * this.#side, Math.floor(index / this.#columns) * rowHeight);
      this.#shown.set(index, frame);
    }
  }

  #frame({ caption, make }: Exhibit): Node {
    const frame = Object.assign(new Box(), {
      width: this.#side,
      height: this.#side + CAPTION_HEIGHT,
      clip: true,
    });
    const look = {
      fontSize: 16,
      color: '#C9EADB',
      align: 'center',
      shrink: true,
      y: this.#side,
      width: this.#side,
    };
    frame.addChild(make(this.#side));
    frame.addChild(Object.assign(new Label(), look, { text: caption }));
    return frame;
  }
}
