/*
 * Draws two mounts that have no limbs, a cloud and a flying sword, straight onto the pen. Each
 * lays down a halo first, then the main shape with its shading, then the details on top, so the
 * order of the calls is the order of the layers. The sword is written lying flat and turned as a
 * whole, while the cloud looks the same from both sides.
 */
import { BROAD_OUTLINE, dark, INK, light, mix } from '../drawing/colour';
import { GOLD, gem, halo, rod, shaded, steel } from '../drawing/ornaments';
import type { Pen } from '../drawing/Pen';
import {
  ellipse,
  loop,
  mapped,
  open,
  points,
  polygon,
  rows,
  shifted,
  straight,
  turned,
} from '../drawing/points';

/** Mounts of one piece, drawn around the middle of their bulk. */

const CURL = '-1.4 0.5, -0.5 1, 0.7 0.5, 0.6 -0.6, -0.3 -0.7, -0.5 0.1, 0.15 0.2';

/** It lies on the ground at 0 0 and is 72 units high. */
export function drawCloud(pen: Pen): void {
  const [main, deep] = ['#f6f3ff', '#a9b6ee'];
  const shape = loop(
    '-92 -34, -96 -52, -78 -62, -66 -54, -62 -70, -38 -76, -22 -64, -4 -72, 16 -70, 26 -60, 44 -72, 68 -64, 72 -50, 92 -54, 104 -40, 96 -24, 76 -20, 70 -8, 46 -4, 30 -12, 14 0, -10 0, -24 -12, -42 -4, -64 -8, -70 -22',
  );
  halo(pen, shape, light(deep, 0.3), 20);
  pen.form(shape, { from: [0, -76], to: [10, 0], stops: ['#ffffff', main, deep] }, BROAD_OUTLINE, () => {
    pen.fill(
      loop('-100 -20, -60 -28, -20 -20, 20 -26, 60 -22, 104 -34, 104 10, -100 10'),
      dark(deep, 0.12),
      0.5,
    );
    pen.fill(loop('-60 -6, -36 -16, -8 -8, 20 -14, 46 -8, 70 -16, 60 10, -60 10'), dark(deep, 0.3), 0.45);
  });
  // Each row is x, y, radius and way, where a way of -1 mirrors the curl. In the second row the
  // first point of CURL, -1.4 0.5, lands at x -38 + 19.6 = -18.4 and y -30 + 7 = -23.
  for (const [x, y, radius, way] of rows(
    '-70 -40 12 1, -38 -30 14 -1, 4 -26 13 1, 46 -34 15 -1, 82 -38 11 1',
  )) {
    const curl = mapped(CURL, at => ({ x: x + at.x * radius * way, y: y + at.y * radius }));
    pen.stroke(open(curl), mix(deep, INK, 0.42), 2.8);
  }
}

/** The blade runs the way it flies: down to the right, or up when seen from behind. */
export function drawFlyingSword(pen: Pen, rear: boolean): void {
  const at = (shape: string) => turned(shape, rear ? -13 : 13);
  const blade = polygon(at('-62 -15, 84 -14, 128 1, 84 15, -62 16'));
  // Gradients and round parts take bare coordinates, so their anchors are turned here along with
  // the blade.
  const [lit, dim, pommel, jewel] = points(at('0 -15, 0 15, -102 0, -61 0'));
  halo(pen, blade, '#7fe0ff', 26);
  pen.form(blade, steel('#b8e2f2', [lit.x, lit.y], [dim.x, dim.y]), BROAD_OUTLINE, () => {
    pen.stroke(straight(at('-56 0, 122 1')), dark('#b8e2f2', 0.5), 1.8, 0.8);
    // Seven marks, from x -38 to 82. They are shifted before they are turned, which keeps them on
    // the line of the tilted blade.
    for (let x = -38; x < 90; x += 20)
      pen.stroke(open(at(shifted('-4 4, 0 -4, 5 -3, 4 4', x, 0))), '#3fb8e0', 2.2, 0.85);
  });
  // The grip goes first, as the guard and the pommel cover its two ends.
  rod(pen, straight(at('-100 0, -70 0')), '#5a3a5e', 10);
  pen.form(
    polygon(at('-64 -28, -54 -24, -50 0, -54 25, -64 29, -72 0')),
    shaded(GOLD, [-60, -40], [-60, 20]),
    BROAD_OUTLINE,
  );
  pen.form(ellipse(pommel.x, pommel.y, 8), GOLD, BROAD_OUTLINE);
  gem(pen, [jewel.x, jewel.y], 6, '#e4475a');
}
