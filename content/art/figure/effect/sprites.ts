/*
 * Draws the pictures that clip layers refer to by name, each as a function of a pen and one
 * colour. The shades in a picture mostly come from that colour through light, dark and mix, so one
 * sprite serves many effects. Shapes are laid out around 0 0, the point that layers place; tall
 * ones such as the beam, bolt and shard have their foot there. Helpers at the top supply the
 * shared glowing line, sparkle, taiji and card outline, and words makes further sprites from text.
 */
import { lettering } from '../../pen/letters';
import { blush, dark, light, mix } from '../drawing/colour';
import { GOLD, halo, shaded, steel } from '../drawing/ornaments';
import type { Paint, Pen, Stop } from '../drawing/Pen';
import {
  brush,
  ellipse,
  loop,
  open,
  polar,
  polygon,
  rows,
  shifted,
  straight,
  strip,
  turned,
} from '../drawing/points';
import { TRAILS } from '../gear/trails';
import { drawLoneWeapon } from '../gear/weapons';
import { SKIN } from '../person/palettes';

/** The few pictures that effects are made of, each around 0 0 and in any colour. */
export type Sprite = (pen: Pen, colour: string) => void;

/**
 * Draws one glowing line in three passes, widest first so that the bright core stays on top. For
 * width 3 they are a halo of 21, a stroke of 5.4 and a pale line of 3.
 */
function shining(pen: Pen, path: string, colour: string, width: number): void {
  halo(pen, path, colour, width * 7);
  pen.stroke(path, colour, width * 1.8, 0.8).stroke(path, light(colour, 0.8), width);
}

/**
 * A four-pointed star whose sides curve in towards the middle. With reach 30 and waist 3 a side
 * passes through 9 -9, where a straight edge would pass through 15 -15; a smaller waist gives
 * thinner arms.
 */
const sparkle = (reach: number, waist: number) =>
  `M0 ${-reach}Q${waist} ${-waist} ${reach} 0Q${waist} ${waist} 0 ${reach}Q${-waist} ${waist} ${-reach} 0Q${-waist} ${-waist} 0 ${-reach}Z`;

/** The two fishes that chase each other. */
function taiji(pen: Pen, radius: number, colour: string, ground: string): void {
  // The two inner arcs have half the radius, so they meet exactly at the middle.
  const half = radius / 2;
  // The ground fills the whole disc first, and the coloured fish is then laid over one side of it.
  pen.fill(ellipse(0, 0, radius), ground, 0.6);
  pen.fill(
    `M0 ${-radius}A${radius} ${radius} 0 0 1 0 ${radius}A${half} ${half} 0 0 1 0 0A${half} ${half} 0 0 0 0 ${-radius}Z`,
    colour,
  );
  pen.stroke(ellipse(0, 0, radius), colour, 2);
  // Each eye takes the other fish's colour: the upper lobe is ground and the lower one is
  // coloured.
  pen.fill(ellipse(0, -half, radius / 6), colour).fill(ellipse(0, half, radius / 6), ground);
}

/** Three whole or broken bars for each of the eight trigrams. */
const TRIGRAMS = [7, 6, 5, 4, 0, 1, 2, 3]
  .flatMap((code, i) =>
    [0, 1, 2].flatMap(bar => {
      // Bit number bar of the code decides between one whole bar and two pieces with a gap of 7.
      // Code 5, binary 101, gives whole, broken, whole, counted from the inside out.
      const pieces = (code >> bar) & 1 ? ['0 -13, 0 13'] : ['0 -13, 0 -3.5', '0 3.5, 0 13'];
      // The bars lie 65, 74 and 83 from the middle, which fits between the seal's rings of 56 and
      // 92, and each trigram is turned 45 degrees on from the last.
      return pieces.map(piece => straight(turned(shifted(piece, 65 + bar * 9, 0), i * 45)));
    }),
  )
  .join('');

/**
 * Both card faces use this outline, so a flip can swap them without a change of shape.
 */
const CARD = 'M-50 -74Q-50 -82 -42 -82L42 -82Q50 -82 50 -74L50 74Q50 82 42 82L-42 82Q-50 82 -50 74Z';

/**
 * The satisfies check at the end makes each entry a Sprite yet keeps the exact keys in the type.
 */
