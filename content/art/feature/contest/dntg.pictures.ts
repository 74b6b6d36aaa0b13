import { type Picture, picture } from '../../picture';
import { banner, emblem } from '../../place/scenery';
import { badge, entrance } from '../../ui/medal';
import { words } from '../../ui/word';

export const about =
  'Havoc in heaven and the monster siege: their buttons, their buff and the head of the prizes';

export const pictures: Picture[] = [
  entrance('atlas/dntg/tb_jiangli.png', 'open-treasure-chest', '奖励'),
  badge('atlas/dntg/tb_buff.png', 'crossed-swords'),
  picture('atlas/dntg/wz_jinsheng.png', [160, 80], () => words(80, 40, '晋升', { size: 62 })),
  banner('bg_dntg.jpg', 'dawn', emblem('monkey', 'gold')),
];
