/** One scene for each way to grow stronger. Races, sales and gifts with that theme share it. */
import { HERO_LOOKS } from '../figure/looks/heroes';
import { GOD_WEAPONS, MAGIC_TREASURES, MENTAL_ARTS } from '../figure/treasure/treasures';
import { solid } from '../icon/paint';
import { chest } from '../land/chest';
import { furnace } from '../land/furniture';
import { pagoda } from '../land/house';
import { type Materials, midnight, timber } from '../land/roof';
import { crystals } from '../land/wild';
import { place, scaled } from '../pen/svg';
import { actor, hero, meditating, monster, pet, player, townsman, treasure } from './actors';
import type { Motif } from './scenery';

/** Before one of the towers. */
const climber =
  (made: Materials, who: Parameters<typeof hero>[0]): Motif =>
  () =>
    place(54, -4, pagoda(4, made), scaled(0.46)) + actor(hero(who), { x: -48, y: 8, size: 0.94 });

/**
 * Every entry is a function, so nothing is drawn until a picture calls it. Within a scene, later
 * parts cover earlier ones; y grows downwards, so things in the air have negative values.
 */
export const growth = {
  // The two at the sides are smaller and stand 20 higher than the one in the middle, who comes
  // last and so appears nearest.
  partners: () =>
    actor(hero(2023), { x: -82, y: -14, size: 0.88, does: 'threatens' }) +
    actor(hero(2026), { x: 84, y: -14, size: 0.88 }) +
    actor(hero(2003), { y: 6, does: 'threatens' }),

  summoning: () =>
    solid({ glyph: 'talisman', stuff: 'gold' }, -112, -128, 62) +
    solid({ glyph: 'talisman', stuff: 'gold' }, 108, -148, 56) +
    solid({ glyph: 'talisman', stuff: 'jade' }, 122, -58, 44) +
    actor(hero(2029), { y: 4, does: 'hails' }),

  // The rider is painted between the mount's body and its head, and turning flips all of them
  // together.
  mount: () => actor(player(1011, { mount: 6007 }), { y: 6, size: 0.94, turned: true }),

  wings: () => actor(player(1022, { wings: 7008 }), { size: 0.94, does: 'hails' }),

  // From back to front: the feet go from -34 through -4 to 12 in the order of painting.
  pets: () =>
    actor(pet(20010), { x: 74, y: -34, size: 0.9, turned: true }) +
    actor(pet(20008), { x: -80, y: -4, size: 0.95 }) +
    actor(pet(20004), { x: 26, y: 12, size: 0.85 }),

  jewels: () =>
    place(76, -2, crystals('#E85A6E'), scaled(1.6)) +
    place(-86, 4, crystals('#58B8E8'), scaled(1.2)) +
    actor(hero(2011), { y: 6, size: 0.94, does: 'invokes' }) +
    solid({ glyph: 'cut-diamond', stuff: 'ruby' }, -108, -150, 44) +
    solid({ glyph: 'cut-diamond', stuff: 'gold' }, 92, -176, 36),

  // The anvil comes last because it stands between smith and furnace and overlaps both.
  forging: () =>
    place(64, -8, furnace(), scaled(0.62)) +
    actor(townsman(3004), { x: -58, y: 2 }) +
    solid({ glyph: 'anvil', stuff: 'steel' }, 2, -8, 70),

  // The last two numbers of each manual are size and degrees of turn. Left and right mirror each
  // other, with -14 and -8 against 8 and 14, so the four fan out around the sitter's head.
  mentalArts: () =>
    treasure(MENTAL_ARTS.xinfa1, -112, -96, 0.72, -14) +
    treasure(MENTAL_ARTS.xinfa3, -72, -182, 0.6, -8) +
    treasure(MENTAL_ARTS.xinfa6, 72, -182, 0.6, 8) +
    treasure(MENTAL_ARTS.xinfa4, 112, -96, 0.72, 14) +
    actor(meditating(HERO_LOOKS[2027].look), { y: 50, size: 1.05 }),

  treasures: () =>
    treasure(MAGIC_TREASURES.fabao2, 96, -104, 0.74, 8) +
    treasure(MAGIC_TREASURES.fabao1, -104, -136, 0.72, -20) +
    actor(hero(2006), { y: 6 }),

  godWeapons: () =>
    treasure(GOD_WEAPONS.shenbing2, -84, -116, 0.84, -26) +
    treasure(GOD_WEAPONS.shenbing3, 88, -112, 0.84, 26) +
    actor(hero(2014), { y: 6, size: 0.94 }),

  // The weapon shows because this player is on foot; with a mount, the outfit's weapon is not
  // drawn.
  armour: () => actor(player(1014, { wings: 7007, weapon: 8003 }), { y: 4, size: 0.94 }),

  // The monster is turned to the left, towards the blow that comes from the hero at -76.
  might: () =>
    actor(monster(4106), { x: 78, y: -8, size: 0.68, turned: true, does: 'reels' }) +
    actor(hero(2013), { x: -76, y: 8, does: 'strikes' }),

  // At half size and with its feet lowest, the pet is painted last, in front of both chest and
  // hero.
  hoard: () =>
    place(62, 4, chest(), scaled(0.8)) +
    actor(hero(2002), { x: -56, y: 4, does: 'hails' }) +
    actor(pet(20001), { x: 6, y: 16, size: 0.5 }),

  tower: climber(timber, 2016),
  starTower: climber(midnight, 2024),
} satisfies Record<string, Motif>;
