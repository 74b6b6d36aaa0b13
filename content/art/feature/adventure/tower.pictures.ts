/*
 * Three towers are drawn as scenes and handed to stages of equal height, and two badges follow.
 * The first and last towers get a haze mixed into their roof colours, while the middle one stands
 * before a field of stars. The pagoda's first argument and the scale set the towers apart.
 */
import { column } from '../../land/furniture';
import { pagoda } from '../../land/house';
import { hazy, imperial, midnight, timber } from '../../land/roof';
import { dice } from '../../pen/random';
import { circle, mirrored, place, repeat, scaled } from '../../pen/svg';
import type { Picture } from '../../picture';
import { stage } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The three towers behind their keepers, and the medals of their side doors';

const HEIGHT = 640;

/** Its top is out of sight. */
const tongTian = () => place(0, -44, pagoda(7, hazy(imperial, '#FBE6C0', 0.45)), scaled(0.8));

/**
 * Returns text like the arrow functions beside it and can be passed to stage in the same way.
 */
function starTower(): string {
  // The seed is fixed, so the picture keeps its stars from one drawing to the next.
  const random = dice(23);
  // A star takes three draws, for x, y and radius, in that order; another draw in between would
  // move the stars that follow. The formulas spread them from -320 to 320 across and -430 to -200
  // in height, with radii from 0.8 to 2.6.
  const stars = repeat(46, () =>
    circle(640 * random() - 320, -430 + 230 * random(), 0.8 + 1.8 * random(), '#FFF4CE'),
  );
  // The stars come first so that the tower hides those behind it.
  return stars + place(0, 0, pagoda(4, midnight), scaled(0.72));
}

const sumeru = () =>
  place(0, -44, pagoda(3, hazy(timber, '#EDE8CF', 0.45)), scaled(0.7)) +
  mirrored(place(140, -14, column(), scaled(0.9)));

export const pictures: Picture[] = [
  stage('bg_tongtianta.jpg', 'dawn', tongTian, HEIGHT),
  stage('bg_zhaixinglou.jpg', 'dusk', starTower, HEIGHT),
  stage('bg_xumita.jpg', 'jade', sumeru, HEIGHT),
  badge('atlas/tower/tb_rank.png', 'laurels-trophy'),
  badge('atlas/tower/tb_runes.png', 'rune-stone'),
];
