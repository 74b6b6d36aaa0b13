/*
 * Draws what sits on top of the head, in up to two passes around the hair cap. The `crown` layer
 * looks up an entry of TOPS by the hairdo's `top`, runs `behind`, draws the fringe or the back of
 * the skull, then runs `front`. Within a pass the calls go from back to front, so their order
 * decides what covers what. The small helpers build buns, rings, flowers and strings of pearls
 * from a few numbers, and all coordinates are those of the standing body, with feet at 0 and up
 * negative.
 */
import { dark, INK, light, lineOf, OUTLINE } from '../../drawing/colour';
import { gem, petals, rod, shaded } from '../../drawing/ornaments';
import type { Pen } from '../../drawing/Pen';
import { ellipse, flipped, loop, mapped, open, polygon, rows, shifted, strip } from '../../drawing/points';
import type { Look } from '../Look';
import { hairPaint, sheen } from './lock';

/** What is bound on top of the head: hair behind the cap, ornaments in front of it. */

export type TopName =
  | 'topknot'
  | 'knot'
  | 'twin'
  | 'loops'
  | 'high'
  | 'side'
  | 'tail'
  | 'band'
  | 'hat'
  | 'phoenix'
  | 'crown'
  | 'horns'
  | 'ears';

/**
 * Both passes are optional: a hat has no `behind`, and horns have no `front`. `behind` receives
 * just the hair colour, so whatever needs metal, gem or trim colours belongs in `front`.
 */
interface Top {
  behind?: (pen: Pen, hair: string) => void;
  front?: (pen: Pen, look: Look) => void;
}

const RUBY = '#e4475a';
const STRAW = '#d9b26a';
const HORN = '#f1e3c4';
const metalOf = (look: Look) => look.metal ?? '#e8bf5a';

/** `place` is "x y" and the two radii. */
function bun(pen: Pen, colour: string, place: string): void {
  // The first row gives centre and radii, and `on` stretches lines drawn for a unit circle to fit
  // them. For "4 -296 15 13" the point -0.8 0.4 lands at -8 -290.8, so strands keep their place on
  // a bun of any size.
  const [[x, y, rx, ry]] = rows(place);
  const on = (line: string) => mapped(line, at => ({ x: x + at.x * rx, y: y + at.y * ry }));
  pen.form(ellipse(x, y, rx, ry), hairPaint(colour, y - ry * 1.2, y + ry * 1.5), OUTLINE, () => {
    pen.ink(on('-0.8 0.4, -0.1 -0.4, 0.85 -0.1'), 1.8, lineOf(colour, 0.5));
    pen.ink(on('-0.5 0.8, 0.2 0.1, 0.9 0.3'), 1.6, lineOf(colour, 0.5));
    pen.ink(on('-0.55 -0.3, -0.05 -0.72, 0.5 -0.6'), ry * 0.26, sheen(colour), 'both', 0.85);
  });
}

function ring(pen: Pen, colour: string, line: string): void {
  // Three strokes along one line, widest first. The hair stroke of 9 over the ink of 13.8 leaves
  // an outline of 2.4 on either side, and the thin sheen must come last to stay visible.
  pen
    .stroke(loop(line), INK, 13.8)
    .stroke(loop(line), dark(colour, 0.1), 9)
    .stroke(loop(line), sheen(colour), 2, 0.6);
}

function flower(pen: Pen, centre: [number, number], radius: number, colour: string): void {
  // The gradient is centred on the flower and shared by the petals, so they are palest towards the
  // middle together. It reaches 1.3 radii, so the rim doesn't quite get the full colour.
  const paint = { from: centre, radius: radius * 1.3, stops: [light(colour, 0.75), colour] };
  for (const petal of petals(centre, radius * 0.62, radius * 0.52))
    pen.form(petal, paint, { width: 1.1, line: lineOf(colour, 0.6) });
  // Comes after the petals to cover the place where they meet.
  pen.fill(ellipse(...centre, radius * 0.28), '#f6c64a');
}

