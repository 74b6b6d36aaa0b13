/*
 * Draws the banner of the friends window and the marks around it. The three hearts share one
 * builder and differ in caption, material and medal.
 */
import { solid } from '../../icon/paint';
import { pavilion } from '../../land/house';
import { broadTree } from '../../land/tree';
import type { Stuff } from '../../pen/colours';
import { place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero, pet } from '../../place/actors';
import { banner, type Motif } from '../../place/scenery';
import { badge, type MedalLook, medal } from '../../ui/medal';
import { inks, words } from '../../ui/word';

export const about =
  'The friends window: its banner, the three hearts, the search and the mark of unread lines';

/**
 * The medal comes first, then the hearts, then the caption, which sits at y 68, exactly where the
 * medal ends (35 + 33). A grey medal also turns the caption to ash, so the look alone decides
 * whether the whole mark appears spent.
 */
const heart = (name: string, caption: string, stuff: Stuff, look: MedalLook) =>
  picture(
    `atlas/main/${name}.png`,
    [80, 82],
    () =>
      medal(40, 35, 33, look) +
      solid({ glyph: 'hearts', stuff }, 40, 34, 38) +
      words(40, 68, caption, { size: 21, ink: look === 'grey' ? inks.ash : inks.cream }),
  );

const companions: Motif = () =>
  actor(hero(2007), { x: -78, y: -2 }) +
  actor(hero(2004), { x: 74, y: -6, does: 'hails' }) +
  actor(pet(20011), { x: -4, y: 12, size: 0.8 });
/**
 * Serves as the far layer of the banner, behind the companions.
 */
const underThePeachTree: Motif = () =>
  place(-96, 0, broadTree(), scaled(1.9)) + place(60, 0, pavilion(), scaled(0.72));

export const pictures: Picture[] = [
  banner('bg_friends.jpg', 'dawn', companions, 190, { afar: underThePeachTree }),
  heart('tb_gift0', '已赠', 'steel', 'grey'),
  heart('tb_gfit1', '赠送', 'ruby', 'lacquer'),
  heart('tb_gfit2', '领取', 'gold', 'feast'),
  badge('atlas/chat/tb_find.png', 'magnifying-glass'),
  badge('atlas/chat/tb_unread.png', 'chat-bubble', 'feast'),
];
