/*
 * Pictures drawn with the pen in whatever colour a layer hands over; a clip puts one of these
 * functions in its `sprite`, and it is called when the figure's pictures are made. Every call
 * paints over the one before, so glows and broad faint shapes come first and bright cores, facets
 * and faces last. `rushing` supplies the gradient of things that move, and `glowing` the look of
 * thin luminous lines. Where a picture has its 0 0 matters to the clips, since layers turn and
 * scale around that point.
 */
import { dark, light } from '../drawing/colour';
import { GOLD, halo, shaded } from '../drawing/ornaments';
import type { Paint, Pen } from '../drawing/Pen';
import { ellipse, loop, open, polygon, rows, shifted, straight, strip, turned } from '../drawing/points';
import type { Sprite } from './sprites';

/** Pictures that only skills use, each around 0 0 and in any colour. What flies, flies to the right. */

type Place = [number, number];

/** From nothing at its tail to white at its head. */
const rushing = (colour: string, from: Place, to: Place): Paint => ({
  from,
  to,
  stops: [[0, colour, 0], [0.45, colour, 0.85], [0.85, light(colour, 0.5), 1], '#ffffff'],
});

/**
 * Three passes from wide to narrow: for a width of 3, a halo of 15, a stroke of 5.4 and a pale
 * core of 3. Callers join all their lines into one path first; drawn one by one, the halo of a
 * later line would dull the cores of earlier ones.
 */
function glowing(pen: Pen, path: string, colour: string, width: number): void {
  halo(pen, path, colour, width * 5);
  pen.stroke(path, colour, width * 1.8, 0.9).stroke(path, light(colour, 0.85), width);
}

/**
 * `satisfies` checks every picture against `Sprite` but keeps the exact names, so a misspelt one
 * fails to compile where a clip uses it.
 */
