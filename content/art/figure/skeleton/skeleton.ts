/*
 * Turns a list of movies into one skeleton in the game's format, together with the drawings it
 * needs. Each distinct model adds its bones, slots and displays; from the second on, their names
 * carry a prefix such as v1_, so views of one figure can share a skeleton without clashing. A
 * movie's animation is brought to size, then prefixed and, when there are several models, keyed to
 * show only its own model's slots.
 */
import { createHash } from 'node:crypto';
import type { BoneTransform } from '@/engine/formats';
import type { Pen } from '../drawing/Pen';
import { round } from '../drawing/points';
import { FRAME_RATE } from '../movement/Action';
import type { AnimationData, BoneData, DisplayData, Part, SkeletonDrawing, SlotData } from '../source';
import type { Model, Picture, Slot } from './Model';

/** An action of a model under the name that the game plays. */
export interface Movie {
  name: string;
  model: Model;
  action: string;
}

const marks = new WeakMap<Pen, string>();

/** Equal pictures get equal names, so that every view and file of a figure can share them. */
export function pictureName(name: string, pen: Pen): string {
  // The digest is taken once for each pen and kept, so a pen must be fully drawn before it is
  // first named; later strokes would not change its name.
  const mark = marks.get(pen) ?? createHash('sha1').update(pen.svg()).digest('hex').slice(0, 8);
  marks.set(pen, mark);
  return `${name}-${mark}`;
}

function displayOf(picture: Picture, slot: Slot, model: Model): DisplayData {
  const { name, pen, local, mirrored, scale = 1, about = [0, 0] } = picture;
  const joint = local ? { x: 0, y: 0 } : model.plan.rig[slot.bone]!;
  const side = mirrored ? -1 : 1;
  const view = model.mirrored ? -1 : 1;
  // Scaling around the about point comes first, then the picture's own mirroring, then the shift
  // to the joint. With left 10, width 20, about 10, scale 2, mirrored and a joint at 5, the centre
  // 20 goes to 30, -30 and -35; a mirrored view turns that into 35.
  const x = (about[0] + (pen.left + pen.width / 2 - about[0]) * scale) * side - joint.x;
  const y = about[1] + (pen.top + pen.height / 2 - about[1]) * scale - joint.y;
  const transform: BoneTransform = { x: round(x * view), y: round(y) };
  // Two mirrorings cancel: a mirrored picture in a mirrored view gets a positive scX, and none at
  // all at scale 1.
  if (scale !== 1 || view * side < 0) Object.assign(transform, { scX: scale * view * side, scY: scale });
  return { name: pictureName(name, pen), transform };
}

function bonesOf({ plan, mirrored }: Model, prefix: string, size: number): BoneData[] {
  return Object.entries(plan.rig).map(([name, joint]) => {
    const parent = joint.parent ? plan.rig[joint.parent] : undefined;
    // Only a bone without a parent carries the size; its children inherit it, and a second factor
    // on them would multiply.
    const scale = parent ? 1 : size;
    const transform: BoneTransform = {
      x: round((joint.x - (parent?.x ?? 0)) * scale * (mirrored ? -1 : 1)),
      y: round((joint.y - (parent?.y ?? 0)) * scale),
      ...(scale !== 1 && { scX: scale, scY: scale }),
    };
    return { name: prefix + name, ...(parent && { parent: prefix + joint.parent }), transform };
  });
}

/**
 * Slots of added views start with nothing shown, and hidden ones with no opacity, until an
 * animation keys them.
 */
function slotsOf({ plan }: Model, prefix: string): SlotData[] {
  return plan.slots.map(({ name, bone, blend, hidden }) => ({
    name: prefix + name,
    parent: prefix + bone,
    ...(prefix && { displayIndex: -1 }),
    ...(blend && { blendMode: blend }),
    ...(hidden && { color: { aM: 0 } }),
  }));
}

/** The same keys for the bones and slots of a view that shares its skeleton with others. */
function prefixed(animation: AnimationData, prefix: string): AnimationData {
  const own = <Keys extends { name: string }>(keys: Keys): Keys => ({ ...keys, name: prefix + keys.name });
  return {
    ...animation,
    bone: animation.bone.map(own),
    ...(animation.slot && { slot: animation.slot.map(own) }),
  };
}

/** A bone's scale doesn't apply to its own moves, so those of the root are brought to the figure's size here. */
function sized(animation: AnimationData, size: number): AnimationData {
  // Works on copies, because a model hands out the same kept animation each time and scaling it in
  // place would add up.
  const bone = animation.bone.map(keys => {
    if (keys.name !== 'root' || !keys.translateFrame) return keys;
    const translateFrame = keys.translateFrame.map(key => ({
      ...key,
      x: round(key.x * size),
      y: round(key.y * size),
    }));
    return { ...keys, translateFrame };
  });
  return { ...animation, bone };
}

/** Shows the slots of one view and hides those of all others. */
function reveal(animation: AnimationData, slots: { name: string; seen: boolean }[]): AnimationData {
  const keyed = new Map(animation.slot?.map(keys => [keys.name, keys]));
  for (const { name, seen } of slots) {
    const displayFrame = [{ duration: animation.duration, value: seen ? 0 : -1 }];
    // Existing keys are spread after the default, so a slot that already switches expressions
    // keeps its own display frames.
    keyed.set(name, { displayFrame, ...keyed.get(name), name });
  }
  return { ...animation, slot: [...keyed.values()] };
}

/** One skeleton that plays all these movies. Movies of several models show one model at a time. */
export function skeletonOf(name: string, movies: Movie[], size = 1): SkeletonDrawing {
  const models = [...new Set(movies.map(({ model }) => model))].map((model, i) => ({
    model,
    prefix: i ? `v${i}_` : '',
  }));
  const parts: Record<string, Part> = {};
  const skin = models.flatMap(({ model, prefix }) =>
    model.plan.slots.map(slot => {
      const display = slot.pictures.map(picture => displayOf(picture, slot, model));
      for (const [i, { name }] of display.entries()) parts[name] = slot.pictures[i]!.pen;
      return { name: prefix + slot.name, display };
    }),
  );
  const animation = movies.map(movie => {
    const { prefix } = models.find(({ model }) => model === movie.model)!;
    // Sizing looks for a bone named root, so it has to come before the prefix turns that name into
    // v1_root.
    const played = prefixed(
      { ...sized(movie.model.animation(movie.action), size), name: movie.name },
      prefix,
    );
    if (models.length === 1) return played;
    return reveal(
      played,
      models.flatMap(({ model, prefix }) =>
        model.plan.slots.map(slot => ({ name: prefix + slot.name, seen: model === movie.model })),
      ),
    );
  });
  // The first movie is the one played by default, so an empty list fails here.
  const armature = {
    type: 'Armature' as const,
    name,
    frameRate: FRAME_RATE,
    bone: models.flatMap(({ model, prefix }) => bonesOf(model, prefix, size)),
    slot: models.flatMap(({ model, prefix }) => slotsOf(model, prefix)),
    skin: [{ slot: skin }],
    animation,
    defaultActions: [{ gotoAndPlay: movies[0]!.name }],
  };
  return {
    parts,
    skeleton: { frameRate: FRAME_RATE, name, version: '5.5', compatibleVersion: '5.5', armature: [armature] },
  };
}
