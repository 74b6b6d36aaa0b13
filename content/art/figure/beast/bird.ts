/*
 * Turns the description of a bird into a plan for the animated skeleton: drawn slots in painting
 * order and a rig of bones. The parts that differ between crane and phoenix come from a table,
 * while claws, breast and wings are shared. The plan is made separately for front and rear. The
 * actions below move the same bones by name, so a bone renamed in the rigs must be renamed in the
 * slots and actions too.
 */
import { BROAD_OUTLINE, dark, light, lineOf, mix } from '../drawing/colour';
import { fadingInk, gem } from '../drawing/ornaments';
import type { Pen } from '../drawing/Pen';
import { ellipse, loop, middle, points, rows, strip } from '../drawing/points';
import { beating, type Wing, wingSlot } from '../gear/wings';
import type { Actions } from '../movement/Action';
import { rigOf } from '../movement/Movement';
import type { Plan } from '../skeleton/Model';
import { type Glance, headSlot, limb, resized } from '../skeleton/slots';
import { beastEyes, saddle } from './features';

/** Great birds: a long neck, two wings and trailing tail feathers. */

export interface Bird {
  kind: 'crane' | 'phoenix';
  /**
   * The base colour. The lighter and darker shades of breast and head are worked out from it.
   */
  main: string;
  /**
   * The colour in which the tail feathers end; the wings receive it as well.
   */
  tip: string;
  /** Colour of the crest. */
  crest: string;
  iris: string;
  /**
   * Does more than add a saddle: it also selects the ridden rig and passes 0.68 instead of 1 to
   * the wings.
   */
  saddle?: string;
}

/**
 * What a kind of bird has to draw for itself. Each function paints around the origin of its own
 * bone.
 */
interface Plumage {
  tail: (pen: Pen, bird: Bird) => void;
  neck: (pen: Pen, bird: Bird) => void;
  head: (pen: Pen, bird: Bird, glance: Glance) => void;
}

const BEAK = '#e9b65a';
/** The neck's outline fades into the body. */
const NECK_LINE = fadingInk([0, 14], [4, -8]);

