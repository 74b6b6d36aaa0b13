/*
 * Wheels, boards, banners and stages for the draws are gathered here, together with the loose
 * parts of a turntable and a reel. Scenes are functions returning SVG text, built from figures,
 * glyphs and furniture, and the list passes them on to the place builders. The two board stages
 * also take a layout object imported from the view code, so a change to that layout reaches these
 * pictures too.
 */
import { CARNIVAL_STAGE, FEAST_STAGE } from '../../../view/activity/turntables';
import { SITTER_ACTIONS, sitterPlan } from '../../figure/beast/sitter';
import { Figure } from '../../figure/skeleton/Figure';
import { solid } from '../../icon/paint';
import { chest } from '../../land/chest';
import { drum, flagPole } from '../../land/furniture';
import { lantern, pagoda } from '../../land/house';
import { broadTree, foliage } from '../../land/tree';
import { gold2, gold3, gold5, ink9, paper1, paper3, paper4, type Stuff } from '../../pen/colours';
import { linear } from '../../pen/paint';
import { mirrored, path, place, rect, repeat, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero, pet } from '../../place/actors';
import { cashCoin, feastBanner, feastStage } from '../../place/feasts';
import { type Motif, sized } from '../../place/scenery';
import { boardStage, wheelStage } from '../../place/turntables';
import { sheet } from '../../ui/digits.pictures';
import { badge } from '../../ui/medal';
import { cutCorners, goldRim } from '../../ui/ornament';
import { inks } from '../../ui/word';

export const about = 'The draws: treasure hunts, weekend carnival, opening feast, fortune cat and wishes';

/**
 * Spares the scenes below from writing out the glyph object; the numbers are x, y and size, in
 * that order.
 */
const thing = (glyph: string, stuff: Stuff, x: number, y: number, size: number) =>
  solid({ glyph, stuff }, x, y, size);

/**
 * The heroes come first and the presents after them, with the large ruby one last, so it overlaps
 * whatever it touches.
 */
const presents: Motif = () =>
  actor(hero(2009), { x: -80, y: -14 }) +
  actor(hero(2002), { x: 84, y: -14 }) +
  thing('present', 'jade', -142, -20, 88) +
  thing('present', 'amethyst', 146, -20, 88) +
  thing('present', 'ruby', 0, -34, 124);

/**
 * The plan is a function of `rear` and not a finished value, so the flag reaches sitterPlan
 * whenever the figure asks for a plan. The figure is made once, when the module loads, and the
 * stage below passes it to actor in an array of one.
 */
const FORTUNE_CAT = new Figure(
  rear =>
    sitterPlan(
      {
        kind: 'cat',
        coat: '#f6c659',
        limbs: '#f6c659',
        belly: '#fff3d0',
        iris: '#8a5a20',
        scarf: '#d8332c',
        mark: '#d8332c',
      },
      rear,
    ),
  SITTER_ACTIONS,
  1.9,
);

/**
 * The four pieces all have a positive x and go through mirrored as one group, so move them here
 * and not one side at a time.
 */
const hoard = () =>
  mirrored(
    thing('ingot', 'gold', 150, -30, 104) +
      thing('ingot', 'gold', 92, -4, 84) +
      place(206, 2, cashCoin(18)) +
      place(36, 18, cashCoin(15)),
  );

/**
 * Pairs of x and y measured from the foot of the tree, where a negative y is higher up. The scene
 * counts the list itself, so a new pair is enough to hang another lantern.
 */
const LANTERNS = [
  [-112, -168],
  [-58, -128],
  [62, -136],
  [116, -176],
  [-14, -206],
  [-76, -236],
  [70, -232],
];

/**
 * The tree has to come first, or its leaves would cover the lanterns. Only the tree is enlarged by
 * 2.1; the lantern positions are in the scene's own units.
 */
