/*
 * Paints the stages of veins and mental arts, the two states of a vein point and the skill icons.
 * The vein stage is composed here by innerSky and handed to framed, whereas the other uses the
 * ready-made stage. Its height and foot come from VEIN_STAGE, and halo and pedestal are both
 * measured from that foot, so they move together.
 */
import { VEIN_STAGE } from '../../../view/general/veinPlaces';
import { iconSize, of, skillIcon } from '../../icon/paint';
import { gold1, gold3, gold5, ink6, paper3 } from '../../pen/colours';
import { radial } from '../../pen/paint';
import { circle, place } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { framed, halo, nothing, pedestal, scenery, stage } from '../../place/scenery';

export const about = 'Veins and mental arts: their stages, points and skills';

/**
 * Position gives the icon number: the first sign is Icon_3601, the sixth Icon_3606.
 */
const SKILLS = [
  of('pointy-sword', 'gold'),
  of('sprout', 'leaf'),
  of('wave-crest', 'water'),
  of('small-fire', 'fire'),
  of('mountains', 'bronze'),
  of('yin-yang', 'amethyst'),
];

/** Whoever practises is shown by the window itself, larger than on other stages. */
const innerSky = () =>
  scenery('dusk', VEIN_STAGE.height, 328, 11) +
  place(328, VEIN_STAGE.foot - 190, halo(226, gold1)) +
  place(328, VEIN_STAGE.foot, pedestal(150));

/**
 * Both states of a point fill a square of 56 around (28, 28), so one can replace the other. The
 * lit one is two circles: a glow of radius 28 that fades out just at the edge of the picture, then
 * a solid disc of radius 14 over it. Drawn the other way round, the glow would veil the disc.
 */
export const pictures: Picture[] = [
  framed('bg_jingmai.jpg', VEIN_STAGE.height, innerSky),
  stage('bg_xinfa.jpg', 'dawn', nothing, 520),
  picture('atlas/general/tb_xuewei0.png', [56, 56], () =>
    circle(28, 28, 13, ink6, { stroke: paper3, width: 2.5 }),
  ),
  picture(
    'atlas/general/tb_xuewei1.png',
    [56, 56],
    () =>
      circle(
        28,
        28,
        28,
        radial([
          [gold1, 1],
          [gold3, 0.6, 0.55],
          [gold3, 0],
        ]),
      ) +
      circle(
        28,
        28,
        14,
        radial([
          [gold1, 1],
          [gold3, 1],
        ]),
        { stroke: gold5, width: 2 },
      ),
  ),
  ...SKILLS.map((sign, index) =>
    picture(`texture/icon/skill/Icon_${3601 + index}.png`, iconSize, () => skillIcon(sign)),
  ),
];