const PLUMAGE: Record<Bird['kind'], Plumage> = {
  crane: {
    // Three feathers, listed from the lowest to the highest, so the upper ones overlap those
    // below. Each is a row of x, y and width, and a width of 0 brings it to a point.
    tail(pen, bird) {
      for (const line of [
        '4 4 8, -26 14 18, -56 28 15, -78 46 0',
        '4 0 8, -28 4 18, -62 10 15, -90 20 0',
        '4 -4 8, -26 -6 16, -58 -8 13, -84 -6 0',
      ])
        pen.form(
          strip(line),
          { from: [0, 0], to: [-80, 10], stops: [bird.main, bird.tip] },
          BROAD_OUTLINE,
          () => pen.ink(middle(line), 1.8, light(bird.tip, 0.4)),
        );
    },
    // The first stop is fully transparent and the colour is solid at 0.22 of the way, so the root
    // of the neck melts into the breast without a seam. The outline fades over the same stretch.
    neck(pen, bird) {
      pen.form(
        strip('-4 10 26, 12 -10 20, 20 -32 15, 18 -54 14, 26 -70 14'),
        {
          from: [0, 8],
          to: [22, -70],
          stops: [
            [0, bird.main, 0],
            [0.22, bird.main, 1],
            [0.5, bird.main],
            [1, mix(bird.main, bird.tip, 0.6)],
          ],
        },
        { width: BROAD_OUTLINE, rim: 0, line: NECK_LINE },
      );
    },
    // The beak is painted first and the skull over its root. From behind, the line of the mouth
    // and the eyes are left out.
    head(pen, bird, { rear, shut }) {
      pen.form(
        loop(rear ? '*30 -6, *64 -12, *30 6' : '*18 -2, 34 -2, *62 14, 34 12, *16 12'),
        BEAK,
        BROAD_OUTLINE,
        () => rear || pen.ink('18 6, 36 7, 56 12', 1.6, lineOf(BEAK)),
      );
      pen.form(
        loop('-20 2, -18 -16, 0 -24, 20 -18, 28 -2, 20 12, 2 17, -14 12'),
        { from: [0, -24], to: [0, 16], stops: [light(bird.main, 0.4), bird.main, dark(bird.main, 0.14)] },
        BROAD_OUTLINE,
        () => pen.fill(loop('-18 -14, -4 -16, 12 -14, 24 -12, 16 -30, -14 -30'), bird.crest),
      );
      if (!rear) beastEyes(pen, { x: 6, y: -2, gap: 20, size: 0.72, iris: bird.iris, mood: 'keen', shut });
    },
  },
  phoenix: {
    tail(pen, bird) {
      for (const plume of [
        '4 6 8, -28 28 14, -50 62 13, -84 84 10, -112 88 6',
        '4 0 8, -40 8 15, -76 30 13, -112 36 10, -138 24 6',
        '4 -4 8, -38 -12 14, -78 -8 12, -112 -22 9, -130 -44 6',
      ]) {
        // The fifth point is the last of each plume and carries the eye of the feather. A plume
        // with fewer points would have nothing to read here and would throw.
        const { x, y } = points(plume)[4];
        pen.form(strip(plume), { from: [0, 0], to: [x, y], stops: [bird.main, bird.tip] }, BROAD_OUTLINE);
        // Painted after the feather, so the disc covers its end.
        pen.form(
          ellipse(x, y, 13, 11),
          { from: [x, y], radius: 13, stops: [bird.crest, bird.tip, dark(bird.tip, 0.3)] },
          BROAD_OUTLINE,
          () => pen.fill(ellipse(x, y, 6, 5), '#3a6fc0').fill(ellipse(x, y, 2.6), '#fff3c0'),
        );
      }
    },
    neck(pen, bird) {
      pen.form(
        strip('-4 12 32, 12 -8 27, 20 -30 22, 20 -50 20, 26 -66 18'),
        {
          from: [0, 8],
          to: [22, -70],
          stops: [
            [0, bird.main, 0],
            [0.22, bird.main, 1],
            [0.5, bird.main],
            [1, bird.crest],
          ],
        },
        { width: BROAD_OUTLINE, rim: 0, line: NECK_LINE },
        () => {
          // Rows of scallops at y -8, -19, -30, -41, -52 and -63, with four arcs of width 12 side
          // by side.
          for (let y = -8; y > -64; y -= 11)
            for (const x of [-8, 4, 16, 28])
              pen.stroke(`M${x} ${y}Q${x + 6} ${y + 7} ${x + 12} ${y}`, lineOf(bird.main, 0.1), 1.5, 0.6);
        },
      );
    },
    head(pen, bird, { rear, shut }) {
      for (const plume of [
        '-6 -16 6, -20 -34 6, -26 -50 4',
        '4 -18 6, 0 -40 6, 2 -58 4',
        '12 -16 6, 18 -32 5, 26 -44 4',
      ]) {
        // The third and last point of a crest feather; a gem is set 3 above it.
        const { x, y } = points(plume)[2];
        pen.form(strip(plume), bird.crest, 2.4);
        gem(pen, [x, y - 3], 6.4, bird.tip);
      }
      pen.form(
        loop(rear ? '*28 -6, *46 -8, *28 6' : '*18 -4, 34 -4, *42 12, 28 10, *14 12'),
        '#f2c14e',
        BROAD_OUTLINE,
      );
      pen.form(
        loop('-22 2, -20 -16, 0 -25, 20 -18, 28 -2, 20 13, 2 18, -16 13'),
        { from: [0, -24], to: [0, 18], stops: [light(bird.main, 0.35), bird.main, dark(bird.main, 0.2)] },
        BROAD_OUTLINE,
        () => rear || pen.fill(loop('-24 6, -8 2, 10 8, 30 2, 24 24, -20 24'), bird.crest, 0.7),
      );
      if (!rear) beastEyes(pen, { x: 4, y: -2, gap: 23, size: 0.85, iris: bird.iris, shut });
    },
  },
};