const wishingTree: Motif = () =>
  place(0, 0, broadTree(foliage.peach), scaled(2.1)) +
  repeat(LANTERNS.length, i => lantern(LANTERNS[i][0], LANTERNS[i][1], 1.1));

const tokenFinder: Motif = () =>
  thing('token', 'ruby', 98, -126, 78) + actor(hero(2004), { x: -20, does: 'hails' });

/**
 * The glow of pic_zhuanpan_light is six outlines growing outwards by 3. The first starts at 17, is
 * 112 wide and has an opacity of 0.75; the last starts at 2, is 142 wide and has 0.10. With half
 * its stroke of 4 outside, the last one just fills the 146 field, and a seventh would leave the
 * field with an opacity below zero. The white line of 6 lies over a gold one of 10 on the same
 * path, which leaves 2 of gold showing on either side.
 */
export const pictures: Picture[] = [
  wheelStage(
    'bg_tanbao1.png',
    'jade',
    '#23786C',
    sized(0.84, () => chest()),
  ),
  wheelStage(
    'bg_tanbao2.png',
    'azure',
    '#2C5C9C',
    sized(0.42, () => pagoda(4)),
  ),
  wheelStage('bg_tanbao3.png', 'dusk', '#63408F', () => actor(pet(20020), { y: -10, size: 0.72 })),
  feastStage('bg_weekend1.jpg', 'dawn', presents, 640),
  boardStage('bg_weekend2.jpg', 'dusk', '#7A3570', () => chest('#5A4A9C'), CARNIVAL_STAGE),
  feastBanner('bg_weekend3.jpg', 'jade', tokenFinder),
  boardStage('bg_kaifusd.jpg', 'ember', '#A82A22', sized(1.5, drum), FEAST_STAGE),
  feastBanner(
    'bg_kaifurw.jpg',
    'ember',
    () => mirrored(place(92, 0, flagPole('盛'), scaled(0.8))) + place(0, 0, drum(), scaled(1.3)),
  ),
  feastStage(
    'bg_zhaocai.png',
    'ember',
    () => actor([FORTUNE_CAT], { y: 12, does: 'invokes' }) + hoard(),
    700,
  ),
  feastStage('bg_festival.png', 'dusk', wishingTree, 520),

  picture(
    'atlas/activity/pic_zhuanpan_light.png',
    [146, 146],
    // Only a rim: under a veil the prize looks used up.
    () =>
      repeat(6, i =>
        rect(17 - 3 * i, 17 - 3 * i, 112 + 6 * i, 112 + 6 * i, 'none', {
          radius: 14 + 3 * i,
          stroke: gold2,
          width: 4,
          strokeOpacity: 0.75 - 0.13 * i,
        }),
      ) +
      rect(21, 21, 104, 104, 'none', { radius: 12, stroke: gold3, width: 10 }) +
      rect(21, 21, 104, 104, 'none', { radius: 12, stroke: '#FFFFFF', width: 6 }),
  ),
  picture(
    'atlas/activity/pic_reels.png',
    [96, 96],
    () =>
      path(cutCorners(2, 2, 92, 92, 12), goldRim(), { stroke: ink9, width: 3 }) +
      path(cutCorners(9, 9, 78, 78, 9), '#8E1F1A', { stroke: gold5, width: 2 }),
    [30, 30, 30, 30],
  ),
  picture('atlas/activity/pic_reel.png', [104, 187], () =>
    rect(1, 1, 102, 185, linear([paper4, [paper3, 1, 0.14], [paper1, 1, 0.5], [paper3, 1, 0.86], paper4]), {
      radius: 8,
      stroke: gold3,
      width: 2,
    }),
  ),
  sheet('atlas/activity/digits-reel.png', { ink: inks.hurt, size: 116, lean: 0, letters: '0123456789' }),
  badge('atlas/activity/tb_odds.png', 'perspective-dice-six-faces-random'),
  badge('atlas/activity/tb_feast_tasks.png', 'scroll-unfurled', 'feast'),
];
