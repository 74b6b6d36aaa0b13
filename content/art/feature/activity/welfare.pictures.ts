/*
 * The welfare banners are scenes of heroes, pets and monsters passed to feastBanner, some of them
 * set amid gold first. The money tree goes another way: its stage is left empty and the tree is a
 * picture of its own. The tree is assembled from a scaled crown, a list of hanging points and a
 * helper that draws one string of coins at a point.
 */
import { sparkle } from '../../icon/paint';
import { chest } from '../../land/chest';
import { broadTree } from '../../land/tree';
import { cinnabar, gold1, gold3, gold4 } from '../../pen/colours';
import { brushLine, d, place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero, monster, pet } from '../../place/actors';
import { amidGold, cashCoin, feastBanner, feastStage } from '../../place/feasts';
import { growth } from '../../place/growth';
import { type Motif, nothing } from '../../place/scenery';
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

/**
 * The line is painted first so that the coins cover it. From (-150, -190) it drops 74 to -116,
 * with coins at -172 and -142 and a sparkle up to the right at (-128, -198).
 */
const coinString = ([x, y]: number[]) =>
  brushLine(d`M${x} ${y}v74`, cinnabar, 4) +
  place(x, y + 18, cashCoin(15)) +
  place(x, y + 48, cashCoin(13)) +
  sparkle(x + 22, y - 8, 9);

/**
 * The foot of the tree is put at (230, 410), half of the 460 width and 40 above the lower edge.
 * Only the tree is scaled by 3.1; the strings are in picture units, so (-50, -320) lands at (180,
 * 90). If the tree's scale changes, the strings have to be moved by hand. The trailing call is
 * needed because amidGold returns a scene and place takes its text.
 */
const moneyTree = () =>
  place(
    230,
    410,
    place(0, 0, broadTree([gold1, gold3, gold4], 7), scaled(3.1)) +
      STRINGS.map(coinString).join('') +
      amidGold(nothing)(),
  );

const scholar: Motif = () => actor(hero(2019), { y: -4, does: 'hails' });
/**
 * The hero in the middle is painted last and stands lower, at 6 against -8, with the other two
 * smaller behind him.
 */
const champion: Motif = () =>
  actor(hero(2010), { x: -92, y: -8, size: 0.86 }) +
  actor(hero(2005), { x: 90, y: -8, size: 0.86 }) +
  actor(hero(2016), { y: 6, does: 'invokes' });
/** The partner of the second day, the beast of the third, and what else there is. */
const weekOfGifts: Motif = () =>
  place(58, 4, chest(), scaled(0.8)) +
  actor(hero(2023), { x: -62, y: 4 }) +
  actor(pet(20001), { x: 2, y: 16, size: 0.5 });
/** The prize of those who summon most. */
const phoenix: Motif = () => actor(hero(2026), { y: 2, size: 0.94, does: 'hails' });
/**
 * The monster is turned to face the hero, and its feet are higher, so it is painted first as the
 * farther one.
 */
const slayers: Motif = () =>
  actor(monster(4105), { x: 78, y: -8, size: 0.74, turned: true }) +
  actor(hero(2008), { x: -76, y: 4, size: 0.94 });

/**
 * Both stages are given nothing as their scene and so hold only their background. The tree's
 * picture is registered under texture/bigImage instead.
 */
export const pictures: Picture[] = [
  feastBanner('banner_qiandao.jpg', 'dawn', amidGold(scholar)),
  feastBanner('banner_dengji.jpg', 'ember', amidGold(growth.wings)),
  feastBanner('banner_rongyao.jpg', 'azure', champion),
  feastBanner('banner_zhaohuan.jpg', 'dusk', phoenix),
  feastBanner('banner_zhaixing.jpg', 'dusk', growth.starTower),
  feastBanner('banner_shousha.jpg', 'ember', slayers),
  feastBanner('banner_qitian.jpg', 'dawn', weekOfGifts, 320),
  feastStage('bg_moneytree.jpg', 'dawn', nothing, 760),
  feastStage('bg_xuannv.jpg', 'dusk', nothing, 580),
  picture('texture/bigImage/pic_moneytree.png', [460, 450], moneyTree),
  badge('atlas/strong/tb_yaoqianshu.png', 'bonsai-tree'),
];