export const SKILL_SPRITES = {
  /** A broad arc, as a heavy blade leaves it from above. */
  crescent(pen, colour) {
    pen.fill('M-70 -130Q110 -60 20 120Q50 -30 -70 -130Z', colour, 0.4);
    // Lies just inside the faint shape above, which is left as a soft rim. The gradient runs from
    // the upper tip to the lower one, so the blade seems to have come down.
    pen.fill('M-62 -122Q92 -52 20 116Q52 -34 -62 -122Z', rushing(colour, [-62, -122], [30, 110]));
    pen.ink('-10 -90, 44 -10, 22 110', 6, '#ffffff', 'start', 0.95);
  },
  claws(pen, colour) {
    // Each row holds a shift sideways and a length. The middle scratch reaches from -70 to 72, the
    // left one at 0.85 from about -60 to 61.
    for (const [aside, length] of rows('-26 0.85, 0 1, 26 0.8')) {
      const scratch = shifted(`-16 ${-70 * length}, 8 -10, 2 ${72 * length}`, aside, 0);
      pen.ink(scratch, 22, colour, 'both', 0.4).ink(scratch, 12, colour).ink(scratch, 5, '#ffffff');
    }
  },
  /** The upper one. */
  jaw(pen, colour) {
    // Only the upper jaw is drawn, with its fangs pointing down to 22; the lower one is this
    // picture mirrored by a negative `sy`.
    const teeth = polygon(
      '-62 -8, -40 -34, 0 -44, 40 -34, 62 -8, 48 -14, 38 22, 26 -18, 14 0, 0 -22, -14 0, -26 -18, -38 22, -48 -14',
    );
    halo(pen, teeth, colour, 18);
    pen.fill(teeth, { from: [0, -44], to: [0, 10], stops: [colour, light(colour, 0.7), '#ffffff'] });
  },
  threads(pen, colour) {
    for (const [rise, bend] of rows('-40 -30, -20 -12, 0 8, 22 24, 42 36')) {
      // `rise` counts in full at the right end but only by a quarter at the left. The ends
      // therefore span about 20 on the left, from -40 to -19.5, and 82 on the right, from -40 to
      // 42, so the threads fan out.
      const thread = `-110 ${rise / 4 - 30}, -20 ${bend - 26}, 40 ${rise / 2 + 10}, 96 ${rise}`;
      pen.ink(thread, 9, colour, 'both', 0.45).ink(thread, 3.4, '#ffffff');
    }
  },
  petal(pen, colour) {
    pen.glow(0, 0, 20, 20, colour, 0.45);
    pen.fill(loop('*0 16, 11 0, 7 -14, *0 -9, -7 -14, -11 0'), {
      from: [0, -14],
      to: [0, 16],
      stops: [light(colour, 0.75), colour],
    });
  },
  // It stands on 0 0 rather than around it, and its colour fades to nothing at the foot, so that
  // no hard edge shows on the ground.
  wave(pen, colour) {
    const crest = '*-110 0, -60 -30, -30 -96, 24 -128, 74 -104, *80 -66, 56 -86, 30 -72, 34 -30, *84 0';
    const water: Paint = {
      from: [0, -128],
      to: [0, 0],
      stops: [light(colour, 0.6), [0.4, colour, 0.95], [1, dark(colour, 0.2), 0]],
    };
    pen.fill(loop(crest), water);
    for (const current of ['-64 -12, -24 -50, 0 -96, 36 -104', '-24 -8, 2 -44, 12 -78'])
      pen.ink(current, 4, '#ffffff', 'both', 0.7);
    // Foam along the crest, as x, y and radius. It comes last to hide the edge of the water.
    for (const [x, y, size] of rows(
      '-22 -104 8, -2 -122 11, 24 -129 12, 50 -122 12, 70 -104 11, 80 -82 8, 82 -64 5',
    ))
      pen.fill(ellipse(x, y, size), '#ffffff', 0.95);
  },
  /** To be laid flat. */
  cracks(pen, colour) {
    // Uneven angles and kinks that change sides from one rift to the next keep it from looking
    // like a star. All start at 0 0 and reach about 104.
    const rifts = [0, 52, 118, 170, 236, 296].map((angle, i) =>
      straight(turned(`0 0, 30 ${i % 2 ? 9 : -9}, 54 0, 78 ${i % 2 ? -12 : 10}, 104 2`, angle)),
    );
    // The dark patch must come before the rifts, or it would dim their glow.
    pen.glow(0, 0, 70, 70, '#1c1010', 0.7);
    glowing(pen, rifts.join(''), colour, 3);
  },
  /** Drawn as a boulder; rubble is the same, small. */
  rock(pen, colour) {
    const outline = polygon(
      '-62 -8, -50 -42, -22 -50, -8 -66, 30 -56, 44 -30, 64 -14, 56 30, 24 58, -16 54, -48 38',
    );
    // The dark and light facets reuse corner points of the outline, such as 64 -14 and -22 -50.
    // Whoever moves a corner must move it in the facets as well, or gaps open along the edge.
    pen.form(outline, shaded(colour, [-48, -56], [48, 54]), 3.4, () =>
      pen
        .fill(polygon('4 -8, 44 -30, 64 -14, 56 30, 24 58, -16 54, -4 24'), dark(colour, 0.45), 0.75)
        .fill(polygon('-50 -42, -22 -50, -8 -66, 30 -56, 8 -30, -30 -18'), light(colour, 0.45), 0.7)
        .stroke(
          straight('-62 -8, -30 -18, 4 -8, -4 24, -26 30') +
            straight('4 -8, 8 -30') +
            straight('30 6, 40 26'),
          dark(colour, 0.65),
          2.4,
        ),
    );
  },
  // Its foot is at 0 0 and its tip at -112, so a growing `sy` makes it shoot up from the ground.
  crag(pen, colour) {
    pen.form(
      polygon('-30 0, -22 -52, -8 -66, 2 -112, 18 -62, 32 0, 0 8'),
      shaded(colour, [-24, -70], [30, 0]),
      2.2,
      () => pen.fill(polygon('2 -112, 18 -62, 32 0, 0 8, 6 -56'), dark(colour, 0.45), 0.75),
    );
  },
  snowflake(pen, colour) {
    // One arm is a stem of 50 with two pairs of barbs; six of them, 60 degrees apart, make the
    // flake.
    const arm = (angle: number) =>
      ['0 0, 0 -50', '-13 -42, 0 -30, 13 -42', '-9 -24, 0 -16, 9 -24'].map(line =>
        straight(turned(line, angle)),
      );
    glowing(pen, [0, 60, 120, 180, 240, 300].flatMap(arm).join(''), colour, 2.6);
  },
  /** It hangs from 0 0. */
  bell(pen, colour) {
    // The clapper is drawn before the body, which then covers its upper part; it reaches down to
    // 71, below the rim at 60. As the ring sits at the top, turning the layer swings the bell.
    pen
      .glow(0, 34, 60, 60, colour, 0.5)
      .stroke(ellipse(0, 2, 6), dark(colour, 0.3), 3)
      .form(ellipse(0, 64, 7), dark(colour, 0.2), 1.6);
    pen.form(
      loop('0 6, 18 14, 23 42, *33 60, *-33 60, -23 42, -18 14'),
      shaded(colour, [-24, 10], [26, 60]),
      2,
      () => pen.stroke('M-26 48H26M-20 24H20', dark(colour, 0.35), 2),
    );
  },
  lotus(pen, colour) {
    const paint: Paint = {
      from: [0, 0],
      radius: 80,
      stops: [
        [0.2, '#ffffff', 0.9],
        [1, colour, 0.9],
      ],
    };
    // From the outermost pair inwards, so that the upright leaf ends up in front of all the
    // others.
    for (const angle of [-84, 84, -56, 56, -28, 28, 0]) {
      const leaf = loop(turned('*0 0, 19 -36, *0 -78, -19 -36', angle));
      pen.fill(leaf, paint).stroke(leaf, dark(colour, 0.15), 1.6, 0.8);
    }
  },
  dragon(pen, colour) {
    // The same points as the strip below, which adds a third number to each that falls from 34 to
    // 0 and thins the body towards the tail. Change both together, or the faint shimmer leaves the
    // body.
    const spine = '-10 0, -60 -22, -120 16, -180 -16, -250 8';
    pen.ink(spine, 60, colour, 'end', 0.3);
    pen.fill(
      strip('-10 0 34, -60 -22 34, -120 16 28, -180 -16 18, -250 8 0'),
      rushing(colour, [-270, 0], [10, 0]),
    );
    for (const [x, y] of rows('-44 -32, -70 -36, -96 -14, -126 2, -156 -16, -184 -24'))
      pen.fill(polygon(shifted('8 2, -12 -16, -8 4', x, y)), light(colour, 0.6), 0.9);
    pen.glow(14, 0, 58, 48, colour, 0.7);
    // Drawn after the body and the glow, so it covers the blunt front end of the strip at -10.
    // Horns and eye follow because they lie on the head.
    pen.form(
      polygon('-22 -6, -8 -24, 22 -22, 34 -14, 58 -16, 62 -4, 26 2, 52 16, 44 24, 4 22, -26 26, -14 10'),
      shaded(light(colour, 0.55), [0, -24], [0, 26]),
      { width: 2, line: dark(colour, 0.4) },
    );
    for (const horn of [
      '2 -22, -16 -46, -46 -54',
      '-10 -38, -8 -58',
      '54 -10, 70 -34, 48 -48',
      '40 22, 30 44, 0 48',
    ])
      pen.ink(horn, 6, GOLD, 'end');
    pen.fill(polygon('12 -15, 28 -11, 14 -7'), '#e4302a');
  },
  wisp(pen, colour) {
    pen.glow(0, 0, 40, 44, colour, 0.6);
    // The gradient runs downwards, so the tip of the flame is transparent and its round foot,
    // where the face sits, is nearly white. The face needs the darkened colour to stand out there.
    pen.fill(loop('*10 -58, 14 -26, 23 0, 0 22, -22 2, -12 -26'), rushing(colour, [0, -62], [0, 26]));
    pen.fill(
      polygon('-14 -4, -3 1, -10 6') + polygon('14 -4, 3 1, 10 6') + ellipse(0, 13, 3, 4),
      dark(colour, 0.75),
    );
  },
  web(pen, colour) {
    const angles = [0, 45, 90, 135, 180, 225, 270, 315];
    const spokes = angles.map(angle => straight(turned('0 0, 84 0', angle)));
    // Each thread runs from one spoke to the next, 45 degrees on, as 0.71 is about the sine and
    // cosine of 45. Its middle lies closer in, at 0.87 of the reach, so it sags: for 70 it goes
    // from 70 0 through 56 23 to 50 50.
    const rounds = [26, 48, 70].flatMap(reach =>
      angles.map(angle =>
        open(turned(`${reach} 0, ${reach * 0.8} ${reach * 0.33}, ${reach * 0.71} ${reach * 0.71}`, angle)),
      ),
    );
    glowing(pen, [...spokes, ...rounds].join(''), colour, 1.4);
  },
  // Paper and writing keep their yellow and red; the colour of the layer tints just the glow
  // behind them.
  talisman(pen, colour) {
    pen.glow(0, 0, 34, 48, colour, 0.5);
    pen.form(polygon('-14 -34, 14 -34, 14 34, -14 34'), '#ffe27a', 1.6, () =>
      pen.stroke(
        'M-8 -24L0 -29L8 -24M-8 -16H8M0 -24V8M-8 -6Q8 -10 7 0Q-9 2 -7 10Q8 10 6 18L0 28',
        '#d02a22',
        2.4,
      ),
    );
  },
  drop(pen, colour) {
    pen.fill(loop('*0 -18, 9 2, 0 12, -9 2'), shaded(colour, [-8, -8], [8, 12]));
  },
} satisfies Record<string, Sprite>;
