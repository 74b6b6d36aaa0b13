import type { Point } from '../drawing/points';
import { type Action, FRAME_RATE, type Track } from './Action';
import type { Hanging } from './hanging';
import { curveOf } from './track';

export interface Joint {
  x: number;
  y: number;
  parent?: string;
}

/** Joints by name, parents before their children. */
export type Rig = Record<string, Joint>;

/** A rig from its joints, each written "x y parent". */
export const rigOf = (joints: Record<string, string>): Rig =>
  Object.fromEntries(
    Object.entries({ root: '0 0', ...joints }).map(([name, written]) => {
      const [x, y, parent] = written.split(' ');
      return [name, { x: Number(x), y: Number(y), parent }];
    }),
  );

/** Where a bone stands in one frame, measured from its place at rest. */
export interface Pose {
  r: number;
  x: number;
  y: number;
  sx: number;
  sy: number;
}

export type Frame = Record<string, Pose>;

export interface Body {
  /** Where feet touch the ground, by the bone of their leg. */
  feet?: Record<string, [x: number, y: number]>;
  hanging?: Record<string, Hanging>;
  /** Seen from behind, "forward" leads up the screen. */
  rear?: boolean;
}

/** A bone on the screen; `restX` and `restY` are its joint, from which children are measured. */
interface Place extends Pose {
  restX: number;
  restY: number;
}

interface Swing {
  angle: number;
  speed: number;
  last?: { x: number; y: number; vx: number; vy: number };
}

const DEGREE = Math.PI / 180;
const SECONDS = 1 / FRAME_RATE;
/** Sudden jolts push cloth no further than this. */
const STRONGEST_PUSH = 2600;

/** Frames after which a pendulum has forgotten how it started. */
const SETTLING = 48;

const clamp = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));
const ground: Place = { x: 0, y: 0, r: 0, sx: 1, sy: 1, restX: 0, restY: 0 };

/** Plays an action on a rig: legs reach for the ground, cloth and hair follow as pendulums. */
export class Movement {
  private readonly curves: Record<string, Record<string, (frame: number) => number>> = {};
  private readonly wind: (frame: number) => number;
  private readonly swings: Record<string, Swing> = {};
  private readonly places: Record<string, Place> = {};

  constructor(
    readonly action: Action,
    private readonly rig: Rig,
    private readonly body: Body = {},
  ) {
    const { length, loop, wind = 0, bones, rear } = action;
    for (const [bone, tracks] of Object.entries({ ...bones, ...(body.rear && rear) }))
      this.curves[bone] = Object.fromEntries(
        Object.entries(tracks).map(([channel, track]) => [channel, curveOf(track as Track, length, loop)]),
      );
    this.wind = curveOf(wind, length, loop);
  }

  /** Every frame of the action, the last included. What hangs has found its swing before the first. */
  frames(): Frame[] {
    const { length, loop } = this.action;
    const frameAt = (i: number) => (loop ? i % length : i);
    const settling = loop ? length * Math.ceil(SETTLING / length) : FRAME_RATE;
    for (let i = 0; this.body.hanging && i < settling; i++) this.frame(loop ? frameAt(i) : 0);
    const frames = Array.from({ length: length + 1 }, (_, i) => this.frame(frameAt(i)));
    if (loop) frames[length] = frames[0]!;
    return frames;
  }

  private frame(time: number): Frame {
    const frame: Frame = {};
    for (const name of Object.keys(this.rig)) frame[name] = this.pose(name, time, frame);
    return frame;
  }

  private value(bone: string, channel: string, time: number, rest = 0): number {
    return this.curves[bone]?.[channel]?.(time) ?? rest;
  }

