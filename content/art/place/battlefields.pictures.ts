import { Land } from '@content/map/Land';
import { type Landscape, landscapes } from '@content/map/landscapes';
import { box, contains, oval, rugged } from '@content/map/shape';
import { horizon, litter, pave, plant, slabs, taiji, turf } from '@content/map/terrain';
import { ink9, mix } from '../pen/colours';
import type { Point } from '../pen/svg';
import type { Picture } from '../picture';

export const about = 'The grounds that battles are fought on, to be shown centred at their own size';

const [width, height] = [2400, 1720];
const middle: Point = [width / 2, 960];

function battlefield(look: Landscape, seed: number): string {
  const land = new Land(width, { x: 0, y: 0 });
  const ground = rugged(box(-80, 470, width + 80, height + 80), 80, seed);
  const floor = oval(middle, 470, 400);
  horizon(land, look.air, 490);
  turf(land, ground, look.ground);
  pave(land, [floor], {
    fill: slabs(look.trail),
    kerb: mix(look.trail, '#FFFFFF', 0.4),
    edge: mix(look.ground, ink9, 0.2),
  });
  land.paint(taiji(middle, 300, mix(look.ground, look.trail, 0.4)));
  land.stand(look.landmarks[0]!, [middle[0], 520], 0.8);
  for (const side of [-1, 1]) land.stand(look.marker, [middle[0] + side * 270, 570], -side);
  litter(land, ground, look.litter);

  const fighters = [oval(middle, 500, 500), box(middle[0] - 170, 300, middle[0] + 170, 520)];
  const where = (point: Point) => point[1] > 500 && point[1] < height + 200 && !contains(fighters[0]!, point);
  plant(land, { props: look.tall, step: 190, seed, where }, fighters);
  plant(land, { props: look.low, step: 170, seed: seed + 9, where });
  return land.svg(height);
}

export const pictures: Picture[] = [
  landscapes.peach,
  landscapes.bamboo,
  landscapes.snow,
  landscapes.maple,
].map((look, i) => ({
  path: `texture/bigImage/bg_battle${i + 1}.png`,
  width,
  height,
  density: 1,
  svg: () => battlefield(look(), i + 1),
}));
