/** The pictures of activities: the usual scenery, decked with rays, fireworks, lanterns and falling gold. */
import { footOf } from '../../kit/look';
import { solid, sparkle } from '../icon/paint';
import { lantern } from '../land/house';
import { cinnabar, gold1, gold2, gold3, gold5 } from '../pen/colours';
import { radialAt } from '../pen/paint';
import { dice } from '../pen/random';
import { brushLine, circle, d, ellipse, path, place, rect, repeat, scaled } from '../pen/svg';
import { type Air, framed, type Motif, nothing, pedestal, scenery, seedOf } from './scenery';

const WIDTH = 656;
const RAYS = 18;
const SPARKS = 14;

export function rays(x: number, y: number, reach: number): string {
  const light = radialAt(x, y, reach, [
    [gold1, 0.6],
    [gold2, 0],
  ]);
  const tip = (turn: number) => d`${x + reach * Math.cos(turn)} ${y + reach * Math.sin(turn)}`;
  const wedge = (i: number) =>
    `M${d`${x} ${y}`}L${tip((2 * Math.PI * i) / RAYS)}L${tip((2 * Math.PI * (i + 0.45)) / RAYS)}Z`;
  return path(repeat(RAYS, wedge), light);
}

const firework = (colour: string) =>
  repeat(SPARKS, i =>
    place(
      0,
      0,
      brushLine(i % 2 ? 'M0-8V-19' : 'M0-12V-27', colour, 2) + circle(0, i % 2 ? -24 : -33, 1.9, gold1),
      `rotate(${(360 * i) / SPARKS})`,
    ),
  );

/** A coin with its square hole, around (0, 0). */
export const cashCoin = (r: number) =>
  ellipse(0, 0, r, r, gold3, { stroke: gold5, width: r * 0.14 }) +
  circle(0, 0, r * 0.74, 'none', { stroke: gold1, width: r * 0.1 }) +
  rect(-r * 0.26, -r * 0.26, r * 0.52, r * 0.52, gold5);

const ingot = (x: number, y: number, size: number) => solid({ glyph: 'ingot', stuff: 'gold' }, x, y, size);

/** Ingots heaped at the foot of a motif. */
export const amidGold =
  (motif: Motif): Motif =>
  () =>
    motif() + ingot(-92, -18, 70) + ingot(96, -14, 62) + ingot(-56, 0, 52) + place(58, 8, cashCoin(14));

/** A sagging rope of lanterns along the top. */
function garland(from: number, to: number, count: number): string {
  const sag = (share: number) => 4 * 22 * share * (1 - share);
  return (
    brushLine(d`M${from} 0Q${(from + to) / 2} 44 ${to} 0`, gold5, 2) +
    repeat(count, i => {
      const share = (i + 0.5) / count;
      return lantern(from + (to - from) * share, sag(share), 1.1);
    })
  );
}

function fallingGold(from: number, to: number, height: number, seed: number): string {
  const roll = dice(seed);
  return repeat(Math.round(((to - from) * height) / 4600), i => {
    const [x, y] = [roll(from, to), roll(40, height - 30)];
    if (i % 3 === 0) return sparkle(x, y, roll(5, 10));
    const piece = i % 3 === 1 ? cashCoin(roll(6, 10)) : rect(-5, -3, 10, 6, cinnabar, { radius: 2 });
    return place(x, y, piece, `rotate(${Math.round(roll(0, 180))}) ${scaled(1, roll(0.55, 1))}`);
  });
}

/** A picture for `ActivityPage` or `TopBanner`: its motif on the right, around `focus`, room for words on the left. */
export const feastBanner = (file: string, air: Air, motif: Motif, height = 260, focus = 500) =>
  framed(
    file,
    height,
    () =>
      scenery(air, height, focus, seedOf(file)) +
      rays(focus, height * 0.56, 300) +
      place(372, 74, firework('#FFB3A0')) +
      place(626, 96, firework(gold2), scaled(0.7)) +
      fallingGold(350, WIDTH, height, seedOf(file)) +
      garland(330, WIDTH + 10, 4) +
      place(focus, height - 32, pedestal(130) + motif(), scaled(Math.min(1.1, height / 270))),
  );

/** A decked sky with its light in the middle. */
export const feastScenery = (file: string, air: Air, height: number) =>
  scenery(air, height, WIDTH / 2, seedOf(file)) +
  rays(WIDTH / 2, height * 0.45, 420) +
  place(84, height * 0.27, firework('#FFB3A0'), scaled(1.3)) +
  place(580, height * 0.22, firework(gold2)) +
  fallingGold(0, WIDTH, height * 0.7, seedOf(file)) +
  garland(-10, WIDTH / 2, 3) +
  garland(WIDTH / 2, WIDTH + 10, 3);

/** A picture for `Stage`, with a pedestal whose middle lies at `footOf(height)`. */
export const feastStage = (file: string, air: Air, motif = nothing, height = 560) =>
  framed(
    file,
    height,
    () => feastScenery(file, air, height) + place(WIDTH / 2, footOf(height), pedestal(156) + motif()),
  );