  private pose(name: string, time: number, frame: Frame): Pose {
    const joint = this.rig[name]!;
    const parent = (joint.parent && this.places[joint.parent]) || ground;
    const forward = this.value(name, 'f', time);
    const pose: Pose = {
      x: this.value(name, 'x', time) + forward,
      y: this.value(name, 'y', time) + forward * (this.body.rear ? -0.5 : 0.5),
      r: this.curves[name]?.w ? this.value(name, 'w', time) - parent.r : this.value(name, 'r', time),
      sx: this.value(name, 'sx', time, 1),
      sy: this.value(name, 'sy', time, 1),
    };
    const at = placed(
      parent,
      (joint.x - parent.restX + pose.x) * parent.sx,
      (joint.y - parent.restY + pose.y) * parent.sy,
    );
    const foot = this.body.feet?.[name];
    if (foot) this.reach(name, foot, at, parent.r, pose, time);
    const hanging = this.body.hanging?.[name];
    if (hanging) pose.r = this.swing(name, hanging, at, parent.r, time, frame);
    this.places[name] = {
      x: at.x,
      y: at.y,
      r: parent.r + pose.r,
      sx: parent.sx * pose.sx,
      sy: parent.sy * pose.sy,
      restX: joint.x,
      restY: joint.y,
    };
    return pose;
  }

  /** Turns and stretches a leg until its foot stands where it should. */
  private reach(
    name: string,
    [footX, footY]: [number, number],
    hip: Point,
    lean: number,
    pose: Pose,
    time: number,
  ): void {
    const step = this.value(name, 'step', time);
    const x = footX + this.value(name, 'gx', time) + step;
    const y = footY - this.value(name, 'lift', time) + step * (this.body.rear ? -0.42 : 0.42);
    const foot = placed(this.places.root!, x, y);
    const joint = this.rig[name]!;
    const [toX, toY] = [foot.x - hip.x, foot.y - hip.y];
    const [restX, restY] = [footX - joint.x, footY - joint.y];
    const turn = (Math.atan2(toY, toX) - Math.atan2(restY, restX)) / DEGREE - lean;
    pose.r += turn > 180 ? turn - 360 : turn < -180 ? turn + 360 : turn;
    pose.sy = Math.max(0.45, Math.min(1.1, Math.hypot(toX, toY) / Math.hypot(restX, restY)));
    pose.sx = 1 + (1 - pose.sy) * 0.12;
  }

  private swing(name: string, hanging: Hanging, at: Point, lean: number, time: number, frame: Frame): number {
    this.swings[name] ??= { angle: 0, speed: 0 };
    const swing = this.swings[name]!;
    const push = pushOf(swing, hanging, at);
    const goal =
      lean * hanging.follow +
      this.value(name, 'a', time) +
      legsUnder(frame, hanging.flare) +
      this.wind(time) * hanging.wind;
    const steps = 4;
    for (let i = 0; i < steps; i++) {
      const pull = (goal - swing.angle) * hanging.stiffness + push / DEGREE - swing.speed * hanging.damping;
      swing.speed += pull * (SECONDS / steps);
      swing.angle += swing.speed * (SECONDS / steps);
    }
    const turn = clamp(swing.angle - lean, hanging.limit);
    if (turn !== swing.angle - lean) Object.assign(swing, { angle: lean + turn, speed: swing.speed * 0.5 });
    return turn;
  }
}

/** A place measured from a bone, on the screen. */
function placed(bone: Place, x: number, y: number): Point {
  const [cos, sin] = [Math.cos(bone.r * DEGREE), Math.sin(bone.r * DEGREE)];
  return { x: bone.x + x * cos - y * sin, y: bone.y + x * sin + y * cos };
}

/** A leg that swings out pushes the skirt before it. */
function legsUnder(frame: Frame, flare?: 1 | -1): number {
  if (!flare) return 0;
  return Math.max(0, flare * (frame.legN?.r ?? 0), flare * (frame.legF?.r ?? 0)) * 0.62 * flare;
}

/** How hard the bone's own movement throws what hangs from it. */
function pushOf(swing: Swing, { length, flare }: Hanging, at: Point): number {
  const { last } = swing;
  const [vx, vy] = last ? [(at.x - last.x) / SECONDS, (at.y - last.y) / SECONDS] : [0, 0];
  const [ax, ay] = last ? [(vx - last.vx) / SECONDS, (vy - last.vy) / SECONDS] : [0, 0];
  swing.last = { x: at.x, y: at.y, vx, vy };
  return clamp(ax, STRONGEST_PUSH) / length - ((flare ?? 0) * clamp(-ay, STRONGEST_PUSH)) / (length * 2.4);
}
