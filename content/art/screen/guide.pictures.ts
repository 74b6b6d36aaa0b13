/*
 * Registers the pictures for guide prompts and newly opened functions. Small drawing functions
 * return strings of SVG shapes, and the exported list pairs them with a path and a canvas size.
 * Shapes joined later in a string cover the earlier ones, so a shadow has to come first.
 */
import { hall, pavilion } from '../land/house';
import { imperial } from '../land/roof';
import { gold1, gold2, gold3, gold4, ink9, rose4, rose5, rose6, shadow } from '../pen/colours';
import { linear } from '../pen/paint';
import { path, place } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { actor, townsman } from '../place/actors';
import { banner, type Motif, sized } from '../place/scenery';
import { cutCorners } from '../ui/ornament';
import { lacquer } from '../ui/panel';
import { titleCloud } from '../ui/title';
import { inks, word } from '../ui/word';

export const about = 'The guide and the unlocking of functions: arrow, banners';

/**
 * The tip points down to 30,61 on a canvas of 60 by 64; the space left around the shape holds its
 * 3.5 wide outline.
 */
const arrow = () =>
  path('M18 3H42V28H56L30 61L4 28H18Z', linear([gold1, gold3, gold4]), { stroke: ink9, width: 3.5 });

/** Under the guide's words: red lacquer, which is taken neither for a row of parchment nor for a window. */
const plaque = () =>
  path(cutCorners(2, 6, 48, 48, 9), shadow, { opacity: 0.45 }) +
  path(cutCorners(2, 2, 48, 48, 9), linear([rose4, rose5, rose6]), { stroke: gold2, width: 2.6 });

const guide: Motif = () => actor(townsman(3007), { does: 'hails' });

/**
 * Shadows decide the spare height: the plaque's ends at 6 + 48 = 54, so its canvas is 56 high
 * though only 52 wide.
 */
export const pictures: Picture[] = [
  picture('atlas/xinshou/p9g_tishi.png', [52, 56], plaque, [16, 16, 20, 16]),
  picture('atlas/xinshou/pic_jiantou.png', [60, 64], arrow),
  picture('atlas/main/pic_xgn1.png', [96, 100], () => lacquer(2, 2, 92, 90, 14, 'all'), [46, 46, 50, 46]),
  picture('atlas/main/pic_xgn2.png', [94, 44], () => place(8, 8, titleCloud())),
  word('atlas/main/wz_xgn.png', '新功能开启', { size: 54, face: 'brush', ink: inks.gold }),
  banner('bg_chushan.jpg', 'dawn', sized(0.8, pavilion), 340),
  banner('bg_yugao.jpg', 'azure', guide, 220, { afar: () => hall({ half: 130, made: imperial }) }),
];
