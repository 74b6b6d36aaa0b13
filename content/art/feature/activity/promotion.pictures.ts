/*
 * Three scenes of people, one with an envelope, one with a house and one with a treasure, become
 * three banners of the same height. Two of them are set amid gold by a wrapper; the one with the
 * house goes in as it is.
 */
import { MAGIC_TREASURES } from '../../figure/treasure/treasures';
import { solid } from '../../icon/paint';
import { hall } from '../../land/house';
import { place, scaled } from '../../pen/svg';
import type { Picture } from '../../picture';
import { actor, hero, townsman, treasure } from '../../place/actors';
import { amidGold, feastBanner } from '../../place/feasts';
import type { Motif } from '../../place/scenery';

export const about = 'The banners of the invitation and the two promotions';

/**
 * The envelope is painted last and hangs at -168, above and between the two heroes.
 */
const inviting: Motif = () =>
  actor(hero(2009), { x: -66, y: -4, does: 'hails' }) +
  actor(hero(2004), { x: 70, y: -6 }) +
  solid({ glyph: 'envelope', stuff: 'ruby' }, 4, -168, 62);
/**
 * The house is placed before the man, who stands lower at 10 and so in front of it.
 */
const atHome: Motif = () =>
  place(30, -6, hall({ half: 120 }), scaled(0.66)) + actor(townsman(3009), { x: -76, y: 10 });
/**
 * The treasure comes first, so the man is painted over it if they touch.
 */
const ringing: Motif = () =>
  treasure(MAGIC_TREASURES.fabao2, 72, -116, 0.82, 8) +
  actor(townsman(3009), { x: -50, y: 2, does: 'hails' });

export const pictures: Picture[] = [
  feastBanner('bg_yaoqing.jpg', 'dawn', amidGold(inviting), 300),
  feastBanner('bg_zhuomian.jpg', 'azure', atHome, 300),
  feastBanner('bg_dingyue.jpg', 'dusk', amidGold(ringing), 300),
];
