/*
 * Draws both eyes of a face from a small table of proportions. The entry is adjusted for the sex,
 * copied into a place for each side, and handed to one of three painters chosen by the gaze. The
 * painters write points as shares of the eye's size, so one set of numbers serves the near and the
 * far eye as well as the different shapes. An open eye is layered: white, iris cut to the white,
 * then the lines of the lids.
 */
import { dark, INK, light, lineOf, mix } from '../drawing/colour';
import type { Pen } from '../drawing/Pen';
import { ellipse, loop, mapped } from '../drawing/points';
import type { EyeShape, Head } from './Look';

/** The near eye of a woman; men's are a little smaller under heavier brows. */
export interface Eye {
  width: number;
  height: number;
  /** How far the outer corner rises. */
  tilt: number;
  /** Flatness of the upper lid. */
  lid: number;
  /**
   * Width of the line along the upper lid, not the length of a hair.
   */
  lash: number;
  /**
   * Rise lifts the outer end of the brow; width is that of its line.
   */
  brow: [rise: number, width: number];
}

export type Gaze = 'open' | 'shut' | 'wince';

const EYES: Record<EyeShape, Eye> = {
  apricot: { width: 25, height: 26, tilt: 1.5, lid: 0, lash: 4.6, brow: [0, 2.2] },
  phoenix: { width: 27, height: 21, tilt: 5, lid: 0.25, lash: 4.8, brow: [2.5, 2.4] },
  gentle: { width: 25, height: 24, tilt: -1.5, lid: 0.1, lash: 4.2, brow: [-1.5, 2] },
  fox: { width: 27, height: 22, tilt: 6.5, lid: 0.1, lash: 5.2, brow: [4, 2] },
  sword: { width: 25, height: 19, tilt: 4, lid: 0.45, lash: 4.6, brow: [4, 4] },
  calm: { width: 25, height: 18, tilt: 1.5, lid: 0.55, lash: 4.2, brow: [1.5, 3.4] },
  bright: { width: 24, height: 23, tilt: 2, lid: 0.15, lash: 4.2, brow: [2.5, 3.8] },
};

/**
 * Women get the table entry itself, so callers must not write to it. Men get a changed copy whose
 * brow has a floor: a width of 2.2 would become 2.53 and is raised to 3.8, while 4 grows to 4.6.
 */
export function eyeOf({ eyes, sex }: Head): Eye {
  const eye = EYES[eyes];
  if (sex === 'f') return eye;
  const brow: Eye['brow'] = [eye.brow[0] + 1, Math.max(3.8, eye.brow[1] * 1.15)];
  return { ...eye, width: eye.width * 0.96, height: eye.height * 0.94, lash: eye.lash * 0.9, brow };
}

/** An eye in its place on the face. */
interface Socket extends Eye {
  /**
   * Middle of the eye, from which the shares are measured: 0.5 across is its outer corner, -0.5
   * its inner one.
   */
  x: number;
  y: number;
  /** The side of its outer corner. */
  out: 1 | -1;
}

/** Points of an eye from rows of "outward, downward" in eye sizes and "outward, downward" in units on top. */
const around = ({ x, y, width, height, out }: Socket, ...places: number[][]) =>
  places
    .map(
      ([across, down, further = 0, lower = 0]) =>
        `${x + out * (across * width + further)} ${y + down * height + lower}`,
    )
    .join(',');

function shutEye(pen: Pen, eye: Socket): void {
  pen.ink(around(eye, [-0.5, 0.16], [-0.1, 0.36], [0.5, 0.16, 2, -eye.tilt / 2]), 4.2);
  pen.ink(around(eye, [0.18, 0.35], [0.26, 0.36, 0, 4]), 1.8, INK, 'end');
  pen.ink(around(eye, [0.36, 0.28], [0.52, 0.36, 0, 2]), 1.8, INK, 'end');
}

/**
 * Two strokes that meet at the inner corner and part towards the outer one.
 */
function wincingEye(pen: Pen, eye: Socket): void {
  pen.ink(around(eye, [0.5, -0.18], [-0.5, 0.16, 3], [-0.5, 0.16, 3.2, 0.2]), 4);
  pen.ink(around(eye, [-0.5, 0.16, 2], [0.5, 0.46, -1]), 3.6);
}

/**
 * Needs the caller's clip: its radius is 0.54 of the eye's height, so the disc is taller than the
 * white and would spill over the lids. The order runs from the rim inwards, and the two white
 * lights come last so that the lid's shadow does not dim them.
 */
