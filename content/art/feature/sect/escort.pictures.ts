/*
 * Paints the escort road as one tall landscape and adds the banner, car rings, stamps and badges
 * of the same feature. The landscape is a single string of layers joined from back to front; small
 * helpers place things on it and close wavy lines into ground. The depot is drawn once and used
 * both as the banner's motif and, reduced, beside the road.
 */
import { crane } from '../../land/cloud';
import { flagPole, stoneLantern, tent } from '../../land/furniture';
import { archway, pavilion } from '../../land/house';
import { broadTree, foliage, pine, shrub } from '../../land/tree';
import { gold2 } from '../../pen/colours';
import { linear } from '../../pen/paint';
import { brushLine, d, ellipse, path, place, rect, repeat, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { banner, framed, scenery } from '../../place/scenery';
import { badge, entrance } from '../../ui/medal';
import { stamped } from '../../ui/sign';

export const about = 'The escort road, and the marks of its cars and logs';

const escort = (name: string) => `atlas/zongmen/${name}.png`;

/**
 * Shared by the sky, the ground shapes and the framed picture, so that what is painted and the
 * declared height stay equal.
 */
const HEIGHT = 620;
const HORIZON = 206;
const AUTUMN = ['#FFD98A', '#E8923A', '#A8502A'] as const;

/** A line across the picture that swings about `y`. */
const across = (y: number, swing: number) => d`M-10 ${y}Q150 ${y - swing} 328 ${y}T666 ${y - swing / 2}`;

/**
 * Closes the wavy line down to the bottom edge, so a ground covers whatever was painted earlier
 * below its line.
 */
const ground = (y: number, swing: number, fill: string) => path(`${across(y, swing)}V${HEIGHT}H-10Z`, fill);

const stand = (x: number, y: number, size: number, thing: string) => place(x, y, thing, scaled(size));

const depot = () => place(-30, 0, tent('#C9A45A')) + place(84, 0, flagPole('镖'), scaled(0.8));

/**
 * The order is the depth: the hills cover the foot of the sky, the road covers the foot of the
 * hills, and the near verge covers the road. Pebbles are scattered by multiplying and taking
 * remainders, not at random, so the picture comes out the same each time.
 */
const highway = () =>
  rect(0, 0, 656, HEIGHT, '#FBE6C0') +
  scenery('dawn', 300, 400, 17) +
  stand(310, 56, 0.45, crane()) +
  ground(HORIZON, 22, linear(['#B9C98C', '#7FA672'])) +
  stand(180, 214, 0.6, pine()) +
  stand(240, 220, 0.62, broadTree(AUTUMN, 2)) +
  stand(350, 226, 0.34, pavilion()) +
  stand(430, 230, 0.56, broadTree(AUTUMN, 7)) +
  stand(640, 226, 0.7, pine()) +
  stand(70, 236, 0.62, depot()) +
  stand(548, 246, 0.3, archway('通三界')) +
  ground(250, 14, linear(['#EBD4A2', '#D3AE76'])) +
  repeat(5, lane =>
    [0, 14]
      .map(rut => brushLine(across(300 + 58 * lane + rut, 14), '#B8905C', 2, { strokeOpacity: 0.4 }))
      .join(''),
  ) +
  repeat(34, index =>
    ellipse((index * 197) % 656, 274 + ((index * 89) % 300), 3 + (index % 4), 2.2, '#BE9C6C'),
  ) +
  [150, 290, 468].map(x => stand(x, 250, 0.4, stoneLantern())).join('') +
  ground(590, 14, linear(['#86AC72', '#4F8260'])) +
  repeat(9, index =>
    stand(14 + 80 * index, 616 + 6 * (index % 2), 0.7, shrub(index % 3 ? foliage.green : AUTUMN, index)),
  );

export const pictures: Picture[] = [
  framed('bg_biaolu.jpg', HEIGHT, highway),
  banner('bg_biaoju.jpg', 'dawn', depot, 170),
  picture(
    escort('pic_mycar'),
    [160, 48],
    () =>
      ellipse(80, 24, 76, 20, '#FFF3B0', { stroke: '#B8322A', width: 3 }) +
      ellipse(80, 24, 64, 15, gold2, { stroke: '#FFFFFF', width: 1.5 }),
  ),
  stamped(escort('wz_dangqian'), '当前'),
  stamped(escort('wz_jieduocg'), '劫夺成功'),
  stamped(escort('wz_yiduohui'), '已夺回', '#7A7468'),
  badge(escort('medal-cars'), 'wheelbarrow'),
  badge(escort('medal-log'), 'scroll-unfurled'),
  entrance(escort('tb_xiulian'), 'meditation', '修炼'),
  entrance(escort('tb_lilian'), 'footprint', '历练'),
];