function pearls(pen: Pen, [x, y]: [number, number], thread: string): void {
  // The thread leans 1 to the left over its 30 of height. Pearls shift by `drop / 30` to stay on
  // it: the one at 22 sits about 0.73 left of the start. The larger ruby covers the lower end.
  pen.stroke(`M${x} ${y}L${x - 1} ${y + 30}`, thread, 1.6);
  for (const drop of [6, 14, 22]) pen.form(ellipse(x - drop / 30, y + drop, 2.5), '#fff6ea', 1);
  pen.form(ellipse(x - 1, y + 31, 3.6), RUBY, 1);
}

/** A string of pearls, red and jade in turn. */
function beads(pen: Pen, [x, y]: [number, number], length: number): void {
  pen.stroke(`M${x} ${y}L${x} ${y + length}`, '#c9a24e', 1.3);
  // Beads lie 8 apart and the colours repeat after 16, so `drop % 16` is 5 for the red ones and 13
  // for the others. Lengths 38 and 44 both give five beads, at 5, 13, 21, 29 and 37, with red
  // first and last.
  for (let drop = 5; drop <= length; drop += 8)
    pen.form(ellipse(x, y + drop, 2.7), drop % 16 === 5 ? RUBY : '#fff6ea', 1);
}

/**
 * The Record type demands an entry for each TopName, so a new name won't compile until it is drawn
 * here.
 */
