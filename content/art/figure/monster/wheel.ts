import { dark, light } from '../drawing/colour';
import type { Pen } from '../drawing/Pen';
import { ellipse, loop, polygon, turned } from '../drawing/points';
import { type Actions, eachAction, varied } from '../movement/Action';
import type { Plan } from '../skeleton/Model';
import { limb, resized } from '../skeleton/slots';

/** Names and life bars stand over a figure's bounds, so its flames reach little higher than a head. */
const SIZE = 0.83;
const TONGUES = 14;
const LONG_TONGUE = '*-25 -100, -27 -122, -12 -138, *-14 -162, 8 -142, 12 -126, *26 -136, 28 -116, *22 -100';
const SHORT_TONGUE = '*-22 -100, -20 -118, -6 -128, *0 -146, 16 -126, *22 -100';
const HEART = '*-11 -102, -10 -116, *-4 -132, 7 -118, *10 -102';
const GOLD = '#f0c662';

function wheel(pen: Pen, fire: string): void {
  const blaze = {
    from: [0, 0] as [number, number],
    radius: 160,
    stops: [light(fire, 0.7), light(fire, 0.7), light(fire, 0.5), fire, dark(fire, 0.3)],
  };
  const turns = Array.from({ length: TONGUES }, (_, index) => (360 * index) / TONGUES);
  pen.fill(ellipse(0, 0, 104), dark(fire, 0.75), 0.55).glow(0, 0, 104, 104, fire, 0.7);
  for (const [index, turn] of turns.entries()) {
    const tongue = loop(turned(index % 2 ? SHORT_TONGUE : LONG_TONGUE, turn));
    pen.form(tongue, blaze, { width: 1.6, line: dark(fire, 0.6) });
    pen.fill(loop(turned(HEART, turn)), '#fffbe0', 0.75);
  }
  pen.stroke(ellipse(0, 0, 101), dark(GOLD, 0.7), 12).stroke(ellipse(0, 0, 101), GOLD, 7);
  pen.stroke(ellipse(0, 0, 86), GOLD, 2, 0.7);
  for (const turn of turns) pen.form(polygon(turned('0 -109, 6 -101, 0 -93, -6 -101', turn)), fire, 1.2);
}

/** What marks a boss among its kin: a wheel of fire behind it, with its hub so high above the ground. */
export function withWheel(plan: Plan, fire: string, height: number): Plan {
  return {
    ...plan,
    rig: { ...plan.rig, wheel: { x: 0, y: -height, parent: 'root' } },
    slots: [
      resized(
        limb('wheel', pen => wheel(pen, fire)),
        SIZE,
      ),
      ...plan.slots,
    ],
  };
}

/** The wheel breathes, flares with a spell and dies with its owner. */
export const wheeling = (actions: Actions): Actions =>
  eachAction(actions, (action, name) => {
    const swell = (peak: number) => `0 1, ${action.length / 2} ${peak}, ${action.length} 1`;
    const size = name === 'down' ? `0 1, ${action.length / 2} 0.01` : swell(name === 'satt' ? 1.3 : 1.06);
    return varied(action, { wheel: { sx: size, sy: size } });
  });
