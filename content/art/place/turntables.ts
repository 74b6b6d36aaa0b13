/** The wheel of eight and the board of fourteen, without their slots. */
import { BOARD, WHEEL } from '../../view/activity/turntables';
import { cinnabar, gold1, gold2, gold3, gold5, ink9, mix, shadow } from '../pen/colours';
import { linear, radial } from '../pen/paint';
import { circle, d, path, place, rect, repeat, scaled } from '../pen/svg';
import { cutCorners, goldRim } from '../ui/ornament';
import { feastScenery, rays } from './feasts';
import { type Air, framed, type Motif } from './scenery';

/**
 * Radii from the middle outward. The lamps ride at (276 + 254) / 2 = 265, halfway across the 22
 * units of gold between face and edge, so a lamp of radius 5.5 stays clear of both.
 */
const RIM = 276;
const FACE = 254;
const HUB = 108;

/**
 * Colours alternate by index. The wheel has 32 lamps, an even number, so no two neighbours match
 * where the ring closes.
 */
const lamp = (x: number, y: number, index: number) =>
  circle(x, y, 5.5, index % 2 ? cinnabar : gold1, { stroke: gold5, width: 1.5 });

/**
 * A wedge centred on its index: 0 points straight up and the rest follow clockwise, each reaching
 * half an eighth to either side.
 */
function sector(index: number, colour: string): string {
  // Turns eighths of a circle into a point on the face. at(0) is (0, -254) and at(2) is (254, 0).
  const at = (eighths: number) =>
    d`${FACE * Math.sin((eighths * Math.PI) / 4)} ${-FACE * Math.cos((eighths * Math.PI) / 4)}`;
  const fill = mix(colour, index % 2 ? ink9 : gold1, index % 2 ? 0.3 : 0.12);
  return path(`M0 0L${at(index - 0.5)}A${FACE} ${FACE} 0 0 1 ${at(index + 0.5)}Z`, fill, {
    stroke: gold3,
    width: 2.5,
  });
}

const glow = (colour: string) => radial([gold1, [gold2, 1, 0.45], mix(colour, gold3, 0.4)]);

export const wheelStage = (file: string, air: Air, colour: string, motif: Motif) =>
  framed(
    file,
    WHEEL.height,
    () =>
      feastScenery(file, air, WHEEL.height) +
      place(
        WHEEL.x,
        WHEEL.y,
        circle(0, 7, RIM, shadow, { opacity: 0.4 }) +
          circle(0, 0, RIM, goldRim(), { stroke: ink9, width: 3 }) +
          repeat(8, index => sector(index, colour)) +
          circle(0, 0, FACE, 'none', { stroke: gold5, width: 3 }) +
          repeat(32, index => place(0, 0, lamp(0, -(RIM + FACE) / 2, index), `rotate(${11.25 * index})`)) +
          circle(0, 0, HUB + 8, goldRim(), { stroke: ink9, width: 2 }) +
          circle(0, 0, HUB, glow(colour), { stroke: gold5, width: 2 }) +
          rays(0, 0, HUB) +
          place(0, 80, motif(), scaled(0.84)),
      ),
  );

/**
 * The board hangs from its lower edge, so a taller picture adds room above it and leaves the
 * distance to the bottom unchanged.
 */
export function boardStage(file: string, air: Air, colour: string, motif: Motif, height: number) {
  const { x, width, height: tall, bottom } = BOARD;
  const inset = (by: number) => cutCorners(by, by, width - 2 * by, tall - 2 * by, 14);
  // Spreads lamps evenly between 34 and length - 34. On a length of 500 the first of 14 stands at
  // 34 and the last at 466. The count must be at least 2, or the division is by zero.
  const along = (length: number, count: number, index: number) => 34 + ((length - 68) * index) / (count - 1);
  return framed(
    file,
    height,
    () =>
      feastScenery(file, air, height) +
      place(
        x,
        height - bottom - tall,
        path(inset(0), goldRim(), { stroke: ink9, width: 3 }) +
          path(inset(20), linear([mix(colour, gold1, 0.1), mix(colour, ink9, 0.4)]), {
            stroke: gold5,
            width: 3,
          }) +
          repeat(17, i => lamp(along(width, 17, i), 10, i) + lamp(along(width, 17, i), tall - 10, i)) +
          repeat(14, i => lamp(10, along(tall, 14, i), i) + lamp(width - 10, along(tall, 14, i), i)) +
          rect(146, 148, width - 292, tall - 296, glow(colour), { radius: 14, stroke: gold3, width: 4 }) +
          rays(width / 2, tall / 2, 150) +
          place(width / 2, tall / 2 + 96, motif()),
      ),
  );
}
