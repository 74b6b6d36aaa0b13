import type { Picture } from '../../picture';
import { banner, emblem } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The banners of the daily window, and the badges of its ways to grow stronger';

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

export const pictures: Picture[] = [
  banner('bg_richang.jpg', 'dawn', emblem('stitchedBook', 'gold'), 250),
  banner('bg_zhaohui.jpg', 'dusk', emblem('sands-of-time', 'gold')),
  banner('bg_bianqiang.jpg', 'ember', emblem('meditation', 'gold')),
  ...Object.entries(ways).map(([name, glyph]) => badge(`atlas/strong/tb_${name}.png`, glyph)),
];
