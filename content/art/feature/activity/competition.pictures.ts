import { solid } from '../../icon/paint';
import type { Stuff } from '../../pen/colours';
import type { Picture } from '../../picture';
import { feastBanner } from '../../place/feasts';
import { type Air, emblem } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The banners and medals of the ten competitions';

const RACES: [icon: string, Air, glyph: string, Stuff][] = [
  ['jl', 'ember', 'pair', 'gold'],
  ['zuoqi', 'dawn', 'horse-head', 'bone'],
  ['chibang', 'azure', 'feathered-wing', 'gold'],
  ['chongwu', 'jade', 'fox', 'fire'],
  ['baoshi', 'dusk', 'gems', 'ruby'],
  ['xinfa', 'jade', 'meditation', 'gold'],
  ['fabao', 'dawn', 'gourd', 'jade'],
  ['shenbing', 'ember', 'winged-sword', 'steel'],
  ['zhanli', 'dusk', 'fist', 'fire'],
  ['ttt', 'azure', 'pagoda', 'gold'],
];

const cup = () => solid({ glyph: 'trophy-cup', stuff: 'gold' }, -96, -34, 84);

export const pictures: Picture[] = [
  ...RACES.flatMap(([icon, air, glyph, stuff], index) => [
    feastBanner(`banner_jingsai${index + 1}.jpg`, air, () => emblem(glyph, stuff)() + cup()),
    badge(`atlas/activity/tb_${icon}.png`, glyph, 'feast'),
  ]),
  badge('atlas/activity/tb_jingsai_gift.png', 'present', 'feast'),
];
