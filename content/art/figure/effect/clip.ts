import { drawn } from '../drawing/Pen';
import type { Action, Bones, BoneTracks, Track } from '../movement/Action';
import { rigOf } from '../movement/Movement';
import { Figure } from '../skeleton/Figure';
import type { Plan, Slot } from '../skeleton/Model';
import { clipTemplate } from '../skeleton/templates';
import { SPRITES, type Sprite } from './sprites';

export const AMBER = '#ffb23e';
export const PALE_GOLD = '#ffd86a';

/** One picture of an effect and its way through the frames. */
export interface Layer extends Pick<BoneTracks, 'x' | 'y' | 'r' | 'sx' | 'sy'> {
  sprite: keyof typeof SPRITES | Sprite;
  colour: string;
  /** The place that its tracks start from. */
  atX?: number;
  atY?: number;
  /** Scale both ways. */
  size?: Track;
  /** Opacity in percent, keyed on whole frames. */
  alpha?: string;
  /** Lies on the ground, and is seen aslant. */
  flat?: boolean;
}

export interface Clip {
  length: number;
  loop?: boolean;
  /** Its flashes cover what is under them. Each that adds its light costs two draw calls, and ten may be struck at once. */
  matt?: boolean;
  /** From back to front. */
  layers: Layer[];
}

/** Only flashes add their light to what is under them; everything else must show on pale paper too. */
const FLASHES: Layer['sprite'][] = ['core'];

const nameOf = (action: string, i: number) => `${action}_${i}`;

function planOf(clips: Record<string, Clip>): Plan {
  const rig = rigOf({ ground: '0 0 root' });
  const slots = Object.entries(clips).flatMap(([action, { layers, matt }]) =>
    layers.map(({ sprite, colour, atX = 0, atY = 0, flat }, i): Slot => {
      const name = nameOf(action, i);
      const draw: Sprite = typeof sprite === 'string' ? SPRITES[sprite] : sprite;
      const picture = { name: 'sprite', pen: drawn(pen => draw(pen, colour)), local: true };
      rig[name] = { x: atX, y: atY, parent: flat ? 'ground' : 'root' };
      return {
        name,
        bone: name,
        pictures: [picture],
        hidden: true,
        ...(!matt && FLASHES.includes(sprite) && { blend: 'add' }),
      };
    }),
  );
  return { slots, rig };
}

function actionOf(action: string, { length, loop, layers }: Clip): Action {
  const bones: Bones = { ground: { sy: 0.42 } };
  const alpha: Record<string, string> = {};
  for (const [i, layer] of layers.entries()) {
    const { x = 0, y = 0, r = 0, size = 1, sx = size, sy = size } = layer;
    bones[nameOf(action, i)] = { x, y, r, sx, sy };
    alpha[nameOf(action, i)] = layer.alpha ?? '0 100';
  }
  return { length, loop, bones, alpha };
}

/** Clips by the name of their action, as one figure. */
export function clipFigure(clips: Record<string, Clip>, size = 1): Figure {
  const actions = Object.entries(clips).map(([name, clip]) => [name, actionOf(name, clip)]);
  return new Figure(() => planOf(clips), Object.fromEntries(actions), size);
}

export const effectTemplate = (file: string, clips: Record<string, Clip>, size = 1) =>
  clipTemplate(file, clipFigure(clips, size), Object.keys(clips));
