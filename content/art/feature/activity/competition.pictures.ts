/*
 * One table drives the list: a row holds an icon name, a glyph, an air and a scene, and it yields
 * a banner and a badge. The banner is named by the row's position and the badge by the row's own
 * icon name. One gift badge follows outside the table.
 */
import type { Picture } from '../../picture';
import { feastBanner } from '../../place/feasts';
import { growth } from '../../place/growth';
import type { Air, Motif } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The banners and medals of the ten competitions';

const HEIGHT = 260;
/** Two round buttons stand at the right edge. */
const FOCUS = 452;

/**
 * Keep the order, because the position numbers the banners. The first row gives
 * banner_jingsai1.jpg and tb_jl.png; a row put in the middle would shift the later banners by one
 * while their badges kept their names.
 */
const RACES: [icon: string, glyph: string, Air, Motif][] = [
  ['jl', 'pair', 'ember', growth.partners],
  ['zuoqi', 'horse-head', 'dawn', growth.mount],
  ['chibang', 'feathered-wing', 'azure', growth.wings],
  ['chongwu', 'fox', 'jade', growth.pets],
  ['baoshi', 'gems', 'dusk', growth.jewels],
  ['xinfa', 'meditation', 'jade', growth.mentalArts],
  ['fabao', 'gourd', 'dawn', growth.treasures],
  ['shenbing', 'winged-sword', 'ember', growth.godWeapons],
  ['zhanli', 'fist', 'dusk', growth.might],
  ['ttt', 'pagoda', 'azure', growth.tower],
];

export const pictures: Picture[] = [
  ...RACES.flatMap(([icon, glyph, air, scene], index) => [
    feastBanner(`banner_jingsai${index + 1}.jpg`, air, scene, HEIGHT, FOCUS),
    badge(`atlas/activity/tb_${icon}.png`, glyph, 'feast'),
  ]),
  badge('atlas/activity/tb_jingsai_gift.png', 'present', 'feast'),
];
