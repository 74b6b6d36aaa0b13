/*
 * Three scenes become banners, two of them with a far view behind the figure, and a table of
 * glyphs becomes the badges. A scene joins its parts from back to front, and the list passes it on
 * as a function.
 */
import { MENTAL_ARTS } from '../../figure/treasure/treasures';
import { solid } from '../../icon/paint';
import { pavilion } from '../../land/house';
import { pine } from '../../land/tree';
import { place, scaled } from '../../pen/svg';
import type { Picture } from '../../picture';
import { actor, hero, townsman, treasure } from '../../place/actors';
import { banner, type Motif } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The banners of the daily window, and the badges of its ways to grow stronger';

/**
 * The key ends the file name and the value names the glyph: huoban1 gives
 * atlas/strong/tb_huoban1.png with the pair on it.
 */
const ways = {
  huoban1: 'pair',
  chengwu1: 'fox',
  hongzhuang: 'breastplate',
  lingxiao: 'sea-dragon',
  leiming: 'lightning-helix',
  zhuangbei1: 'anvil',
  shenbing1: 'winged-sword',
  fabao1: 'gourd',
  xinfa: 'meditation',
  danyao1: 'cauldron',
};

/**
 * The treasure floats at -150 to the right, and the man is enlarged to 1.3 because he carries the
 * scene alone.
 */
const novice: Motif = () =>
  treasure(MENTAL_ARTS.xinfa2, 96, -150, 0.6, 12) +
  actor(townsman(3009), { x: -14, y: 2, size: 1.3, does: 'hails' });
const pavilionOnTheHill: Motif = () => place(40, 0, pavilion(), scaled(0.9));

const starReader: Motif = () =>
  solid({ glyph: 'sands-of-time', stuff: 'gold' }, 84, -110, 92) +
  actor(hero(2024), { x: -34, does: 'hails' });

/**
 * The hero is moved to -64, which leaves the right side open for the pine that is placed at 90.
 */
const training: Motif = () => actor(hero(2008), { x: -64, y: 4, does: 'strikes' });

/**
 * The second banner names no height and so takes the default of banner, unlike its neighbours with
 * 250 and 220.
 */
export const pictures: Picture[] = [
  banner('bg_richang.jpg', 'dawn', novice, 250, { afar: pavilionOnTheHill }),
  banner('bg_zhaohui.jpg', 'dusk', starReader),
  banner('bg_bianqiang.jpg', 'ember', training, 220, { afar: () => place(90, 0, pine(), scaled(1.7)) }),
  ...Object.entries(ways).map(([name, glyph]) => badge(`atlas/strong/tb_${name}.png`, glyph)),
];
