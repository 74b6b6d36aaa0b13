import type { Pen } from '../drawing/Pen';
import type { Action } from '../movement/Action';
import { animationOf } from '../movement/animation';
import { type Body, type Frame, Movement, type Rig } from '../movement/Movement';
import { curveOf } from '../movement/track';
import type { AnimationData } from '../source';

/** A picture that a slot can show. */
export interface Picture {
  name: string;
  pen: Pen;
  /** Drawn around its own bone instead of in the figure's coordinates. */
  local?: boolean;
  mirrored?: boolean;
  scale?: number;
  /** What the scale leaves in place. */
  about?: [x: number, y: number];
  /** Expression, where the slot shows one of several. */
  mood?: string;
}

export interface Slot {
  name: string;
  bone: string;
  pictures: Picture[];
  blend?: 'add';
  /** Seen only while an action says so. */
  hidden?: boolean;
}

/** A figure seen from one side: its slots from back to front, its joints and how they move. */
export interface Plan extends Body {
  slots: Slot[];
  rig: Rig;
}

/** A plan with its actions. Views from behind are drawn facing right and shown mirrored. */
export class Model {
  private readonly known = new Map<string, AnimationData>();

  constructor(
    readonly plan: Plan,
    private readonly actions: Record<string, Action>,
  ) {}

  get mirrored(): boolean {
    return this.plan.rear ?? false;
  }

  frames(name: string): Frame[] {
    const action = this.actions[name];
    if (!action) throw new Error(`A figure has no action "${name}"`);
    return new Movement(action, this.plan.rig, this.plan).frames();
  }

  /** The expression that an action shows in a frame. */
  moodAt(name: string, frame: number): string | undefined {
    const moods = this.actions[name].face?.split(',').map(key => key.trim().split(' ')) ?? [];
    return moods.findLast(([from]) => Number(from) <= frame)?.[1];
  }

  /** How much of a slot an action lets be seen, from 0 to 1. */
  opacityAt(name: string, frame: number, { name: slot, hidden }: Slot): number {
    const { alpha, length, loop } = this.actions[name];
    if (alpha?.[slot]) return curveOf(alpha[slot], length, loop)(frame) / 100;
    return hidden ? 0 : 1;
  }

  /** An action as keys of the skeleton format, found once. */
  animation(name: string): AnimationData {
    const known = this.known.get(name);
    if (known) return known;
    const slots = this.plan.slots.map(slot => ({
      name: slot.name,
      moods: slot.pictures.flatMap(({ mood }) => mood ?? []),
    }));
    const animation = animationOf(name, this.actions[name], this.frames(name), {
      slots,
      mirrored: this.mirrored,
    });
    this.known.set(name, animation);
    return animation;
  }
}
