import { type Picture, picture } from '../../picture';
import { banner, emblem } from '../../place/scenery';
import { mark, medal } from '../../ui/medal';

export const about = 'The story: the sign of its boss, and the night in which the idle fights went on';

export const pictures: Picture[] = [
  picture(
    'atlas/maincopy/tb_boss.png',
    [44, 44],
    () => medal(22, 21, 19, 'feast') + mark('dragon-head', 22, 21, 26),
  ),
  banner('bg_offline.jpg', 'dusk', emblem('meditation', 'gold')),
];
