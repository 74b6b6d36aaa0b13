/*
 * Gives each boost a glyph, a colour and an icon number, which is 901 plus its place in `SIGNS`.
 * The list of pictures and `boostIcon` count the same order, so they agree: `hpmax` is 901 and
 * `regen` 918. A new boost belongs at the end, or the icons after it move.
 */
import type { Stuff } from '@content/art/pen/colours';
import type { Boosts } from '@/config/rows/skillRules';

const FIRST_ICON = 901;

/** Passive skills that have no picture of their own show what they raise. */
const SIGNS = {
  hpmax: ['glass-heart', 'ruby'],
  att: ['pointy-sword', 'fire'],
  def: ['bordered-shield', 'bronze'],
  speed: ['wingfoot', 'jade'],
  cure: ['lotus', 'leaf'],
  crit: ['bullseye', 'gold'],
  acrit: ['bell-shield', 'sapphire'],
  crithurt: ['punch-blast', 'ruby'],
  hurt: ['burning-meteor', 'amethyst'],
  ahurt: ['turtle', 'jade'],
  hit: ['star-swirl', 'water'],
  ahit: ['yin-yang', 'steel'],
  dodge: ['fluffy-cloud', 'water'],
  pierce: ['harpoon-trident', 'steel'],
  combo: ['sword-array', 'sapphire'],
  counter: ['crossed-swords', 'gold'],
  leech: ['fangs', 'ruby'],
  regen: ['sprout', 'jade'],
} satisfies Partial<Record<keyof Boosts, [glyph: string, stuff: Stuff]>>;

export type SignedBoost = keyof typeof SIGNS;

export const BOOST_SIGNS = Object.values(SIGNS).map(([glyph, stuff], index) => ({
  icon: FIRST_ICON + index,
  glyph,
  stuff,
}));

export const boostIcon = (key: SignedBoost) => FIRST_ICON + Object.keys(SIGNS).indexOf(key);
