import type { MainEnterDefine } from '@/config/rows/map';
import { EnterLayout } from '@/core/const/adventure/map';

/** An entrance and its place in the main UI. */
export interface EnterInfo {
  layout: EnterLayout;
  cfg: MainEnterDefine;
  x: number;
  y: number;
}

type CornerBox = Readonly<Record<'x' | 'y' | 'width' | 'height', number>>;

interface Filling {
  /** What is filled first, and how many icons one of them takes. */
  line: 'row' | 'column';
  length: number;
  towards: readonly [x: 1 | -1, y: 1 | -1];
  /** The point of the corner box at which the first icon stands, in shares of its size. */
  from: readonly [x: number, y: number];
}

const FILLINGS: Record<EnterLayout, Filling> = {
  [EnterLayout.LeftTop]: { line: 'row', length: 5, towards: [1, 1], from: [0, 0] },
  [EnterLayout.LeftUp]: { line: 'column', length: 5, towards: [1, 1], from: [0, 0] },
  [EnterLayout.LeftDown]: { line: 'column', length: 5, towards: [1, -1], from: [0, 1] },
  [EnterLayout.RightTop]: { line: 'row', length: 6, towards: [-1, 1], from: [0, 0] },
  [EnterLayout.RightUp]: { line: 'column', length: 5, towards: [-1, 1], from: [0, 0] },
  [EnterLayout.RightDown]: { line: 'column', length: 5, towards: [-1, -1], from: [1, 1] },
};

/** The entrances of one corner, and where each of them stands. */
export class EnterTree {
  readonly #enters = new Map<number, EnterInfo>();

  constructor(
    private readonly box: CornerBox,
    readonly corner: EnterLayout,
    readonly space: readonly [x: number, y: number],
  ) {}

  add(enter: EnterInfo): void {
    this.#enters.set(enter.cfg.cfgData.id, enter);
  }

  getEnters(): EnterInfo[] {
    return [...this.#enters.values()].sort(
      ({ cfg: a }, { cfg: b }) => a.cfgData.sort - b.cfgData.sort || a.cfgData.id - b.cfgData.id,
    );
  }

  layout(): void {
    const { box, space } = this;
    const { line, length, towards, from } = FILLINGS[this.corner];
    for (const [index, enter] of this.getEnters().entries()) {
      const [along, across] = [index % length, Math.floor(index / length)];
      const [column, row] = line === 'row' ? [along, across] : [across, along];
      enter.x = box.x + from[0] * box.width + towards[0] * column * space[0];
      enter.y = box.y + from[1] * box.height + towards[1] * row * space[1];
    }
  }

  clear(): void {
    this.#enters.clear();
  }
}
