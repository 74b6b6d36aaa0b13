/*
 * A table of airs and growth scenes becomes the numbered banners of the sales, and the other
 * offers get a banner each from a scene of their own. The stall and the heap of ingots are scaled
 * on the way in, while the investor is not. A stamp and two badges complete the list.
 */
import { solid } from '../../icon/paint';
import { chest } from '../../land/chest';
import { stall } from '../../land/furniture';
import { place, scaled } from '../../pen/svg';
import type { Picture } from '../../picture';
import { actor, townsman } from '../../place/actors';
import { feastBanner } from '../../place/feasts';
import { growth } from '../../place/growth';
import { type Air, type Motif, sized } from '../../place/scenery';
import { badge } from '../../ui/medal';
import { stamped } from '../../ui/sign';

export const about = 'The flash sales, the discount shop, the zero-cost investment and the hundred fund';

/**
 * The position of a row picks the file: the first, ember with summoning, becomes bg_miaosha1.png.
 * Reordering the rows swaps the scenes between files.
 */
const SALES: [Air, Motif][] = [
  ['ember', growth.summoning],
  ['jade', growth.mount],
  ['azure', growth.wings],
  ['dawn', growth.pets],
  ['dusk', growth.jewels],
  ['jade', growth.mentalArts],
  ['azure', growth.treasures],
  ['ember', growth.godWeapons],
  ['dusk', growth.armour],
];

/**
 * Ordered from the top of the heap down, since later ingots are painted over earlier ones.
 * Neighbours in a row are 88 or about 84 apart at a size of 96, so they overlap and leave no
 * holes.
 */
const HEAP = [
  [0, -136],
  [-44, -84],
  [44, -84],
  [-84, -32],
  [84, -32],
  [0, -28],
];
const heapOfIngots = () => HEAP.map(([x, y]) => solid({ glyph: 'ingot', stuff: 'gold' }, x, y, 96)).join('');

const investor: Motif = () =>
  actor(townsman(3003), { x: -58 }) + place(52, 4, chest('#2C5C9C'), scaled(0.84));

/**
 * The height is given for each group: 320 for the sales and the fund, 220 for the stall and 330
 * for the investor.
 */
export const pictures: Picture[] = [
  ...SALES.map(([air, scene], day) => feastBanner(`bg_miaosha${day + 1}.png`, air, scene, 320)),
  feastBanner(
    'bg_zhekou.jpg',
    'dawn',
    sized(1.2, () => stall('#D29A41', ['#E2603E', '#86DCC0', '#C3ABE6'])),
    220,
  ),
  feastBanner('bg_touzi.jpg', 'azure', investor, 330),
  feastBanner('bg_jijin.jpg', 'ember', sized(0.85, heapOfIngots), 320),
  stamped('atlas/activity/pic_yigoumai.png', '已购买'),
  badge('atlas/activity/tb_act_flash.png', 'sands-of-time', 'feast'),
  badge('atlas/activity/tb_act_discount.png', 'price-tag', 'feast'),
];
