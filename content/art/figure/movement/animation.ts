/*
 * Turns the computed frames of an action into the sparse keys of the skeleton format. Bones are
 * sampled in every frame and thinned to the keys that straight lines need, while faces, opacity
 * and events come straight from the strings of the action. Channels and slots that never change
 * are left out. Frames must number one more than the length of the action, so that the durations
 * of the bone keys add up to it.
 */
import { round } from '../drawing/points';
import type { AnimationData } from '../source';
import type { Action } from './Action';
import type { Frame } from './Movement';

type Values = number[];
type BoneKeys = AnimationData['bone'][number];
type SlotKeys = NonNullable<AnimationData['slot']>[number];

/** Frames that straight lines between them cannot give. A turn wider than `span` keeps a key in between. */
function keyFrames(frames: Values[], tolerance: number, span = Number.POSITIVE_INFINITY): number[] {
  const kept = new Set([0, frames.length - 1]);
  const divide = (from: number, to: number) => {
    if (to - from < 2) return;
    // The middle is the fallback for a stretch that is straight but turns too far. A steady turn
    // from 0 to 240 degrees over 16 frames misses nothing, yet exceeds a span of 120, so it gets a
    // key at frame 8.
    let [worst, at] = [0, Math.floor((from + to) / 2)];
    for (let i = from + 1; i < to; i++) {
      const t = (i - from) / (to - from);
      const [start, end] = [frames[from]!, frames[to]!];
      const miss = Math.max(
        ...frames[i]!.map((value, c) => Math.abs(start[c]! + (end[c]! - start[c]!) * t - value)),
      );
      if (miss > worst) [worst, at] = [miss, i];
    }

    // The span looks at the first channel only, which is enough for turns, the one caller that
    // sets it.
    if (worst <= tolerance && Math.abs(frames[to]![0]! - frames[from]![0]!) <= span) return;
    kept.add(at);
    divide(from, at);
    divide(at, to);
  };
  divide(0, frames.length - 1);
  // Keys were added in the order of the splits, and a plain sort would compare them as text, with
  // 10 before 2.
  return [...kept].sort((a, b) => a - b);
}

/**
 * A key lasts until the next one: keys at 0, 8 and 16 last 8, 8 and 0 frames. The last has nothing
 * to ease towards and so gets no easing.
 */
function keys<Key>(frames: Values[], at: number[], write: (values: Values) => Key) {
  return at.map((frame, i) => {
    const next = at[i + 1];
    return {
      duration: (next ?? frame) - frame,
      ...(next !== undefined && { tweenEasing: 0 }),
      ...write(frames[frame]!),
    };
  });
}

/**
 * Mirroring flips sideways moves and turns; height and scale stay as they are. A channel that
 * hardly leaves its rest is omitted, and a bone with none left gives undefined, which the caller
 * drops.
 */
function boneKeys(name: string, frames: Frame[], side: 1 | -1): BoneKeys | undefined {
  const poses = frames.map(frame => frame[name]!);
  const entry: BoneKeys = { name };
  const moves = poses.map(({ x, y }) => [x * side, y]);
  if (moves.some(([x, y]) => Math.abs(x!) + Math.abs(y!) > 0.05))
    entry.translateFrame = keys(moves, keyFrames(moves, 0.3), ([x, y]) => ({
      x: round(x, 1),
      y: round(y, 1),
    }));
  const turns = poses.map(({ r }) => [r * side]);
  if (turns.some(([r]) => Math.abs(r!) > 0.1))
    entry.rotateFrame = keys(turns, keyFrames(turns, 0.7, 120), ([r]) => ({ rotate: round(r, 1) }));
  const sizes = poses.map(({ sx, sy }) => [sx, sy]);
  if (sizes.some(([x, y]) => Math.abs(x! - 1) + Math.abs(y! - 1) > 0.004))
    entry.scaleFrame = keys(sizes, keyFrames(sizes, 0.012), ([x, y]) => ({
      x: round(x!, 3),
      y: round(y!, 3),
    }));
  return Object.keys(entry).length > 1 ? entry : undefined;
}

const split = (keyed: string) =>
  keyed.split(',').map(key => key.trim().split(/\s+/) as [frame: string, value: string]);

/**
 * With a length of 30, keys at 0, 10 and 14 last 10, 4 and 16 frames. The first key has to be at
 * frame 0, as nothing fills the time before it.
 */
const durations = (keyed: [string, string][], length: number) =>
  keyed.map(([frame], i) => Number(keyed[i + 1]?.[0] ?? length) - Number(frame));

/**
 * An expression that the slot does not have falls back to its first one.
 */
function faceKeys(face: string, moods: string[], length: number): SlotKeys['displayFrame'] {
  const keyed = split(face);
  const lasting = durations(keyed, length);
  return keyed.map(([, mood], i) => ({ duration: lasting[i]!, value: Math.max(0, moods.indexOf(mood)) }));
}

function opacityKeys(opacity: string, length: number): SlotKeys['colorFrame'] {
  const keyed = split(opacity);
  const lasting = durations(keyed, length);
  return keyed.map(([, value], i) => ({
    duration: lasting[i]!,
    tweenEasing: 0,
    value: { aM: Number(value) },
  }));
}

function slotKeys(
  { name, moods }: Stage['slots'][number],
  { face, alpha, length }: Action,
): SlotKeys | undefined {
  const changesFace = face && moods.length > 1;
  const opacity = alpha?.[name];
  if (!changesFace && !opacity) return undefined;
  return {
    name,
    ...(changesFace && { displayFrame: faceKeys(face, moods, length) }),
    ...(opacity && { colorFrame: opacityKeys(opacity, length) }),
  };
}

/**
 * An event takes one frame, with empty frames filling the gaps: one at frame 10 of 30 gives 10, 1
 * and 19. Whole-number keys of an object come in ascending order, however they were written. An
 * event on the closing frame leaves a rest of 0 rather than a negative one.
 */
function eventFrames({ events = {}, length }: Action): AnimationData['frame'] {
  const frames: NonNullable<AnimationData['frame']> = [];
  let time = 0;
  for (const [frame, name] of Object.entries(events)) {
    if (Number(frame) > time) frames.push({ duration: Number(frame) - time });
    frames.push({ duration: 1, events: [{ name }] });
    time = Number(frame) + 1;
  }
  return [...frames, { duration: Math.max(0, length - time) }];
}

interface Stage {
  /** Slots of the view and the expressions that each can show. */
  slots: { name: string; moods: string[] }[];
  /** Mirrored views turn and move the other way. */
  mirrored: boolean;
}

/** Frames of an action as an animation of the skeleton format. */
export function animationOf(
  name: string,
  action: Action,
  frames: Frame[],
  { slots, mirrored }: Stage,
): AnimationData {
  const slot = slots.flatMap(shown => slotKeys(shown, action) ?? []);
  return {
    name,
    duration: action.length,
    playTimes: action.loop ? 0 : 1,
    ...(action.events && { frame: eventFrames(action) }),
    bone: Object.keys(frames[0]!).flatMap(bone => boneKeys(bone, frames, mirrored ? -1 : 1) ?? []),
    ...(slot.length && { slot }),
  };
}
