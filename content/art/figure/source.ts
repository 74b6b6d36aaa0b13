import type { BoneTransform } from '@/engine/formats';

/** One picture of a figure; its size is in the figure's own units. */
export interface Part {
  width: number;
  height: number;
  /** The drawing with so many pixels to a unit. */
  svg: (scale: number) => string;
}

/** What the build packs into one skeleton file. */
export interface SkeletonSource {
  /** Path the game asks for: "dragonbone/avatar/avatar_0.sk". */
  path: string;
  /** Pixels in the atlas for one unit of the parts. */
  density: number;
  /** Sources that name the same atlas draw their parts from one set; a part's name means the same picture in all. */
  atlas?: string;
  draw: () => SkeletonDrawing;
}

export interface SkeletonDrawing {
  /** Pictures by the texture name under which the skeleton shows them. */
  parts: Record<string, Part>;
  /** Open bone format 5.5 with one armature; its animations are the actions the game plays. */
  skeleton: SkeletonFile;
}

export interface SkeletonFile {
  frameRate: number;
  name: string;
  version: string;
  compatibleVersion: string;
  armature: ArmatureData[];
}

export interface ArmatureData {
  type: 'Armature';
  name: string;
  frameRate: number;
  bone: BoneData[];
  slot: SlotData[];
  skin: { slot: { name: string; display: DisplayData[] }[] }[];
  animation: AnimationData[];
  defaultActions: { gotoAndPlay: string }[];
}

export interface BoneData {
  name: string;
  parent?: string;
  transform?: BoneTransform;
}

export interface SlotData {
  name: string;
  parent: string;
  /** Which of its pictures a slot shows at rest; -1 shows none. */
  displayIndex?: number;
  blendMode?: 'add';
  color?: { aM: number };
}

export interface DisplayData {
  name: string;
  transform: BoneTransform;
}

interface Key {
  duration: number;
  tweenEasing?: number;
}

export interface AnimationData {
  name: string;
  duration: number;
  /** 0 plays for ever. */
  playTimes: number;
  frame?: { duration: number; events?: { name: string }[] }[];
  bone: {
    name: string;
    translateFrame?: (Key & { x: number; y: number })[];
    rotateFrame?: (Key & { rotate: number })[];
    scaleFrame?: (Key & { x: number; y: number })[];
  }[];
  slot?: {
    name: string;
    displayFrame?: { duration: number; value: number }[];
    colorFrame?: (Key & { value: { aM: number } })[];
  }[];
}