export const TOPS: Record<TopName, Top> = {
  topknot: {
    behind: (pen, hair) => {
      pen.form(
        loop('-9 -282, -13 -296, -8 -310, 5 -315, 17 -309, 21 -296, 16 -282'),
        hairPaint(hair, -318, -270),
        OUTLINE,
        () => {
          pen
            .ink('-6 -288, 0 -304, 10 -312', 1.8, lineOf(hair, 0.5))
            .ink('6 -286, 10 -300, 14 -309', 1.6, lineOf(hair, 0.5))
            .ink('-7 -300, -3 -308, 3 -311', 3.4, sheen(hair), 'both', 0.8);
        },
      );
    },
    front(pen, look) {
      const coronet = loop(
        '*-12 -282, -15 -292, *-13 -301, -5 -296, *4 -309, 13 -296, *21 -302, 23 -292, *20 -282, 4 -279',
      );
      // The pin comes before the coronet, which hides its middle. Its ends at x -24 and 33 stick
      // out on both sides, so it seems to run through the knot.
      rod(pen, open('-24 -287, 4 -292, 33 -297'), metalOf(look), 2.8);
      pen.form(coronet, shaded(metalOf(look), [0, -308], [4, -278]), 2.2);
      gem(pen, [4, -290], 4.8, look.gem);
    },
  },
  knot: {
    behind: (pen, hair) => bun(pen, hair, '4 -296 15 13'),
    front(pen, look) {
      // Has its own brown fallback instead of metalOf, so a look without `metal` gets a brown pin
      // here and a golden one elsewhere.
      rod(pen, open('-22 -304, 4 -296, 30 -289'), look.metal ?? '#9a6a43', 3);
      rod(pen, open('-9 -286, 4 -282.5, 17 -286'), look.sash, 4.2);
    },
  },
  twin: {
    behind(pen, hair) {
      bun(pen, hair, '-34 -279 18 17');
      bun(pen, hair, '43 -281 16 16');
    },
    front(pen, look) {
      // One bow below each bun. The wing is moved into place before it is mirrored, because the
      // mirror axis is the bow's own x: the point -10 -8 becomes -41 -273 on the left bow, and its
      // twin lies at -21 -273.
      for (const [x, y] of rows('-31 -265, 40 -267')) {
        const wing = shifted('*0 0, -10 -8, -14 1, -8 5', x, y);
        pen.form(loop(wing), look.trim, 1.7).form(loop(flipped(wing, x)), look.trim, 1.7);
        gem(pen, [x, y], 3.4, metalOf(look));
      }
    },
  },
  loops: {
    behind(pen, hair) {
      ring(pen, hair, '-4 -283, -26 -300, -24 -322, -8 -322, 2 -302');
      ring(pen, hair, '12 -283, 32 -300, 32 -321, 17 -322, 7 -302');
    },
    front(pen, look) {
      // Wide enough to cover the feet of both hair loops, which start at y -283.
      const tiara = loop('*-18 -279, -14 -290, -4 -288, *4 -303, 12 -288, 22 -290, *27 -280, 4 -275');
      pen.form(tiara, shaded(metalOf(look), [0, -302], [4, -274]), 2);
      gem(pen, [4, -285], 4.7, look.gem);
      for (const x of [-9, 17]) gem(pen, [x, -282], 2.5, RUBY);
    },
  },
  high: {
    behind(pen, hair) {
      bun(pen, hair, '2 -303 19 17');
      bun(pen, hair, '-16 -288 13 11');
    },
    front(pen, look) {
      const { bloom = '#f2a0b4' } = look;
      rod(pen, open('30 -314, 14 -300, -8 -284'), metalOf(look), 2.6);
      flower(pen, [24, -285], 8.5, bloom);
      flower(pen, [35, -276], 6, light(bloom, 0.4));
      // Three small beads hang below the flowers, each 6 lower and a little further right. The odd
      // index takes the gem colour, so the order is metal, gem, metal.
      for (const i of [0, 1, 2])
        pen.fill(ellipse(41 + i * 0.6, -268 + i * 6, 1.9), i % 2 ? look.gem : metalOf(look));
    },
  },
  side: {
    behind: (pen, hair) => bun(pen, hair, '-36 -272 20 17'),
    front(pen, look) {
      const { bloom = '#f6e7c9' } = look;
      flower(pen, [-28, -256], 8, bloom);
      flower(pen, [-39, -250], 5.5, bloom);
      rod(pen, open('-56 -288, -44 -276, -30 -262'), metalOf(look), 2.4);
    },
  },
  tail: {
    // Just the gathered hair at the root of the ponytail. The tail itself is drawn by the layers
    // tail1 and tail2, which swing on joints of their own.
    behind: (pen, hair) =>
      pen.form(loop('-8 -280, -10 -292, 2 -299, 14 -293, 15 -281'), hairPaint(hair, -300, -270), OUTLINE),
    front: (pen, look) => rod(pen, open('-9 -284, 3 -288, 15 -285'), look.trim, 5.6),
  },
  band: {
    front(pen, look) {
      rod(pen, open('-49 -238, -24 -246, 10 -249, 38 -246, 53 -238'), look.trim, 6);
      gem(pen, [15, -249], 4.6, look.gem);
    },
  },
  hat: {
    front(pen, look) {
      pen.form(
        loop('*-84 -250, -48 -282, *4 -322, 56 -284, *92 -252, 60 -240, 4 -236, -52 -239'),
        { from: [-40, -310], to: [50, -240], stops: [light(STRAW, 0.45), STRAW, dark(STRAW, 0.35)] },
        OUTLINE,
        () => {
          // Straw ribs fan out from the peak at 4 -322. Their middle point takes 0.55 of the
          // spread, where a straight line would have about 0.45 at that height, so they bulge
          // outwards with the hat: the rib to x 74 passes 42.5 instead of about 35.7.
          for (const x of [-66, -46, -26, -6, 14, 34, 54, 74])
            pen.ink(`4 -322, ${4 + (x - 4) * 0.55} -284, ${x} -238`, 1.8, lineOf(STRAW, 0.15), 'end', 0.8);
          for (const line of ['-30 -288, 4 -280, 38 -290', '-58 -266, 4 -256, 66 -268'])
            pen.stroke(open(line), lineOf(STRAW, 0.1), 1.6, 0.7);
          pen.fill(
            loop('-90 -246, -50 -243, 4 -241, 60 -244, 96 -248, 60 -230, -50 -230'),
            dark(STRAW, 0.5),
            0.55,
          );
        },
      );
      pen.form(ellipse(4, -320, 5, 4.4), look.trim, 2);
      pen
        .ink('-46 -240, -48 -226, -44 -212', 3.4, look.trim)
        .ink('53 -241, 55 -228, 52 -214', 3.4, look.trim);
    },
  },
  phoenix: {
    behind: (pen, hair) => bun(pen, hair, '2 -300 22 17'),
    front(pen, look) {
      const metal = metalOf(look);
      // One paint for wings and centre piece, measured over the whole ornament, so the shading
      // runs on from one to the other. The centre comes after the wings and covers their inner
      // ends.
      const paint = shaded(metal, [0, -330], [4, -270]);
      for (const wing of [
        '*-20 -276, -44 -288, *-62 -312, -38 -306, *-40 -322, -20 -304, *-6 -290',
        '*28 -277, 50 -290, *68 -313, 45 -307, *48 -322, 28 -305, *14 -290',
      ])
        pen.form(loop(wing), paint, 2.2);
      pen.form(
        loop(
          '*-26 -268, -20 -284, *-16 -298, -6 -290, *4 -326, 14 -290, *25 -298, 28 -284, *35 -269, 4 -263',
        ),
        paint,
        2.2,
        () => pen.stroke(open('-22 -273, 4 -268, 31 -274'), light(metal, 0.6), 1.6),
      );
      gem(pen, [4, -297], 4.2, RUBY);
      gem(pen, [4, -280], 5.2, look.gem);
      for (const x of [-12, 20]) gem(pen, [x, -280], 3.2, RUBY);
      pearls(pen, [-33, -266], metal);
      pearls(pen, [41, -268], metal);
    },
  },
  /** The flat crown of emperors, strings of pearls before and behind. */
  crown: {
    front(pen, look) {
      const metal = metalOf(look);
      // The far strings come first, so the flat board drawn later hides their upper ends.
      for (const x of [-44, -34]) beads(pen, [x, -306], 44);
      pen.form(loop('*-26 -268, *-22 -306, 4 -310, *32 -306, *36 -270, 4 -263'), '#3a2a3e', OUTLINE, () =>
        pen.stroke(open('-26 -274, 4 -268, 36 -276'), metal, 7),
      );
      gem(pen, [6, -284], 6, look.gem);
      rod(pen, open('-38 -288, 4 -292, 48 -290'), metal, 2.8);
      pen.form(
        polygon('-54 -316, 44 -322, 68 -308, -34 -302'),
        { from: [-50, -320], to: [60, -302], stops: ['#5a4360', '#2c2032'] },
        OUTLINE,
        () => pen.stroke(polygon('-54 -316, 44 -322, 68 -308, -34 -302'), metal, 5),
      );
      // The starting height follows the board's front edge, which rises 6 over 102 to the right:
      // -301.4 at x -26 and -306.2 at x 54. Change the slope together with the polygon above.
      for (const x of [-26, -10, 6, 22, 38, 54]) beads(pen, [x, -303 - x * 0.06], 38);
    },
  },
  horns: {
    behind(pen) {
      // Widths shrink to 0 at the tip. The horns keep their own colour whatever the hair, and
      // since they are drawn in `behind`, the fringe can cover their roots.
      for (const horn of [
        '-26 -272 13, -38 -290 9, -38 -308 5, -30 -322 0',
        '34 -274 12, 45 -291 8, 46 -308 5, 39 -321 0',
      ])
        pen.form(
          strip(horn),
          { from: [0, -322], to: [0, -270], stops: [light(HORN, 0.4), HORN, dark(HORN, 0.35)] },
          2.4,
        );
      for (const horn of ['-39 -296 6, -49 -304 0', '46 -296 6, 56 -303 0']) pen.form(strip(horn), HORN, 2);
    },
  },
  ears: {
    behind(pen, hair) {
      const ear = (outer: string, inner: string) =>
        pen.form(loop(outer), hairPaint(hair, -318, -260), OUTLINE, () => pen.fill(loop(inner), '#f3b7b4'));
      ear(
        '*-44 -262, -46 -292, *-42 -316, -20 -300, *-16 -276',
        '*-37 -268, -38 -292, *-41 -306, -25 -294, *-25 -272',
      );
      ear('*22 -262, 20 -292, *48 -316, 46 -300, *50 -276', '*32 -268, 31 -292, *49 -306, 44 -294, *44 -272');
    },
  },
};
