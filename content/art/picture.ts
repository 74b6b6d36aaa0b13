import { drawing } from './pen/svg';

/** One picture of the game, drawn when the build needs it. */
export interface Picture {
  /** Path the game asks for: "atlas/common/btn-gold-m.png", "texture/icon/item/Icon_1001.png". */
  path: string;
  /** Size in design pixels. */
  width: number;
  height: number;
  /** Margins that do not stretch: top, right, bottom, left. */
  slice?: [number, number, number, number];
  /** Pixels of a single file for one design pixel, where the build's usual 1.5 is more than it needs. */
  density?: number;
  svg: () => string;
}

/** Digits or letters in one picture. */
export interface Sheet extends Picture {
  /** Where each glyph stands: x and width. */
  glyphs: Record<string, [number, number]>;
  /** How far neighbours slide together, since every glyph carries its own rim. */
  overlap: number;
}

/** What a map's mask says of one cell of 64 pixels. */
export const Ground = { Free: 0, Behind: 1, Blocked: 2 } as const;

/** A place to walk in: the ground and its mask come from the same shapes. */
export interface MapSource {
  id: number;
  width: number;
  height: number;
  svg: () => string;
  /** Columns from left to right, each from top to bottom, with values of `Ground`. */
  cells: () => number[][];
}

/** A picture of a family, its body drawn when it is needed. */
export const picture = (
  path: string,
  [width, height]: [number, number],
  body: () => string,
  slice?: Picture['slice'],
): Picture => ({ path, width, height, ...(slice && { slice }), svg: () => drawing(width, height, body()) });

/** The same picture under another of the names that the game uses. */
export const alias = <P extends Picture>(path: string, original: P): P => ({ ...original, path });

/** A piece of the interface kit, which every screen may use. */
export const piece = (name: string, size: [number, number], body: () => string, slice?: Picture['slice']) =>
  picture(`atlas/common/${name}.png`, size, body, slice);
