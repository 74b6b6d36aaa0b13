import { type Picture, picture } from '../picture';
import { banner, emblem } from '../place/scenery';
import { tag } from '../ui/title';
import { words } from '../ui/word';

export const about = 'The banner of the bag, and the tag on lots of the market';

export const pictures: Picture[] = [
  banner('bg_beibao.jpg', 'dawn', emblem('swap-bag', 'gold'), 170),
  picture(
    'atlas/battle/tb_paipin.png',
    [60, 28],
    () => tag(1.5, 1.5, 57, 25, 'red') + words(30, 14, '拍品', { size: 18 }),
  ),
];
