import { drawn, type Pen } from '../drawing/Pen';
import { beside, points, round } from '../drawing/points';
import type { Slot } from './Model';

type Draw = (pen: Pen) => void;

/** A picture drawn around its own joint, on the bone of the same name unless another is given. */
export const limb = (name: string, draw: Draw, bone = name): Slot => ({
  name,
  bone,
  pictures: [{ name, pen: drawn(draw), local: true }],
});

/** A picture drawn where it lies in the whole figure. */
export const inPlace = (name: string, draw: Draw, bone = name): Slot => ({
  name,
  bone,
  pictures: [{ name, pen: drawn(draw) }],
});

/** How a head is seen. */
export interface Glance {
  rear: boolean;
  shut: boolean;
}

/** A creature's head: from the front it can shut its eyes. */
export function headSlot(rear: boolean, draw: (pen: Pen, glance: Glance) => void, bone = 'head'): Slot {
  const pictures = (rear ? ['normal'] : ['normal', 'blink']).map(mood => ({
    name: 'head',
    mood,
    pen: drawn(pen => draw(pen, { rear, shut: mood === 'blink' })),
    local: true,
  }));
  return { name: 'face', bone, pictures };
}

/** The slots in another order, given by their names from back to front. */
export const inOrder = (slots: Slot[], names: string) =>
  names.split(' ').flatMap(name => slots.filter(slot => slot.name === name));

export const resized = (slot: Slot, scale: number): Slot => ({
  ...slot,
  pictures: slot.pictures.map(picture => ({ ...picture, scale })),
});

/** A long body painted once and cut into one piece for each bone; the pieces overlap in discs at the joints. */
export function chain(bones: string[], joints: string, radius: number, draw: Draw): Slot[] {
  const places = points(joints);
  const arc = `A${radius} ${radius} 0 0 1`;
  return bones.map((bone, i) => {
    const stretch = places.slice(i, i + 2);
    const [right, left] = [radius, -radius].map(gap =>
      beside(stretch, gap).map(({ x, y }) => `${round(x)} ${round(y)}`),
    );
    const region = `M${right[0]}${arc} ${left[0]}L${left[1]}${arc} ${right[1]}Z`;
    return inPlace(bone, pen => pen.slice(region, draw));
  });
}