/**
 * Both legs use the beak's colour and are the same for each kind of bird.
 */
function claws(pen: Pen): void {
  for (const claw of ['0 0 7, -14 16 5, -36 26 4, -50 28 3', '10 2 7, -2 20 5, -24 32 4, -38 36 3'])
    pen.form(strip(claw), BEAK, 2.2);
}

function breast(pen: Pen, bird: Bird): void {
  pen.form(
    loop('-46 4, -40 -16, -14 -26, 18 -26, 42 -14, 50 6, 36 24, 8 30, -24 24'),
    { from: [0, -26], to: [6, 30], stops: [light(bird.main, 0.3), bird.main, dark(bird.main, 0.2)] },
    BROAD_OUTLINE,
    () => {
      // Seven small feathers, each a shallow arc 16 wide and 6 deep, hung on the listed points.
      for (const [x, y] of rows('-22 4, -4 10, 14 12, 30 8, -12 -6, 6 -2, 24 -4'))
        pen.ink(`${x - 8} ${y}, ${x} ${y + 6}, ${x + 8} ${y}`, 1.8, lineOf(bird.main, 0.1), 'both', 0.6);
    },
  );
  // Last, so that the saddle lies over the feathers.
  if (bird.saddle) saddle(pen, bird.saddle, -29);
}

/**
 * Each bone has a resting point and a parent. The points share one origin and are not offsets from
 * the parent: the neck drawing ends near 26, -70, which from 34, -86 gives 60, -156, and the head
 * sits at 62, -158. Moving the neck therefore means moving the head by the same amount.
 */
const FREE = rigOf({
  body: '0 -78 root',
  tail: '-36 -74 body',
  wingF: '12 -92 body',
  wingN: '-14 -92 body',
  claws: '-6 -54 body',
  neck: '34 -86 body',
  head: '62 -158 neck',
});

/** A bird under a saddle holds its neck forward and its wings out, clear of the rider. */
const RIDDEN = rigOf({
  body: '0 -74 root',
  tail: '-40 -70 body',
  wingF: '26 -84 body',
  wingN: '-28 -84 body',
  claws: '-6 -50 body',
  neck: '44 -76 body',
  head: '72 -148 neck',
});

export function birdPlan(bird: Bird, rear: boolean): Plan {
  const plumage = PLUMAGE[bird.kind];
  const wing: Wing = { kind: 'feathers', main: bird.main, tip: bird.tip, gem: bird.crest };
  const [far, near] = (['far', 'near'] as const).map(side => wingSlot(wing, side, bird.saddle ? 0.68 : 1));
  const tail = limb('tail', pen => plumage.tail(pen, bird));
  const feet = limb('claws', claws);
  const body = limb('body', pen => breast(pen, bird));
  const neck = limb('neck', pen => plumage.neck(pen, bird));
  // The heads are enlarged by 1.22 after drawing, so the measures in the plumage table are smaller
  // than what is seen.
  const head = resized(
    headSlot(rear, (pen, glance) => plumage.head(pen, bird, glance)),
    1.22,
  );
  // The order is the depth. From the front the tail lies at the back and the head on top; from
  // behind this turns round, with neck and head first and the tail last. The claws come before the
  // body in both, so the breast hides their roots.
  const slots = rear ? [neck, head, feet, far, body, near, tail] : [tail, far, feet, near, body, neck, head];
  return { slots, rig: bird.saddle ? RIDDEN : FREE };
}

/**
 * One wing beat as key frames: raised at the start, lowest at 0.45 of the length, raised again at
 * the end. With flap(10, 24, 40) the turn goes from -10 to 24 at frame 18 and back to -10 at frame
 * 40. Equal ends let the loop close without a jump.
 */
