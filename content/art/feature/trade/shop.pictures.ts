import type { Picture } from '../../picture';
import { banner, emblem } from '../../place/scenery';
import { stamped } from '../../ui/sign';

export const about = 'The banner of the rune shop, and the stamp on what is sold out';

export const pictures: Picture[] = [
  banner('bg_zhanwenshop.jpg', 'dusk', emblem('yin-yang', 'amethyst')),
  stamped('atlas/mall/pic_yishouwan.png', '已售完'),
];