export const SPRITES = {
  disc: (pen, colour) => pen.glow(0, 0, 64, 64, colour, 0.95),
  core: (pen, colour) => pen.glow(0, 0, 56, 56, colour, 0.7).glow(0, 0, 24, 24, '#ffffff', 0.9),
  star: (pen, colour) =>
    pen
      .glow(0, 0, 26, 26, colour, 0.8)
      .fill(sparkle(30, 3), light(colour, 0.3), 0.9)
      .fill(sparkle(17, 2), '#fff'),
  // The radius of 78 is shared with arch and comet, so a comet of the same size runs exactly along
  // the ring.
  ring: (pen, colour) => shining(pen, ellipse(0, 0, 78), colour, 3),
  /** The ring, open at its foot. */
  arch: (pen, colour) => shining(pen, 'M-64 45A78 78 0 1 1 64 45', colour, 4),
  /** The edge of an item's cell, 82 wide. */
  frame: (pen, colour) =>
    shining(
      pen,
      'M-38 -30Q-38 -38 -30 -38L30 -38Q38 -38 38 -30L38 30Q38 38 30 38L-30 38Q-38 38 -38 30Z',
      colour,
      1.4,
    ),
  /** A cut: a long thin crescent, bright at its front. */
  cut(pen, colour) {
    pen.fill('M-170 26Q-40 -58 176 -34Q-20 -18 -170 26Z', colour, 0.35);
    // The gradient follows the length of the cut, from clear at the tail to white at the front,
    // which gives the stroke its direction.
    pen.fill('M-156 20Q-36 -46 168 -33Q-20 -24 -156 20Z', {
      from: [-156, 20],
      to: [168, -33],
      stops: [
        [0, colour, 0],
        [0.4, colour, 0.9],
        [0.85, light(colour, 0.35), 1],
        [1, '#ffffff', 1],
      ],
    });
    pen.ink('-120 6, -20 -28, 160 -32', 5, '#ffffff', 'start', 0.95);
  },
  /** A tail of light that runs round a ring. */
  comet(pen, colour) {
    // Six points, 23 degrees apart, cover 115 degrees of the ring.
    const arc = [0, 23, 46, 69, 92, 115].map(angle => polar(angle, 78));
    const line = arc.map(({ x, y }) => `${x} ${y}`).join(',');
    // The last point is the head of the comet. The index must follow if the list of angles changes
    // length.
    const { x, y } = arc[5];
    pen.ink(line, 22, colour, 'start', 0.16).ink(line, 13, colour, 'start', 0.35);
    // The tail brightens towards the head, so the gradient starts at the arc's first point, 78 0,
    // and ends at its last.
    pen.fill(brush(line, 8, 'start'), {
      from: [78, 0],
      to: [x, y],
      stops: [[0, colour, 0.2], light(colour, 0.55)],
    });
    pen.glow(x, y, 15, 15, light(colour, 0.3), 0.9).fill(ellipse(x, y, 5), '#fff');
  },
  bolt(pen, colour) {
    // The side branches start at 10 -238 and -26 -160, which are corners of the trunk. They are
    // drawn first so that the trunk covers the joins.
    shining(pen, 'M10 -238L46 -196L34 -176L66 -138M-26 -160L-62 -122L-50 -108L-74 -80', colour, 2.4);
    shining(pen, 'M6 -320L-22 -250L10 -238L-26 -160L14 -150L-18 -76L16 -70L0 0', colour, 4.4);
  },
  flame(pen, colour) {
    const shape = loop('*0 -78, 16 -48, 30 -22, 24 6, 0 18, -24 6, -30 -20, -12 -40');
    pen.glow(0, -10, 50, 60, colour, 0.5);
    // Clear at the tip and almost white at the base; the mix with yellow keeps the hot part warm
    // for other colours too.
    pen.fill(shape, {
      from: [0, -78],
      to: [0, 18],
      stops: [
        [0, colour, 0.2],
        [0.4, colour, 0.95],
        [0.75, light(mix(colour, '#ffd24a', 0.6), 0.2), 1],
        [1, '#fff6d0', 1],
      ],
    });
    pen.fill(loop('*2 -36, 12 -12, 8 8, 0 12, -10 6, -10 -10'), '#fffbe8', 0.9);
  },
  beam(pen, colour) {
    // The light fades upwards to nothing at -260, so the top of the beam has no visible edge.
    pen.fill('M-40 0L-26 -260L26 -260L40 0Z', {
      from: [0, -260],
      to: [0, 0],
      stops: [
        [0, colour, 0],
        [0.5, colour, 0.35],
        [1, light(colour, 0.5), 0.9],
      ],
    });
    pen.fill('M-14 0L-8 -260L8 -260L14 0Z', {
      from: [0, -260],
      to: [0, 0],
      stops: [
        [0, '#fff', 0],
        [1, '#fff', 0.85],
      ],
    });
  },
  rays(pen, colour) {
    const stops: Stop[] = [light(colour, 0.6), [0.4, colour, 0.55], [1, colour, 0]];
    for (let i = 0; i < 12; i++) {
      // Long wide rays alternate with short narrow ones. The same radius sets the gradient, so
      // each ray fades out exactly at its own end.
      const [radius, width] = i % 2 ? [96, 7] : [120, 14];
      pen.fill(polygon(turned(`0 0, ${radius} ${-width}, ${radius} ${width}`, i * 30)), {
        from: [0, 0],
        radius,
        stops,
      });
    }
  },
  /** Eight trigrams between two rings. */
  seal(pen, colour) {
    // Both rings are joined into one path and get their halo and strokes in the same passes.
    shining(pen, ellipse(0, 0, 92) + ellipse(0, 0, 56), colour, 2);
    pen.stroke(TRIGRAMS, colour, 7, 0.7).stroke(TRIGRAMS, light(colour, 0.7), 3.4);
    taiji(pen, 40, light(colour, 0.6), colour);
  },
  leaf(pen, colour) {
    pen.glow(0, 0, 22, 22, colour, 0.6);
    pen
      .fill(loop('*0 -20, 10 -4, *0 18, -10 -4'), {
        from: [0, -20],
        to: [0, 18],
        stops: [light(colour, 0.5), colour],
      })
      .stroke('M0 -14L0 14', '#fff', 1.6, 0.9);
  },
  blade(pen, colour) {
    // The tip is at -120 and the hilt ends at 26, so falling blades need r 180.
    const shape = loop(
      '*0 -120, 9 -92, 8 -10, *12 -6, *12 2, *4 4, *3 26, *-3 26, *-4 4, *-12 2, *-12 -6, -8 -10, -9 -92',
    );
    halo(pen, shape, colour, 26);
    pen
      .fill(shape, { from: [0, -120], to: [0, 26], stops: ['#ffffff', light(colour, 0.6), colour] })
      .stroke('M0 -108L0 -8', '#fff', 2.4);
  },
  sword: (pen, colour) => drawLoneWeapon(pen, { kind: 'sword', gem: colour }),
  arrow: TRAILS.shoot,
  streak(pen, colour) {
    // The head is at 0 0 and the tail narrows to nothing at -150, so a layer's r can be the
    // heading of the flight.
    pen.fill(strip('0 0 14, -60 0 11, -150 0 0'), {
      from: [0, 0],
      to: [-150, 0],
      stops: [
        [0, '#fff', 1],
        [0.3, colour, 0.8],
        [1, colour, 0],
      ],
    });
  },
  crown(pen, colour) {
    pen.fill(loop('*-70 0, *-84 -44, *-42 -18, *-26 -72, *0 -26, *26 -72, *42 -18, *84 -44, *70 0, 0 12'), {
      from: [0, -72],
      to: [0, 10],
      stops: [
        [0, colour, 0],
        [0.5, colour, 0.55],
        [1, light(colour, 0.6), 0.9],
      ],
    });
  },
  shard(pen, colour) {
    // The base lies on y 0, which lets a growing sy push the shard up from the ground.
    const shape = polygon('0 -110, 17 -70, 13 0, -13 0, -18 -60');
    halo(pen, shape, colour, 12);
    pen.form(shape, steel(colour, [-18, 0], [18, 0]), { width: 1.6, line: dark(colour, 0.35) });
  },
  puff(pen, colour) {
    for (const [x, y, radius] of rows('-18 4 30, 16 6 28, 0 -14 32'))
      pen.glow(x, y, radius, radius, colour, 0.8);
    pen.stroke(ellipse(10, -8, 7) + ellipse(-14, 4, 4), light(colour, 0.7), 1.6, 0.9);
  },
  bubble(pen, colour) {
    // The first stop is at 0.55, so the middle stays clear out to a radius of 44 and what lies
    // behind shows through.
    pen.fill(ellipse(0, 0, 80), {
      from: [0, 0],
      radius: 80,
      stops: [
        [0.55, colour, 0],
        [1, colour, 0.6],
      ],
    });
    pen
      .stroke(ellipse(0, 0, 80), light(colour, 0.6), 2.4)
      .ink('-58 -26, -44 -48, -20 -62', 7, '#fff', 'both', 0.8);
  },
  coin(pen, colour) {
    pen.form(ellipse(0, 0, 18), shaded(colour, [-14, -14], [14, 14]), 1.6, () =>
      pen.stroke(ellipse(0, 0, 14), dark(colour, 0.3), 1.4),
    );
    pen.form(polygon('-5 -5, 5 -5, 5 5, -5 5'), dark(colour, 0.7), 1);
  },
  /** An arrowhead that points down at 0 0. */
  pointer: (pen, colour) =>
    pen.form(
      polygon('0 0, -20 -24, -9 -22, -9 -40, 9 -40, 9 -22, 20 -24'),
      shaded(colour, [-14, -40], [14, 0]),
      1.8,
    ),
  /** A hand whose forefinger touches 0 0. */
  hand(pen, cuff) {
    // The hand is laid out upright and each part is turned by the same -28 degrees around 0 0,
    // which keeps the fingertip in place. A new part has to go through this too.
    const at = (shape: string) => turned(shape, -28);
    const outline =
      '-7 6, 0 -2, 7 6, *8 32, 16 28, *22 35, 29 33, *34 40, 42 41, 44 58, *36 84, *0 84, -14 66, -24 48, -17 43, *-7 54';
    pen.form(loop(at(outline)), shaded(SKIN.fair, [-20, 0], [150, 120]), 2.2, () => {
      for (const gap of ['8 32, 8 46', '22 35, 21 48', '34 40, 33 51'])
        pen.ink(at(gap), 2, blush(SKIN.fair, 0.8), 'end');
    });
    // Drawn after the hand, since the cuff starts at 80 and covers the end of the wrist at 84.
    pen.form(polygon(at('-6 80, 42 80, 47 102, -11 102')), cuff, 2.2, () =>
      pen.stroke(straight(at('-9 87, 45 87')), GOLD, 3),
    );
  },
  /** A broad stroke of ink with dry ends. */
  smear(pen, colour) {
    // The first and last 16 percent, 64 of the 400 units, fade out to soften the ragged ends.
    const paint: Paint = {
      from: [-200, 0],
      to: [200, 0],
      stops: [
        [0, colour, 0],
        [0.16, colour, 0.92],
        [0.84, colour, 0.92],
        [1, colour, 0],
      ],
    };
    const upper = '*-200 -30, -90 -42, 60 -44, *196 -38, *150 -24, *200 -12, *160 2, *198 18, *156 28';
    pen.fill(
      loop(`${upper}, *184 40, 40 44, -110 40, *-194 36, *-150 22, *-200 8, *-158 -6, *-196 -16, *-164 -22`),
      paint,
    );
  },
  cardBack(pen, colour) {
    pen.form(CARD, shaded(colour, [-50, -80], [50, 80], 0.15), 3.4, () => {
      pen
        .stroke('M-40 -72L40 -72L40 72L-40 72Z', '#e5bd62', 2.4)
        .stroke(
          'M-35 -60L-35 -67L-28 -67M28 -67L35 -67L35 -60M35 60L35 67L28 67M-28 67L-35 67L-35 60',
          '#f6e0a0',
          2,
        );
      // way mirrors the ornament from top to bottom: the first row gives heights -40, -51, -44 and
      // -38, the second 40, 51, 44 and 38.
      for (const [y, way] of rows('-46 1, 46 -1'))
        pen
          .stroke(
            open(`-24 ${y + way * 6}, -14 ${y - way * 5}, -4 ${y + way * 2}, -10 ${y + way * 8}`),
            '#6f8fb0',
            2.4,
          )
          .stroke(
            open(`24 ${y + way * 6}, 14 ${y - way * 5}, 4 ${y + way * 2}, 10 ${y + way * 8}`),
            '#6f8fb0',
            2.4,
          );
      pen.stroke(ellipse(0, 0, 26), GOLD, 2.6);
      taiji(pen, 20, GOLD, colour);
    });
  },
  cardFront(pen, colour) {
    pen.form(
      CARD,
      { from: [0, -80], to: [0, 80], stops: [light(colour, 0.7), light(colour, 0.35), colour] },
      3.4,
      () => {
        pen.glow(0, -6, 60, 70, '#ffffff', 0.8);
        // The nearer, darker range goes over the further one. Both run past the card's edges, to
        // 60 and 90 against 50 and 82, so that no gap shows at the rim.
        pen
          .fill(loop('-60 40, -34 22, -14 34, 8 12, 30 30, 60 18, 60 90, -60 90'), dark(colour, 0.25), 0.45)
          .fill(loop('-60 62, -30 46, 0 58, 30 44, 60 58, 60 90, -60 90'), dark(colour, 0.45), 0.5);
        pen.stroke('M-43 -75L43 -75L43 75L-43 75Z', '#fff2c4', 3);
      },
    );
  },
} satisfies Record<string, Sprite>;

/** Brush letters around 0 0. */
export const words =
  (text: string, size: number, rim: string): Sprite =>
  (pen, fill) => {
    const letters = lettering(0, size * 0.34, text, { size, fill, face: 'brush', rim, rimWidth: size / 8 });
    // Half the width and height of the box around the letters, taking each character to be as wide
    // as size. Two characters at size 40 give 46 and 27.2, so the box is 92 by 54.4. The extra
    // 0.15 leaves room for the rim.
    const [x, y] = [(text.length / 2 + 0.15) * size, size * 0.68];
    pen.paste(letters, polygon(`${-x} ${-y}, ${x} ${y}`));
  };