const flap = (up: number, down: number, length: number) =>
  beating({
    r: `0 ${-up}, ${length * 0.45} ${down}, ${length} ${-up}`,
    sy: `0 1, ${length * 0.25} 0.9, ${length * 0.7} 1.05, ${length} 1`,
  });

/**
 * Values are pairs of frame and amount. Looping actions end as they began, and the strike, the
 * spell and the flinch return to 0, so they can lead back to rest; the fall keeps its last pose.
 * Events must stay on the peak of the movement: the hit comes at frame 7, when the body is 50
 * forward, and the cast at frame 11, when it is highest at -34.
 */
export const BIRD_ACTIONS: Actions = {
  stand: {
    length: 40,
    loop: true,
    face: '0 normal, 28 blink, 31 normal',
    bones: {
      body: { y: '0 0, 18 -9, 40 0' },
      neck: { r: '0 -2, 20 3, 40 -2' },
      head: { r: '0 3, 20 -4, 40 3' },
      tail: { r: '0 -5, 22 6, 40 -5' },
      claws: { r: '0 -4, 20 4, 40 -4' },
      ...flap(10, 24, 40),
    },
  },
  move: {
    length: 18,
    loop: true,
    face: '0 normal',
    bones: {
      body: { y: '0 0, 8 -8, 18 0', r: '0 4, 18 4' },
      neck: { r: '0 12, 9 15, 18 12' },
      head: { r: '0 -10, 9 -13, 18 -10' },
      tail: { r: '0 6, 9 12, 18 6' },
      claws: { r: 12 },
      ...flap(18, 34, 18),
    },
  },
  catt: {
    length: 20,
    face: '0 normal',
    events: { 7: 'hit' },
    bones: {
      body: {
        f: '0 0, 4 -20, 7 50, 11 44, 20 0',
        y: '0 0, 4 -24, 7 10, 20 0',
        r: '0 0, 4 -14, 7 16, 11 10, 20 0',
      },
      neck: { r: '0 0, 4 -24, 7 34, 11 24, 20 0' },
      head: { r: '0 0, 4 14, 7 -8, 20 0' },
      wingF: { r: '0 0, 4 -26, 7 42, 12 20, 20 0' },
      wingN: { r: '0 0, 4 26, 7 -42, 12 -20, 20 0' },
      tail: { r: '0 0, 5 14, 8 -20, 20 0' },
    },
  },
  satt: {
    length: 28,
    face: '0 normal, 3 blink, 9 normal',
    events: { 11: 'cast' },
    bones: {
      body: { y: '0 0, 6 12, 11 -34, 19 -30, 28 0', r: '0 0, 6 4, 11 -10, 19 -8, 28 0' },
      neck: { r: '0 0, 6 22, 11 -14, 19 -12, 28 0' },
      wingF: { r: '0 0, 6 46, 11 -30, 15 -20, 19 -28, 28 0' },
      wingN: { r: '0 0, 6 -46, 11 30, 15 20, 19 28, 28 0' },
      tail: { r: '0 0, 11 -20, 19 -16, 28 0' },
    },
  },
  hit: {
    length: 14,
    face: '0 blink, 11 normal',
    bones: {
      body: { f: '0 0, 2 -22, 14 0', r: '0 0, 2 -12, 14 0' },
      neck: { r: '0 0, 2 -20, 6 8, 14 0' },
      wingF: { r: '0 0, 3 24, 14 0' },
      wingN: { r: '0 0, 3 -24, 14 0' },
    },
  },
  down: {
    length: 26,
    face: '0 blink',
    bones: {
      body: { y: '0 0, 4 -14, 13 44, 16 38, 19 44, 26 44', r: '0 0, 4 -12, 13 8, 26 8' },
      neck: { r: '0 0, 4 -26, 14 62, 26 58' },
      head: { r: '0 0, 14 20, 26 20' },
      wingF: { r: '0 0, 5 -20, 14 52, 26 50' },
      wingN: { r: '0 0, 5 20, 14 -52, 26 -50' },
      tail: { r: '0 0, 14 -14, 26 -14' },
    },
  },
};
