import type { Picture } from '../../picture';
import { banner, emblem } from '../../place/scenery';

export const about = 'The banner of the bounty board';

export const pictures: Picture[] = [
  banner('bg_xuanshangbang.jpg', 'jade', emblem('scroll-unfurled', 'gold')),
];
