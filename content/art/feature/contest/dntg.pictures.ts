/*
 * Paints the few pictures of this event: a lettered entrance button, a buff medal, one large word
 * and a banner. The banner sets two figures, drawn by rebel, before a hall in the imperial make.
 */
import { hall } from '../../land/house';
import { imperial } from '../../land/roof';
import { type Picture, picture } from '../../picture';
import { actor, hero, townsman } from '../../place/actors';
import { banner, type Motif } from '../../place/scenery';
import { badge, entrance } from '../../ui/medal';
import { words } from '../../ui/word';

export const about =
  'Havoc in heaven and the monster siege: their buttons, their buff and the head of the prizes';

/**
 * The right-hand figure is turned and drawn first; the hero follows at full size and lies on top
 * where they overlap.
 */
const rebel: Motif = () =>
  actor(townsman(3006), { x: 92, y: -6, size: 0.88, turned: true }) +
  actor(hero(2001), { x: -56, does: 'conjures' });

export const pictures: Picture[] = [
  entrance('atlas/dntg/tb_jiangli.png', 'open-treasure-chest', '奖励'),
  badge('atlas/dntg/tb_buff.png', 'crossed-swords'),
  picture('atlas/dntg/wz_jinsheng.png', [160, 80], () => words(80, 40, '晋升', { size: 62 })),
  banner('bg_dntg.jpg', 'dawn', rebel, 220, { afar: () => hall({ half: 130, made: imperial }) }),
];
