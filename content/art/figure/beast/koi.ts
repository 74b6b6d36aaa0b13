/*
 * Builds the plan and the actions of a fish that swims through the air. The fins are shapes around
 * their own joints and share one painter, while the body carries the face and so sits in the
 * head's slot, bound to the `body` bone. That way the glance reaches it and the eyes can blink.
 * The actions add a swing of tail and fins to the common floating movement.
 */
import { BROAD_OUTLINE, light, lineOf, mix } from '../drawing/colour';
import type { Pen } from '../drawing/Pen';
import { loop, open, rows, strip } from '../drawing/points';
import { rigOf } from '../movement/Movement';
import type { Plan, Slot } from '../skeleton/Model';
import { type Glance, headSlot, limb } from '../skeleton/slots';
import { beastEyes } from './features';
import { floating, wave } from './floating';

/** A carp that swims through the air. */
export interface Koi {
  main: string;
  spot: string;
  fin: string;
  iris: string;
}

/**
 * `shape` and `rays` are measured from the joint at 0 0. `tip` is not drawn; it is where the
 * gradient from the joint ends.
 */
interface Fin {
  shape: string;
  tip: [x: number, y: number];
  rays: string[];
}

const TAIL: Fin = {
  shape: '*8 -2, -20 -22, -48 -46, *-78 -58, -66 -30, *-84 -10, -60 -4, *-82 22, -52 18, -24 12, *8 8',
  tip: [-80, 0],
  rays: ['4 0, -34 -24, -72 -54', '4 2, -34 -6, -78 -10', '4 4, -34 10, -76 20'],
};
const BACK_FIN: Fin = {
  shape: '*-12 4, -16 -22, *-30 -46, -4 -42, *20 -34, 16 -14, *20 4',
  tip: [-10, -44],
  rays: ['-4 4, -12 -18, -26 -42', '4 4, 2 -20, 0 -40', '12 4, 12 -16, 18 -32'],
};
const SIDE_FIN: Fin = {
  shape: '*0 -6, -16 8, *-34 34, -12 30, *2 36, 10 16, *10 -2',
  tip: [-20, 34],
  rays: [],
};

function finSlot(name: string, koi: Koi, { shape, tip, rays }: Fin): Slot {
  const stops = [light(koi.main, 0.2), mix(koi.main, koi.fin, 0.6), light(koi.fin, 0.35)];
  return limb(name, pen =>
    pen.form(loop(shape), { from: [0, 0], to: tip, stops }, { width: BROAD_OUTLINE, rim: 0 }, () => {
      for (const ray of rays) pen.ink(ray, 2, lineOf(koi.fin, 0.1), 'end', 0.8);
    }),
  );
}

function body(pen: Pen, koi: Koi, { rear, shut }: Glance): void {
  pen.form(
    loop('*-54 2, -34 -16, -4 -30, 28 -28, 50 -12, 56 4, 46 20, 20 28, -10 26, -36 14'),
    { from: [0, -30], to: [4, 28], stops: [koi.main, koi.main, '#fff6ea'] },
    BROAD_OUTLINE,
    () => {
      pen
        .fill(loop('-30 -30, -6 -6, 14 -10, 18 -34'), koi.spot)
        .fill(loop('-50 -6, -34 8, -22 -4, -34 -14'), koi.spot)
        .fill(loop('26 -32, 32 -14, 48 -14, 56 -26'), koi.spot, 0.9);
      // Each pair is the middle of a scale's open side. For "-30 4" the arc runs from -30 -1 to
      // -30 9 and bulges towards the head.
      for (const [x, y] of rows('-30 4, -16 10, -2 14, -18 -6, -4 0, -8 -16'))
        pen.stroke(`M${x} ${y - 5}Q${x + 8} ${y} ${x} ${y + 5}`, lineOf(koi.main, 0), 1.6, 0.5);
      pen.stroke(open('20 -22, 14 0, 22 22'), lineOf(koi.main, 0.1), 2.2, 0.6);
      if (!rear) pen.glow(30, 12, 8, 5, '#ff6f6f', 0.5);
    },
  );
  if (rear) return;
  // The small gap suits a narrow face: x 40 and gap 22 put the eyes at 30.76 and 52.76.
  beastEyes(pen, { x: 40, y: -2, gap: 22, size: 0.78, iris: koi.iris, mood: 'sweet', shut });
  pen.ink('44 14, 49 17, 54 13', 2.2, '#8e3b46');
  for (const line of ['50 10 4, 64 18 3.4, 72 34 0', '42 18 4, 50 30 3.4, 50 46 0'])
    pen.form(strip(line), koi.fin, 1.8);
}

/**
 * The far side fin comes first and the near one last, so the body lies between them. Both use the
 * same shape and differ only in joint and timing.
 */
export const koiPlan = (koi: Koi, rear: boolean): Plan => ({
  slots: [
    finSlot('sideF', koi, SIDE_FIN),
    finSlot('tail', koi, TAIL),
    finSlot('fin', koi, BACK_FIN),
    headSlot(rear, (pen, glance) => body(pen, koi, glance), 'body'),
    finSlot('sideN', koi, SIDE_FIN),
  ],
  rig: rigOf({
    body: '0 -62 root',
    tail: '-46 -62 body',
    fin: '-4 -88 body',
    sideN: '4 -46 body',
    sideF: '24 -44 body',
  }),
});

/**
 * The tail swings widest, and `sx` narrows it to 0.8 halfway through, as if it turned away. In
 * `move`, with length 24 and reach 9, it swings by 30.6 and is narrowest at frame 12.
 */
export const KOI_ACTIONS = floating((length, reach) => ({
  tail: { r: wave(length, reach * 3.4, 0), sx: `0 1, ${length / 2} 0.8, ${length} 1` },
  fin: { r: wave(length, reach, 1) },
  sideN: { r: wave(length, reach * 2.6, 2) },
  sideF: { r: wave(length, reach * 2.6, 3) },
}));
