/*
 * Two townsmen, the farther one painted first and turned towards the other, stand before a tent on
 * a single banner.
 */
import { tent } from '../../land/furniture';
import { place, scaled } from '../../pen/svg';
import type { Picture } from '../../picture';
import { actor, townsman } from '../../place/actors';
import { banner, type Motif } from '../../place/scenery';

export const about = 'The banner of the bounty board';

const wanted: Motif = () =>
  actor(townsman(3011), { x: 74, y: -6, size: 0.92, turned: true }) + actor(townsman(3010), { x: -66, y: 2 });

export const pictures: Picture[] = [
  banner('bg_xuanshangbang.jpg', 'jade', wanted, 220, {
    focus: 490,
    // The tent belongs to the far view, so it is passed apart from the two men and is not part of
    // their scene.
    afar: () => place(-60, 0, tent('#C9A45A'), scaled(1.2)),
  }),
];
