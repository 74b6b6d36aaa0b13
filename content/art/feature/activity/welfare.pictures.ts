import { sparkle } from '../../icon/paint';
import { pagoda } from '../../land/house';
import { imperial } from '../../land/roof';
import { broadTree } from '../../land/tree';
import { cinnabar, gold1, gold3, gold4 } from '../../pen/colours';
import { brushLine, d, place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { amidGold, cashCoin, feastBanner, feastStage } from '../../place/feasts';
import { emblem, nothing, sized } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The banners and stages of the welfare pages, and the money tree';

/** Where strings of coins hang in the tree, from its foot. */
const STRINGS = [
  [-150, -190],
  [-100, -170],
  [-120, -280],
  [-50, -320],
  [-30, -230],
  [50, -290],
  [60, -180],
  [120, -250],
  [150, -180],
];

const coinString = ([x, y]: number[]) =>
  brushLine(d`M${x} ${y}v74`, cinnabar, 4) +
  place(x, y + 18, cashCoin(15)) +
  place(x, y + 48, cashCoin(13)) +
  sparkle(x + 22, y - 8, 9);

const moneyTree = () =>
  place(
    230,
    410,
    place(0, 0, broadTree([gold1, gold3, gold4], 7), scaled(3.1)) +
      STRINGS.map(coinString).join('') +
      amidGold(nothing)(),
  );

export const pictures: Picture[] = [
  feastBanner('banner_qiandao.jpg', 'dawn', amidGold(emblem('scroll-quill', 'gold'))),
  feastBanner('banner_dengji.jpg', 'ember', amidGold(emblem('present', 'ruby'))),
  feastBanner('banner_rongyao.jpg', 'azure', amidGold(emblem('trophy-cup', 'gold'))),
  feastBanner('banner_zhaohuan.jpg', 'dusk', amidGold(emblem('pair', 'amethyst'))),
  feastBanner(
    'banner_zhaixing.jpg',
    'dusk',
    sized(0.5, () => pagoda(4, imperial)),
  ),
  feastBanner('banner_shousha.jpg', 'ember', amidGold(emblem('crowned-skull', 'ruby'))),
  feastBanner('banner_qitian.jpg', 'dawn', amidGold(emblem('open-treasure-chest', 'gold')), 320),
  feastStage('bg_moneytree.jpg', 'dawn', nothing, 760),
  feastStage('bg_xuannv.jpg', 'dusk', nothing, 580),
  picture('texture/bigImage/pic_moneytree.png', [460, 450], moneyTree),
  badge('atlas/strong/tb_yaoqianshu.png', 'bonsai-tree'),
];
