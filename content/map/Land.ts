import { drawing, type Point, scaled } from '@content/art/pen/svg';
import { Ground, type MapSource } from '@content/art/picture';
import { type Cell, cellSize, centreOf } from './places';
import type { Prop } from './props';
import { box, contains, type Shape, touches } from './shape';

/** How far a walker's feet keep from water and walls. */
const clearance = 20;

/** A map in the making. Whatever is drawn on it also tells the mask, so the two cannot differ. */
export class Land {
  private readonly flat: string[] = [];
  private readonly upright: { y: number; markup: string }[] = [];
  private readonly overhead: string[] = [];
  /** Later zones lie over earlier ones: a bridge over its pond. */
  private readonly zones: { shape: Shape; walkable: boolean }[] = [];
  private readonly covers: Shape[] = [];
  private readonly taken: Shape[] = [];

  constructor(
    readonly size: number,
    private readonly spawn: Cell,
  ) {}

  /** Paints on the ground, over what was painted before. */
  paint(markup: string): void {
    this.flat.push(markup);
  }

  /** Paints over everything that stands: clouds and light. */
  veil(markup: string): void {
    this.overhead.push(markup);
  }

  open(shape: Shape): void {
    this.zones.push({ shape, walkable: true });
  }

  block(shape: Shape): void {
    this.zones.push({ shape, walkable: false });
    this.reserve(shape);
  }

  /** Keeps what is strewn later away from a shape. */
  reserve(shape: Shape): void {
    this.taken.push(shape);
  }

  isVacant(point: Point, distance: number): boolean {
    return !this.taken.some(shape => touches(shape, point, distance));
  }

  /** Stands a thing on the ground; a negative size mirrors it. */
  stand(prop: Prop, [x, y]: Point, size = 1): void {
    const scale = Math.abs(size);
    this.upright.push({ y, markup: prop.draw(x, y, scaled(size)) });
    const [half, depth] = prop.foot.map(measure => measure * scale) as [number, number];
    for (const offset of prop.legs ?? [0]) {
      const middle = x + offset * size;
      // Never less than a cell, or a thin trunk between two cell centres would stop nobody.
      const reach = Math.max(half + clearance, cellSize / 2);
      this.block(
        box(middle - reach, y - Math.max(depth, cellSize - clearance), middle + reach, y + clearance),
      );
    }
    if (!prop.cover) return;
    const [wide, high] = prop.cover;
    this.covers.push(box(x - wide * scale, y - high * scale, x + wide * scale, y));
  }

  /** The picture, or its upper part down to a height. */
  svg(height = this.size): string {
    const standing = [...this.upright].sort((a, b) => a.y - b.y).map(thing => thing.markup);
    return drawing(this.size, height, [...this.flat, ...standing, ...this.overhead].join(''));
  }

  /** Pockets that nobody can walk into count as blocked, so a random free cell is always a good one. */
  cells(): number[][] {
    const count = Math.ceil(this.size / cellSize);
    const mask = Array.from({ length: count }, () => new Array<number>(count).fill(Ground.Blocked));
    const waiting = [this.spawn];
    for (const { x, y } of waiting) {
      const centre = centreOf({ x, y });
      if (mask[x]?.[y] !== Ground.Blocked || !this.isWalkable(centre)) continue;
      mask[x]![y] = this.covers.some(cover => contains(cover, centre)) ? Ground.Behind : Ground.Free;
      waiting.push({ x: x + 1, y }, { x: x - 1, y }, { x, y: y + 1 }, { x, y: y - 1 });
    }
    return mask;
  }

  private isWalkable(point: Point): boolean {
    return this.zones.findLast(zone => contains(zone.shape, point))?.walkable ?? false;
  }
}

/** A square map that is laid out when it is first asked for. */
export function mapOf(id: number, size: number, spawn: Cell, layOut: (land: Land) => void): MapSource {
  let made: Land | undefined;
  const land = () => {
    if (made) return made;
    made = new Land(size, spawn);
    layOut(made);
    return made;
  };
  return { id, width: size, height: size, svg: () => land().svg(), cells: () => land().cells() };
}
