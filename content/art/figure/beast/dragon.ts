/*
 * Draws a long coiled beast and gives it a skeleton and a set of actions. One spine curve shapes
 * the whole body, and the same painter is handed to two chains of slots that run from the middle
 * to the tail and to the head. The head comes from the shared table by the beast's kind, and the
 * actions send a wave along the joints of both chains.
 */
import { BROAD_OUTLINE, dark, light, lineOf } from '../drawing/colour';
import { shaded } from '../drawing/ornaments';
import type { Pen } from '../drawing/Pen';
import { beside, loop, open, polygon, sample, shifted, straight, strip } from '../drawing/points';
import { rigOf } from '../movement/Movement';
import type { Plan } from '../skeleton/Model';
import { chain, headSlot, inPlace, limb } from '../skeleton/slots';
import { type Beast, maneOf } from './Beast';
import { floating, wave } from './floating';
import { BEAST_HEADS } from './heads';

const SPINE =
  '-104 -74 3, -96 -40 12, -62 -22 20, -22 -32 26, -4 -62 28, -24 -94 28, -16 -128 27, 18 -140 26, 44 -122 25, 50 -112 24';

function coils(pen: Pen, beast: Beast): void {
  const spine = sample(SPINE, 6);
  // The three lines are read below with the spine's own index, so `beside` has to give one point
  // for each sample.
  const [belly, ridge, crest] = [9, -8, -20].map(gap => beside(spine, gap));
  // A spike stands on ridge points i and i + 2 with its tip at crest i - 1, so it leans towards
  // the tail, where the spine starts. Spikes come before the body so that it covers their feet,
  // and the bound keeps i + 2 in range.
  for (let i = 8; i < spine.length - 3; i += 3)
    pen.form(polygon([ridge[i], crest[i - 1], ridge[i + 2]]), maneOf(beast), 2.4);
  pen.form(strip(SPINE), shaded(beast.coat, [0, -140], [0, -20], 0.25), BROAD_OUTLINE, () => {
    pen.stroke(straight(belly), beast.belly, 10);
    for (let i = 4; i < spine.length; i += 2) {
      pen.stroke(straight(shifted('-6 -3, 6 3', belly[i].x, belly[i].y)), lineOf(beast.belly, 0.1), 1.5, 0.7);
      pen.stroke(
        open(shifted('-7 -5, 0 -1, 7 -5', spine[i].x, spine[i].y)),
        lineOf(beast.coat, 0.2),
        1.6,
        0.55,
      );
    }
  });
}

function claw(pen: Pen, beast: Beast): void {
  pen.form(strip('0 0 11, 8 12 9, 4 24 8'), dark(beast.coat, 0.1), 2.4);
  for (const tip of ['-6 33', '3 36', '11 32'])
    pen.form(strip(`4 23 6, ${tip} 0`), beast.horn ?? '#f3dca0', 2);
}

function tuft(pen: Pen, colour: string): void {
  const shape = loop(
    '*-96 -64, *-84 -78, -92 -92, *-88 -110, -104 -98, *-120 -106, -116 -86, *-128 -74, -110 -70',
  );
  pen.form(shape, { from: [-96, -64], to: [-110, -108], stops: [colour, light(colour, 0.4)] }, BROAD_OUTLINE);
}

/** The body bends both ways from its middle: `low` joints lead to the tail, `up` joints to the head. */
const RIG = rigOf({
  body: '-4 -62 root',
  low0: '-4 -62 body',
  low1: '-22 -34 low0',
  low2: '-62 -22 low1',
  up0: '-4 -62 body',
  up1: '-24 -94 up0',
  up2: '-16 -128 up1',
  up3: '22 -139 up2',
  head: '50 -114 up3',
  hindClaw: '-8 -44 low0',
  foreClaw: '-12 -108 up1',
});

export function dragon(beast: Beast, rear: boolean): Plan {
  const body = (pen: Pen) => coils(pen, beast);
  // The list runs from back to front. Each chain has one point more than it has names; the points
  // before the last repeat the joints in `RIG`, so both must be moved together.
  const slots = [
    inPlace('tuft', pen => tuft(pen, maneOf(beast)), 'low2'),
    ...chain(['low0', 'low1', 'low2'], '-4 -62, -22 -34, -62 -22, -104 -78', 26, body).reverse(),
    ...chain(['up0', 'up1', 'up2', 'up3'], '-4 -62, -24 -94, -16 -128, 22 -139, 54 -108', 26, body),
    limb('hindClaw', pen => claw(pen, beast)),
    limb('foreClaw', pen => claw(pen, beast)),
    headSlot(rear, (pen, glance) => BEAST_HEADS[beast.kind](pen, beast, glance)),
  ];
  return { slots, rig: RIG };
}

/**
 * The growing lag makes the bend travel along the body. In `stand` the reach is 5, so low0 swings
 * by 3.5 and low2 by 7.5.
 */
export const DRAGON_ACTIONS = floating((length, reach) => ({
  low0: { r: wave(length, reach * 0.7, 0) },
  low1: { r: wave(length, reach, 1) },
  low2: { r: wave(length, reach * 1.5, 2) },
  up0: { r: wave(length, reach * 0.6, 3) },
  up1: { r: wave(length, reach, 4) },
  up2: { r: wave(length, reach, 5) },
  up3: { r: wave(length, reach, 6) },
  hindClaw: { r: wave(length, 14, 1) },
  foreClaw: { r: wave(length, 14, 3) },
}));
