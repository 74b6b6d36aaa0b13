/*
 * Paints the cape, the scarf and the mantles into a pen it is given, with most colours taken from
 * the look. The cape comes in two halves cut from one drawing, so a whole one takes both calls.
 * Scarf pieces, floating behind the shoulders or hanging as ends, go through one helper that
 * paints nothing when the look has no scarf colour. Mantles sit in a table with one painter for
 * each kind, picked by the caller.
 */
import { band } from '../../drawing/band';
import { dark, INK, light, mix, OUTLINE } from '../../drawing/colour';
import type { Pen } from '../../drawing/Pen';
import { brush, ellipse, loop, open, points, rows, strip } from '../../drawing/points';
import type { Half } from '../hair/fall';
import type { Look, Mantle, Side } from '../Look';
import { cloth, hem } from './cloth';

/** What is worn over the robe. */

const CAPE_HALVES: Record<Half, string> = {
  upper: 'M-99 -180L105 -180L105 -84Q3 -74 -99 -84Z',
  lower: 'M-99 -100Q3 -108 105 -100L105 0L-99 0Z',
};

export function drawCape(pen: Pen, look: Look, { half, rear }: { half: Half; rear: boolean }): void {
  const colour = look.capeColour ?? look.second;
  const shape = loop(
    '*-20 -166, -34 -150, -46 -110, -58 -66, *-72 -18, -52 -14, -34 -20, -14 -12, 6 -18, 28 -11, 46 -18, *74 -18, 62 -66, 50 -110, 38 -150, *26 -166',
  );
  // The halves overlap: at the sides the upper one ends at y -84 and the lower begins at -100, so
  // a strip of 16 units is in both and no gap opens between them.
  pen.slice(CAPE_HALVES[half], () => {
    pen.form(
      shape,
      cloth(rear ? colour : dark(colour, 0.3), [-166, -10], dark(colour, 0.3), 0.6),
      OUTLINE,
      () => {
        // Each pair is a fold's x at the top and at the bottom; the middle point takes their mean,
        // so -16 and -56 pass through -36 at y -90.
        for (const [top, bottom] of rows('-16 -56, -8 -32, 2 -10, 10 16, 18 40, 22 62'))
          pen.fill(
            brush(`${top} -160, ${(top + bottom) / 2} -90, ${bottom} -8`, 11, 'start'),
            dark(colour, 0.42),
            0.35,
          );
        hem(pen, look, '-78 -22, -52 -18.5, -34 -24.5, -14 -16.5, 6 -22.5, 28 -15.5, 46 -22.5, 80 -22', 8);
        if (rear)
          pen
            .stroke(ellipse(4, -104, 15), look.thread, 2, 0.85)
            .stroke(open('-6 -100, -2 -112, 10 -112, 12 -102, 4 -99, 2 -105'), look.thread, 2.4, 0.85);
      },
    );
  });
}

function silk(pen: Pen, { scarf, trim }: Look, ribbon: string): void {
  if (!scarf) return;
  const line = points(ribbon);
  const [start, end] = [line[0], line[line.length - 1]];
  const shape = strip(ribbon);
  const stops = [light(scarf, 0.45), scarf, mix(scarf, trim, 0.3)];
  // The fill goes over the ink, so only the outer part of the 4.4 stroke stays as an outline. The
  // gradient runs straight from the ribbon's first point to its last, however it curls.
  pen.stroke(shape, INK, 4.4).fill(shape, { from: [start.x, start.y], to: [end.x, end.y], stops });
  pen.clip(shape, () => pen.ink(ribbon, 2.8, light(scarf, 0.8), 'both', 0.85));
}

/** A long scarf floats behind the shoulders. */
export function drawScarf(pen: Pen, look: Look, rear: boolean): void {
  const ribbons = rear
    ? [
        '-46 -98 8, -80 -106 14, -98 -138 17, -84 -174 16, -46 -166 14, 2 -142 14, 46 -150 14, 74 -182 15, 94 -220 12, 112 -234 0',
      ]
    : [
        '30 -150 10, 58 -172 14, 72 -206 15, 92 -228 13, 112 -222 8, 118 -236 0',
        '-46 -98 8, -78 -104 14, -98 -134 17, -92 -176 16, -66 -204 14, -30 -212 12, 10 -190 11',
      ];
  for (const ribbon of ribbons) silk(pen, look, ribbon);
}

/**
 * The near end starts at -46 -100, two units from where a ribbon of drawScarf starts, so the two
 * read as one cloth.
 */
const SCARF_ENDS: Record<Side, string> = {
  near: '-46 -100 8, -62 -78 12, -56 -48 13, -72 -18 15',
  far: '54 -102 8, 72 -80 12, 66 -50 13, 84 -22 14',
};

export const drawScarfEnd = (pen: Pen, look: Look, side: Side) => silk(pen, look, SCARF_ENDS[side]);

export const MANTLES: Record<Mantle, (pen: Pen, look: Look, rear: boolean) => void> = {
  cloud(pen, look, rear) {
    const colour = look.second;
    // From behind, the collar's top points rise from -171 to -175, and the dip at the throat goes
    // from -156 to -170.
    const raised = rear ? -4 : 0;
    pen.form(
      loop(
        `*-10 ${-171 + raised}, -22 -168, -36 -156, *-42 -143, -30 -144, *-20 -136, -10 -142, *5 -130, 19 -142, *29 -136, 38 -145, *49 -144, 44 -157, 30 -168, *19 ${-171 + raised}, ${rear ? '5 -170' : '5 -156'}`,
      ),
      cloth(colour, [-170, -134]),
      OUTLINE,
      () => {
        band(
          pen,
          '-44 -146, -30 -148, -20 -140, -10 -146, 5 -134, 19 -146, 29 -140, 38 -149, 51 -147',
          4.2,
          look.trim,
        );
        for (const x of [-26, 34])
          pen.stroke(open(`${x - 5} -153, ${x - 1} -160, ${x + 5} -157, ${x + 3} -152`), look.thread, 1.7);
      },
    );
  },
  fur(pen) {
    const colour = '#f3eee6';
    pen.form(
      loop(
        '*-8 -174, *-20 -174, *-28 -168, *-38 -163, *-41 -154, *-47 -146, *-37 -143, *-30 -137, *-22 -141, *-12 -137, *-6 -143, *4 -137, *13 -143, *20 -138, *29 -142, *37 -137, *43 -144, *53 -147, *47 -155, *45 -164, *35 -168, *27 -174, *16 -174, *4 -160',
      ),
      colour,
      2.6,
      () => {
        for (const [x, y] of rows('-30 -152, -20 -156, -10 -150, 2 -147, 14 -150, 26 -156, 36 -152'))
          pen.ink(`${x} ${y - 5}, ${x - 2} ${y}, ${x + 1} ${y + 6}`, 2, dark(colour, 0.3), 'both', 0.7);
      },
    );
  },
};
