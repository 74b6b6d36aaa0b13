import { HERO_LOOKS } from '../../figure/looks/heroes';
import { GOD_WEAPONS, MAGIC_TREASURES, MENTAL_ARTS } from '../../figure/treasure/treasures';
import { solid } from '../../icon/paint';
import { pagoda } from '../../land/house';
import { crystals } from '../../land/wild';
import { place, scaled } from '../../pen/svg';
import type { Picture } from '../../picture';
import { actor, hero, meditating, monster, pet, player, treasure } from '../../place/actors';
import { feastBanner } from '../../place/feasts';
import type { Air, Motif } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The banners and medals of the ten competitions';

const HEIGHT = 260;
/** Two round buttons stand at the right edge. */
const FOCUS = 452;

const partners: Motif = () =>
  actor(hero(2023), { x: -82, y: -14, size: 0.88, does: ['catt', 4] }) +
  actor(hero(2026), { x: 84, y: -14, size: 0.88 }) +
  actor(hero(2003), { y: 6, does: ['catt', 4] });

const rider: Motif = () => actor(player(1011, { mount: 6007 }), { y: 6, size: 0.94, turned: true });

const winged: Motif = () => actor(player(1022, { wings: 7008 }), { size: 0.94, does: ['satt', 24] });

const pets: Motif = () =>
  actor(pet(20010), { x: 74, y: -34, size: 0.9, turned: true }) +
  actor(pet(20008), { x: -80, y: -4, size: 0.95 }) +
  actor(pet(20004), { x: 26, y: 12, size: 0.85 });

const jewels: Motif = () =>
  place(76, -2, crystals('#E85A6E'), scaled(1.6)) +
  place(-86, 4, crystals('#58B8E8'), scaled(1.2)) +
  actor(hero(2011), { y: 6, size: 0.94, does: ['satt', 14] }) +
  solid({ glyph: 'cut-diamond', stuff: 'ruby' }, -108, -150, 44) +
  solid({ glyph: 'cut-diamond', stuff: 'gold' }, 92, -176, 36);

const mentalArts: Motif = () =>
  treasure(MENTAL_ARTS.xinfa1, -112, -96, 0.72, -14) +
  treasure(MENTAL_ARTS.xinfa3, -72, -182, 0.6, -8) +
  treasure(MENTAL_ARTS.xinfa6, 72, -182, 0.6, 8) +
  treasure(MENTAL_ARTS.xinfa4, 112, -96, 0.72, 14) +
  actor(meditating(HERO_LOOKS[2027].look), { y: 50, size: 1.05 });

const treasures: Motif = () =>
  treasure(MAGIC_TREASURES.fabao2, 96, -104, 0.74, 8) +
  treasure(MAGIC_TREASURES.fabao1, -104, -136, 0.72, -20) +
  actor(hero(2006), { y: 6 });

const godWeapons: Motif = () =>
  treasure(GOD_WEAPONS.shenbing2, -84, -116, 0.84, -26) +
  treasure(GOD_WEAPONS.shenbing3, 88, -112, 0.84, 26) +
  actor(hero(2014), { y: 6, size: 0.94 });

const might: Motif = () =>
  actor(monster(4106), { x: 78, y: -8, size: 0.68, turned: true, does: ['hit', 3] }) +
  actor(hero(2013), { x: -76, y: 8, does: ['catt', 7] });

const tower: Motif = () =>
  place(54, -4, pagoda(4), scaled(0.46)) + actor(hero(2016), { x: -48, y: 8, size: 0.94 });

const RACES: [icon: string, glyph: string, Air, Motif][] = [
  ['jl', 'pair', 'ember', partners],
  ['zuoqi', 'horse-head', 'dawn', rider],
  ['chibang', 'feathered-wing', 'azure', winged],
  ['chongwu', 'fox', 'jade', pets],
  ['baoshi', 'gems', 'dusk', jewels],
  ['xinfa', 'meditation', 'jade', mentalArts],
  ['fabao', 'gourd', 'dawn', treasures],
  ['shenbing', 'winged-sword', 'ember', godWeapons],
  ['zhanli', 'fist', 'dusk', might],
  ['ttt', 'pagoda', 'azure', tower],
];

export const pictures: Picture[] = [
  ...RACES.flatMap(([icon, glyph, air, scene], index) => [
    feastBanner(`banner_jingsai${index + 1}.jpg`, air, scene, HEIGHT, FOCUS),
    badge(`atlas/activity/tb_${icon}.png`, glyph, 'feast'),
  ]),
  badge('atlas/activity/tb_jingsai_gift.png', 'present', 'feast'),
];
