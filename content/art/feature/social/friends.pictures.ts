import { solid } from '../../icon/paint';
import type { Stuff } from '../../pen/colours';
import { type Picture, picture } from '../../picture';
import { banner, emblem } from '../../place/scenery';
import { badge, type MedalLook, medal } from '../../ui/medal';
import { inks, words } from '../../ui/word';

export const about =
  'The friends window: its banner, the three hearts, the search and the mark of unread lines';

const heart = (name: string, caption: string, stuff: Stuff, look: MedalLook) =>
  picture(
    `atlas/main/${name}.png`,
    [80, 82],
    () =>
      medal(40, 35, 33, look) +
      solid({ glyph: 'hearts', stuff }, 40, 34, 38) +
      words(40, 68, caption, { size: 21, ink: look === 'grey' ? inks.ash : inks.cream }),
  );

export const pictures: Picture[] = [
  banner('bg_friends.jpg', 'dawn', emblem('pair', 'gold'), 190),
  heart('tb_gift0', '已赠', 'steel', 'grey'),
  heart('tb_gfit1', '赠送', 'ruby', 'lacquer'),
  heart('tb_gfit2', '领取', 'gold', 'feast'),
  badge('atlas/chat/tb_find.png', 'magnifying-glass'),
  badge('atlas/chat/tb_unread.png', 'chat-bubble', 'feast'),
];
