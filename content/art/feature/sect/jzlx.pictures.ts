/*
 * Assembles the pictures of the sect war from island and hall drawings shared with the place
 * module, and draws its flags, seals and plate here. The same drawings serve as distant scenery,
 * banner motif and separate picture, so a change to the hall or an island shows in several files
 * at once.
 */
import { flagPole } from '../../land/furniture';
import { gold2, gold3, ink9, mix } from '../../pen/colours';
import { linear, radial } from '../../pen/paint';
import { circle, line, path, place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero, townsman } from '../../place/actors';
import { banner, type Motif, sized } from '../../place/scenery';
import {
  ISLAND_HEIGHT,
  islandView,
  lingxiaoHall,
  OVERVIEW_HEIGHT,
  overviewSky,
  serverIsland,
} from '../../place/warIslands';
import { badge } from '../../ui/medal';
import { seal } from '../../ui/sign';
import { inks, word } from '../../ui/word';

export const about = 'The sect war: islands in the sky, the Lingxiao hall, its medals and headings';

const war = (name: string) => `atlas/juezhanls/${name}.png`;
/**
 * Lifts a building by 76 and reduces it to 0.84 for use in a banner. It takes a function, not a
 * finished string, and wraps it in a new motif.
 */
const raised = (draw: () => string) => sized(0.84, () => place(0, -76, draw()));

/**
 * A flat hexagon with pointed ends. The slanted parts lie at x 3 to 16 and 64 to 77, within the 24
 * that its picture sets aside at either side.
 */
const PLATE = 'M3 22L16 4H64L77 22L64 40H16Z';
/**
 * The same outline is painted twice. The wide ink stroke reaches 2.5 beyond the edge and the gold
 * one only 0.9, which leaves a dark rim of 1.6 around the gold.
 */
const plate = () =>
  path(PLATE, ink9, { stroke: ink9, width: 5, join: 'round' }) +
  path(PLATE, linear(['#1E444B', '#11242A']), { stroke: gold3, width: 1.8, join: 'round' });

/**
 * The pole uses the same trick as the plate, a thick dark line under a thinner gold one. The cloth
 * needs one colour only: its gradient is mixed from it, a little towards white and a little
 * towards ink. It is painted after the pole and so covers it.
 */
const pennant = (name: string, cloth: string) =>
  picture(war(name), [48, 56], () =>
    place(
      11,
      0,
      line('M0 4V54', ink9, 7, { cap: 'round' }) +
        line('M0 4V54', gold3, 3.4, { cap: 'round' }) +
        path(
          'M0 6Q10 1 18 6T35 8L27 16L34 22L24 27L28 34Q16 31 0 37Z',
          linear([mix(cloth, '#FFFFFF', 0.2), mix(cloth, ink9, 0.2)]),
          { stroke: ink9, width: 2.4, join: 'round' },
        ) +
        circle(11, 20, 6, 'none', { stroke: gold2, width: 2 }),
    ),
  );

/** How a fight ended, in a word. */
const verdict = (name: string, word: string, colour?: string) =>
  picture(war(name), [54, 58], () => place(10, 4, seal(0, 0, 38, word, colour), 'rotate(8)'));

const herald: Motif = () =>
  place(-104, -4, flagPole('战'), scaled(0.94)) +
  actor(townsman(3006), { x: 92, y: -8, size: 0.8 }) +
  actor(hero(2013), { x: 0, y: 6, size: 0.86, does: 'invokes' });

/**
 * The number in an island's file name is also the argument of serverIsland, so the two must change
 * together. Island 0 gets a larger frame and scale than islands 1 to 3.
 */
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
  banner('bg_jzlx_log.jpg', 'ember', herald, 200, { afar: raised(lingxiaoHall) }),
  pennant('flag-own', '#2F8C7D'),
  pennant('flag-foe', '#B9402E'),
  verdict('seal-won', '胜'),
  verdict('seal-lost', '负', '#6C7A7A'),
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
