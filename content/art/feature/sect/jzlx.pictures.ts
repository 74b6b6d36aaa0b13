import { gold3, ink9 } from '../../pen/colours';
import { linear, radial } from '../../pen/paint';
import { circle, path, place } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { banner, sized } from '../../place/scenery';
import {
  ISLAND_HEIGHT,
  islandView,
  lingxiaoHall,
  OVERVIEW_HEIGHT,
  overviewSky,
  serverIsland,
} from '../../place/warIslands';
import { badge } from '../../ui/medal';
import { inks, word } from '../../ui/word';

export const about = 'The sect war: islands in the sky, the Lingxiao hall, its medals and headings';

const war = (name: string) => `atlas/juezhanls/${name}.png`;
const raised = (draw: () => string) => sized(0.84, () => place(0, -76, draw()));

const PLATE = 'M3 22L16 4H64L77 22L64 40H16Z';
const plate = () =>
  path(PLATE, ink9, { stroke: ink9, width: 5, join: 'round' }) +
  path(PLATE, linear(['#1E444B', '#11242A']), { stroke: gold3, width: 1.8, join: 'round' });

export const pictures: Picture[] = [
  picture('texture/bigImage/bg_jzlx.jpg', [656, OVERVIEW_HEIGHT], overviewSky),
  picture('texture/bigImage/bg_jzlx_island.jpg', [656, ISLAND_HEIGHT], islandView),
  banner('bg_jzlx_hall.jpg', 'dawn', raised(lingxiaoHall), 200),
  banner(
    'bg_jzlx_guard.jpg',
    'azure',
    raised(() => serverIsland(0)),
    200,
  ),
  picture(war('pic_hall'), [460, 330], () => place(230, 176, lingxiaoHall(), 'scale(1.1)')),
  picture(war('pic_island0'), [384, 330], () => place(192, 170, serverIsland(0), 'scale(1.2)')),
  ...[1, 2, 3].map(index =>
    picture(war(`pic_island${index}`), [218, 190], () => place(109, 96, serverIsland(index), 'scale(.68)')),
  ),
  picture(war('p9g_plate'), [80, 44], plate, [0, 24, 0, 24]),
  picture(war('pic_flag_seal'), [38, 38], () => circle(19, 19, 17.5, ink9, { stroke: gold3, width: 1.5 })),
  picture(war('pic_clash'), [120, 120], () =>
    circle(
      60,
      60,
      60,
      radial([
        ['#5A0F0A', 0.92],
        ['#B9402E', 0.8, 0.62],
        ['#E2432E', 0],
      ]),
    ),
  ),
  badge(war('medal-reward'), 'open-treasure-chest'),
  badge(war('medal-shop'), 'swap-bag'),
  badge(war('medal-log'), 'scroll-unfurled'),
  badge(war('medal-roll'), 'vertical-banner'),
  word('atlas/battle/wz_gerenjl.png', '个人奖励', { size: 30, ink: inks.gold }),
  word('atlas/battle/wz_zongmenjl.png', '宗门奖励', { size: 30, ink: inks.gold }),
];
