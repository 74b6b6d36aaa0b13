/*
 * Turns an armature into flat numbers that a figure can pose quickly. The constructor lays out
 * bones, slots and the pose at rest, and every channel has a fixed place in that list. An action
 * is looked up by name and becomes tracks, which write absolute values into the same places, and
 * cues counted in frames. The tracks are worked out from the pose at rest, so that pose must stay
 * unchanged; a figure poses a copy.
 */
import { DEG_TO_RAD, Matrix, type Texture } from 'pixi.js';
import type { Animation, Armature, BoneTransform, Key } from '../formats';
import { type Track, Tracks } from './Tracks';

/** A pose is one list of numbers: these for each bone, then those for each slot. */
export enum BoneChannel {
  X,
  Y,
  Turn,
  ScaleX,
  ScaleY,
  Count,
}
/**
 * `Count` must stay last, as it is the step from one slot to the next. A negative `Display` shows
 * nothing.
 */
export enum SlotChannel {
  Display,
  Alpha,
  Count,
}

export interface Display {
  texture: Texture;
  /** From the picture's middle to its bone. */
  matrix: Matrix;
}

export interface Action {
  frames: number;
  tracks: Tracks;
  cues: { frame: number; name: string }[];
}

/** An armature in the form in which it is played; all figures of one file share it. */
export class Rig {
  /** `parent` is -1 for a root; `shear` is the angle by which the bone's axes are not square. */
  readonly bones: { parent: number; shear: number }[];
  readonly slots: { bone: number; additive: boolean; displays: (Display | undefined)[] }[];
  readonly restPose: Float64Array;
  readonly #armature: Armature;
  readonly #actions = new Map<string, Action>();

  constructor(armature: Armature, textures: ReadonlyMap<string, Texture>) {
    this.#armature = armature;
    const { bone, slot, skin } = armature;
    // A figure places bones in this order and reads the parent's matrix first, so a parent must
    // stand before its children.
    this.bones = bone.map(({ parent, transform: { skX = 0, skY = 0 } = {} }) => ({
      parent: indexOf(bone, parent),
      shear: (skX - skY) * DEG_TO_RAD,
    }));
    this.slots = slot.map(({ name, parent, blendMode }) => ({
      bone: indexOf(bone, parent),
      additive: blendMode === 'add',
      displays: (skin[0]?.slot.find(entry => entry.name === name)?.display ?? []).map(display => {
        const texture = textures.get(display.name);
        // A missing texture leaves a gap instead of closing up, or the display indices after it
        // would point to the wrong pictures.
        return texture && { texture, matrix: matrixOf(display.transform) };
      }),
    }));
    // The order must match the channel enums. With two bones, the first slot has its display at 10
    // and its alpha at 11.
    this.restPose = Float64Array.from([
      ...bone.flatMap(({ transform: { x = 0, y = 0, skY = 0, scX = 1, scY = 1 } = {} }) => [
        x,
        y,
        skY * DEG_TO_RAD,
        scX,
        scY,
      ]),
      ...slot.flatMap(({ displayIndex = 0, color }) => [displayIndex, opacityOf(color)]),
    ]);
  }

  /** Actions are prepared when they are first played: most figures never play most of theirs. */
  action(name: string): Action | undefined {
    const known = this.#actions.get(name);
    if (known) return known;
    const animation = this.#armature.animation.find(entry => entry.name === name);
    if (!animation) return undefined;
    const tracks = new Tracks([...this.#boneTracks(animation), ...this.#slotTracks(animation)]);
    const action = { frames: animation.duration, tracks, cues: cuesOf(animation) };
    this.#actions.set(name, action);
    return action;
  }

  #boneTracks({ bone = [] }: Animation): Track[] {
    return bone.flatMap(({ name, translateFrame, rotateFrame, scaleFrame }) => {
      const first = indexOf(this.#armature.bone, name) * BoneChannel.Count;
      // An unknown bone gives -1 * 5 = -5, so its keys are dropped.
      if (first < 0) return [];
      // Keys are relative to rest: a rest x of 20 with a key of 5 gives 25, a rest scale of 2 with
      // a key of 1.5 gives 3. A key without a value therefore means the rest itself.
      const rest = (channel: BoneChannel) => this.restPose[first + channel];
      return [
        ...track(first + BoneChannel.X, translateFrame, ({ x = 0 }) => rest(BoneChannel.X) + x),
        ...track(first + BoneChannel.Y, translateFrame, ({ y = 0 }) => rest(BoneChannel.Y) + y),
        ...track(
          first + BoneChannel.Turn,
          rotateFrame,
          ({ rotate = 0 }) => rest(BoneChannel.Turn) + rotate * DEG_TO_RAD,
        ),
        ...track(first + BoneChannel.ScaleX, scaleFrame, ({ x = 1 }) => rest(BoneChannel.ScaleX) * x),
        ...track(first + BoneChannel.ScaleY, scaleFrame, ({ y = 1 }) => rest(BoneChannel.ScaleY) * y),
      ];
    });
  }

  #slotTracks({ slot = [] }: Animation): Track[] {
    return slot.flatMap(({ name, displayFrame, colorFrame }) => {
      const index = indexOf(this.#armature.slot, name);
      if (index < 0) return [];
      const first = this.bones.length * BoneChannel.Count + index * SlotChannel.Count;
      // Unlike those of bones, these values replace the rest.
      return [
        ...track(first + SlotChannel.Display, displayFrame, ({ value = 0 }) => value),
        ...track(first + SlotChannel.Alpha, colorFrame, ({ value }) => opacityOf(value)),
      ];
    });
  }
}

function track<K extends Key>(channel: number, keys: K[] | undefined, value: (key: K) => number): Track[] {
  // Without keys there is no track, and the channel keeps its value at rest.
  return keys?.length ? [{ channel, keys, values: keys.map(value) }] : [];
}

function cuesOf({ frame: keys = [] }: Animation): Action['cues'] {
  const cues: Action['cues'] = [];
  // Keys store durations, so their starts are summed up: durations 10 and 5 put the first three
  // keys at frames 0, 10 and 15.
  let frame = 0;
  for (const { duration = 1, events = [] } of keys) {
    for (const { name } of events) cues.push({ frame, name });
    frame += duration;
  }
  return cues;
}

function indexOf(list: { name: string }[], name: string | undefined): number {
  // No name, or an unknown one, gives -1, which marks a bone as a root.
  return list.findIndex(entry => entry.name === name);
}

function opacityOf(color: { aM?: number } | undefined): number {
  // The file counts in percent: 50 gives 0.5, and no colour at all means opaque.
  return (color?.aM ?? 100) / 100;
}

function matrixOf({ x = 0, y = 0, scX = 1, scY = 1, skX = 0, skY = 0 }: BoneTransform = {}): Matrix {
  // `skY` turns the x axis and `skX` the y axis; when both are equal, this is a plain rotation.
  const across = skY * DEG_TO_RAD;
  const down = skX * DEG_TO_RAD;
  return new Matrix(
    Math.cos(across) * scX,
    Math.sin(across) * scX,
    -Math.sin(down) * scY,
    Math.cos(down) * scY,
    x,
    y,
  );
}
