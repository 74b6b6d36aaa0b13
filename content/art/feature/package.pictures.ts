/*
 * Composes the bag's banner from a chest, a hero and a pet, and draws the market tag as a plate
 * with a word on it. Strings joined later are painted on top, so the chest lies behind both
 * figures.
 */
import { chest } from '../land/chest';
import { place, scaled } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { actor, hero, pet } from '../place/actors';
import { banner, type Motif } from '../place/scenery';
import { tag } from '../ui/title';
import { words } from '../ui/word';

export const about = 'The banner of the bag, and the tag on lots of the market';

const packed: Motif = () =>
  place(66, 4, chest(), scaled(0.76)) +
  actor(hero(2002), { x: -60 }) +
  actor(pet(20004), { x: 0, y: 12, size: 0.62 });

export const pictures: Picture[] = [
  banner('bg_beibao.jpg', 'dawn', packed, 170),
  picture(
    'atlas/battle/tb_paipin.png',
    [60, 28],
    () => tag(1.5, 1.5, 57, 25, 'red') + words(30, 14, '拍品', { size: 18 }),
  ),
];
