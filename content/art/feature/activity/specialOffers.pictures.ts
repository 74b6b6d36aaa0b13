import { solid } from '../../icon/paint';
import { stall } from '../../land/furniture';
import type { Stuff } from '../../pen/colours';
import type { Picture } from '../../picture';
import { feastBanner } from '../../place/feasts';
import { type Air, emblem, sized } from '../../place/scenery';
import { badge } from '../../ui/medal';
import { stamped } from '../../ui/sign';

export const about = 'The flash sales, the discount shop, the zero-cost investment and the hundred fund';

const SALES: [Air, glyph: string, Stuff][] = [
  ['ember', 'talisman', 'gold'],
  ['jade', 'horse-head', 'bone'],
  ['azure', 'angel-wings', 'gold'],
  ['dawn', 'fox-head', 'fire'],
  ['dusk', 'emerald', 'ruby'],
  ['jade', 'meditation', 'gold'],
  ['azure', 'gourd', 'gold'],
  ['ember', 'jian', 'steel'],
  ['dusk', 'seal', 'jade'],
];

const HEAP = [
  [0, -136],
  [-44, -84],
  [44, -84],
  [-84, -32],
  [84, -32],
  [0, -28],
];
const heapOfIngots = () => HEAP.map(([x, y]) => solid({ glyph: 'ingot', stuff: 'gold' }, x, y, 96)).join('');

export const pictures: Picture[] = [
  ...SALES.map(([air, glyph, stuff], day) =>
    feastBanner(`bg_miaosha${day + 1}.png`, air, emblem(glyph, stuff), 320),
  ),
  feastBanner(
    'bg_zhekou.jpg',
    'dawn',
    sized(1.2, () => stall('#D29A41', ['#E2603E', '#86DCC0', '#C3ABE6'])),
    220,
  ),
  feastBanner('bg_touzi.jpg', 'azure', emblem('cut-diamond', 'water'), 330),
  feastBanner('bg_jijin.jpg', 'ember', sized(0.85, heapOfIngots), 320),
  stamped('atlas/activity/pic_yigoumai.png', '已购买'),
  badge('atlas/activity/tb_act_flash.png', 'sands-of-time', 'feast'),
  badge('atlas/activity/tb_act_discount.png', 'price-tag', 'feast'),
];
