/** The files that the content build writes and the engine reads. */

/** "fileconfig.json". */
export interface AtlasMap {
  /** For every atlas, the paths of the pictures it holds. */
  atlases: Record<string, string[]>;
  /** For single pictures: picture pixels for one design pixel, where that is not 1. */
  densities: Record<string, number>;
  /** For backdrops that also come cut to an upright phone: their whole width in design pixels. */
  backdrops?: Record<string, number>;
}

/**
 * How much of a backdrop's middle an upright device gets, in design pixels: as much as a tablet shows. In a browser only
 * phones count, whose windows keep their shape.
 */
export const UPRIGHT = {
  width: 960,
  media: '(pointer: coarse) and (max-aspect-ratio: 7/10)',
  fileOf: (backdrop: string) => backdrop.replace(/\.\w+$/, '-upright$&'),
} as const;

/** An ".atlas" file: one picture, and where the small ones lie in it. */
export interface AtlasFile {
  /** Name of the picture, which lies in the same folder. */
  picture: string;
  /** Picture pixels for one design pixel. */
  density: number;
  frames: Record<string, AtlasFrame>;
}

export interface AtlasFrame {
  /** x, y, width and height in picture pixels. */
  at: number[];
  /** The empty rim cut off at left and top, then the full size, in picture pixels. Not for slices and digit sheets. */
  trim?: number[];
  /** Margins that are not stretched: top, right, bottom, left, in design pixels. */
  slice?: number[];
  /** Of a digit sheet: x and width of each character, in design pixels. */
  glyphs?: Record<string, number[]>;
  /** Of a digit sheet: design pixels by which a character reaches into the one before it. */
  overlap?: number;
}

/** An ".sk" file. */
export interface SkeletonAsset {
  skeleton: { frameRate: number; armature: Armature[] };
  /** Path of the atlas whose frames are named as the skeleton's displays. */
  atlas: string;
}

/** What the engine plays of the open bone format 5.5. */
export interface Armature {
  frameRate?: number;
  /** Parents stand before their children. */
  bone: { name: string; parent?: string; transform?: BoneTransform }[];
  slot: {
    name: string;
    parent: string;
    displayIndex?: number;
    blendMode?: string;
    color?: { aM?: number };
  }[];
  skin: { slot: { name: string; display: { name: string; transform?: BoneTransform }[] }[] }[];
  animation: Animation[];
}

export interface BoneTransform {
  x?: number;
  y?: number;
  scX?: number;
  scY?: number;
  skX?: number;
  skY?: number;
}

export interface Key {
  /** Frames until the next key. */
  duration?: number;
  /** Present where the value glides to the next key's. */
  tweenEasing?: number | null;
}

export interface Animation {
  name: string;
  duration: number;
  frame?: (Key & { events?: { name: string }[] })[];
  bone?: {
    name: string;
    translateFrame?: (Key & { x?: number; y?: number })[];
    rotateFrame?: (Key & { rotate?: number })[];
    scaleFrame?: (Key & { x?: number; y?: number })[];
  }[];
  slot?: {
    name: string;
    displayFrame?: (Key & { value?: number })[];
    colorFrame?: (Key & { value?: { aM?: number } })[];
  }[];
}
