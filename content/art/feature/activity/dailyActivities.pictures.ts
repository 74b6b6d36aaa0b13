import { solid } from '../../icon/paint';
import { pagoda } from '../../land/house';
import { imperial } from '../../land/roof';
import type { Stuff } from '../../pen/colours';
import { type Picture, picture } from '../../picture';
import { banner, emblem, nothing, sized, stage } from '../../place/scenery';

export const about = "The four events of the activity master, and the ghost's stage and stars";

const HEIGHT = 266;

const star = (name: string, stuff: Stuff) =>
  picture(`atlas/main/${name}.png`, [52, 52], () => solid({ glyph: 'round-star', stuff }, 25, 24, 44));

export const pictures: Picture[] = [
  banner('pic_huodong1.png', 'jade', emblem('gourd', 'gold'), HEIGHT),
  banner('pic_huodong2.png', 'dusk', emblem('ghost', 'night'), HEIGHT),
  banner('pic_huodong5.png', 'ember', emblem('dragon-head', 'ruby'), HEIGHT),
  banner(
    'pic_huodong6.png',
    'azure',
    sized(0.55, () => pagoda(3, imperial)),
    HEIGHT,
  ),
  stage('bg_zhuagui.jpg', 'dusk', nothing, 620),
  star('pic_star3', 'gold'),
  star('pic_star2', 'ink'),
];
