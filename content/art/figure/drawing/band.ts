/*
 * Strokes a border along a path and sets a motif at equal steps on top of it. The band paints its
 * edge and ground first, then walks the line for places with a direction, and the chosen ornament
 * turns its small table into points there. The tables count in half widths and turn with the line,
 * so the same table serves a border of any width or slope.
 */
import { light, lineOf } from './colour';
import type { Pen } from './Pen';
import { along, ellipse, open, type Point, polygon, round, rows, type Step, straight } from './points';

/** Ornaments woven into borders. */
export type Motif = 'plain' | 'dots' | 'diamonds' | 'waves' | 'meander' | 'clouds';

interface Ornament {
  /** Distance to the next one, in half widths of the band. */
  step: number;
  draw: (pen: Pen, at: Step, half: number, colour: string) => void;
}

/** Places along the band (first number) and across it (second), in half widths of the band. */
const placed = (at: Step, half: number, places: string): Point[] =>
  rows(places).map(([forward, across]) => ({
    x: round(at.x + (at.ahead.x * forward - at.ahead.y * across) * half),
    y: round(at.y + (at.ahead.y * forward + at.ahead.x * across) * half),
  }));

/**
 * A new motif needs an entry here, or the record does not compile; 'plain' is left out because
 * band() returns before the lookup.
 */
const ornaments: Record<Exclude<Motif, 'plain'>, Ornament> = {
  dots: { step: 1.5, draw: (pen, at, half, colour) => pen.fill(ellipse(at.x, at.y, half * 0.34), colour) },
  diamonds: {
    step: 2,
    draw: (pen, at, half, colour) =>
      pen.fill(polygon(placed(at, half, '-0.75 0, 0 -0.55, 0.75 0, 0 0.55')), colour),
  },
  waves: {
    step: 2.2,
    draw: (pen, at, half, colour) =>
      pen.stroke(
        straight(placed(at, half, '-0.9 0.45, -0.3 -0.5, 0.3 -0.3, 0.15 0.35')),
        colour,
        half * 0.28,
      ),
  },
  meander: {
    step: 2.5,
    draw: (pen, at, half, colour) =>
      pen.stroke(
        straight(placed(at, half, '-0.9 0.5, -0.9 -0.5, 0.7 -0.5, 0.7 0.35, -0.2 0.35, -0.2 -0.05')),
        colour,
        half * 0.24,
      ),
  },
  clouds: {
    step: 2.8,
    draw: (pen, at, half, colour) =>
      pen.stroke(
        open(placed(at, half, '-1.1 0.4, -0.4 -0.45, 0.35 -0.2, 0.1 0.3, -0.2 0.05')),
        colour,
        half * 0.28,
      ),
  },
};

interface BandLook {
  motif?: Motif;
  thread?: string;
  /** A darker line on both sides. */
  edge?: boolean;
}

/** A woven border along a line. */
export function band(pen: Pen, line: string, width: number, colour: string, look: BandLook = {}): Pen {
  const { motif = 'plain', thread = light(colour, 0.6), edge = true } = look;
  // Must come before the main stroke, which covers its middle and leaves 0.9 showing on either
  // side.
  if (edge) pen.stroke(open(line), lineOf(colour, 0.7), width + 1.8);
  pen.stroke(open(line), colour, width);
  if (motif === 'plain') return pen;
  const { step, draw } = ornaments[motif];
  // Steps count in half widths: dots on a band 10 wide sit 1.5 * 5 = 7.5 apart, the first 3.75
  // from the start.
  for (const at of along(line, (step * width) / 2)) draw(pen, at, width / 2, thread);
  return pen;
}