function iris(pen: Pen, eye: Socket, colour: string): void {
  // The shift of 0.9 is not mirrored by the eye's side, so both eyes look the same way.
  const [x, y, rx, ry] = [eye.x + 0.9, eye.y + eye.height * 0.02, eye.width * 0.37, eye.height * 0.54];
  const stops = [dark(colour, 0.75), dark(colour, 0.25), light(colour, 0.28), light(colour, 0.6)];
  const gleam = mapped('-0.7 0.42, 0 0.66, 0.7 0.42, 0 0.95', at => ({ x: x + at.x * rx, y: y + at.y * ry }));
  const lidShade = around(
    eye,
    [-0.5, -0.5, -4, -4],
    [0, -0.3 + eye.lid * 0.22],
    [0.5, -0.02, 4, -eye.tilt],
    [0.5, -0.5, 0, -6],
  );
  pen.fill(ellipse(x, y, rx + 1, ry + 1), lineOf(colour, 0.45));
  pen.fill(ellipse(x, y, rx, ry), { from: [x, y - ry], to: [x, y + ry], stops });
  pen.fill(ellipse(x, y - ry * 0.1, rx * 0.5, ry * 0.5), mix(dark(colour, 0.85), INK, 0.6));
  pen.fill(loop(gleam), light(colour, 0.75), 0.75).fill(loop(lidShade), INK, 0.28);
  pen.fill(ellipse(x - rx * 0.4, y - ry * 0.42, rx * 0.42, ry * 0.3), '#fff');
  pen.fill(ellipse(x + rx * 0.46, y + ry * 0.42, rx * 0.18, ry * 0.14), '#fff', 0.95);
}

function openEye(pen: Pen, eye: Socket, head: Head): void {
  const { tilt, lash } = eye;
  // A flatter lid brings the upper edge down: a lid of 0.55 gives 0.121 here and a top of about
  // -0.40 instead of -0.5.
  const flat = eye.lid * 0.22;
  const top = -0.5 + flat * 0.8;
  const upper = around(
    eye,
    [-0.5, 0.14],
    [-0.26, -0.38 + flat],
    [0.16, top, 0, -tilt * 0.15],
    [0.5, -0.1, 0, -tilt],
  );
  // The lower points run back from the outer corner to the inner one, which closes the outline
  // without crossing it.
  const white = loop(`${upper},${around(eye, [0.4, 0.28, 0, -tilt * 0.4], [0, 0.5], [-0.32, 0.4])}`);
  pen.fill(white, '#fffdf8').clip(white, () => iris(pen, eye, head.iris));

  const male = head.sex === 'm';
  const lid = around(eye, [-0.5, 0.12, -0.5], [-0.27, -0.4 + flat], [0.16, top, 0, -0.5 - tilt * 0.15]);
  const wing = around(eye, [0.5, -0.12, 0.6, -tilt], [0.5, -0.2, male ? 2.4 : 4.6, -tilt * 1.35]);
  const corner = male ? [0.5, -0.12, 0.2, -tilt] : [0.5, -0.02, 1.5, -tilt];
  const lower = around(eye, [0.1, 0.52], [0.36, 0.34, 0, -tilt * 0.3], [0.5, 0.04, -0.4, -tilt * 0.7]);
  const arch = -0.5 + flat / 2;
  const crease = around(
    eye,
    [-0.24, arch, 0, -3.2],
    [0.16, arch, 0, -5 - tilt * 0.3],
    [0.5, -0.34, -1, -tilt * 1.2],
  );
  pen.ink(`${lid},${wing}`, lash);
  // Goes over the outer half of the lid line once more, so the lashes grow heavier outwards.
  pen.ink(around(eye, [0, top, 0, -tilt * 0.1], [0.5, -0.3, -2, -tilt], corner), lash * 0.95);
  pen.ink(lower, 1.5, INK, 'both', 0.75).ink(crease, 1.4, '#8a4a4c', 'both', 0.7);
}

/** Both eyes in three-quarter view: the far one is narrower. */
export function drawEyes(pen: Pen, head: Head, gaze: Gaze): void {
  const eye = eyeOf(head);
  const draw = { open: openEye, shut: shutEye, wince: wincingEye }[gaze];
  draw(pen, { ...eye, x: -9, y: -206.5, out: -1 }, head);
  // Overrides come after the spread, or the near eye's size would win: a width of 25 becomes 18
  // here.
  draw(pen, { ...eye, x: 29, y: -206.5, out: 1, width: eye.width * 0.72, height: eye.height * 0.97 }, head);
}
