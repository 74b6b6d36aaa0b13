/*
 * Paints three stages, one medal and the four sub-part signs of a leiming piece. The sub-parts are
 * numbered by their place in SUB_PARTS, starting at 1.
 */
import { solid } from '../../icon/paint';
import { type Picture, picture } from '../../picture';
import { nothing, stage } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'God equipment and the two part sets: stages, and the sub-parts of a leiming piece';

/**
 * Each row is a glyph and its stuff; the third row, for instance, becomes tb_leiming3.png. The
 * const assertion keeps the stuff names literal, as solid expects.
 */
const SUB_PARTS = [
  ['rolling-energy', 'sapphire'],
  ['lightning-storm', 'jade'],
  ['heavy-lightning', 'gold'],
  ['magic-swirl', 'amethyst'],
] as const;

export const pictures: Picture[] = [
  stage('bg_shenzhuang.jpg', 'ember', nothing, 684),
  stage('bg_lingxiao.jpg', 'azure', nothing, 468),
  stage('bg_leiming.jpg', 'dusk', nothing, 468),
  badge('atlas/general/tb_fenjie.png', 'anvil-impact'),
  ...SUB_PARTS.map(([glyph, stuff], index) =>
    picture(`atlas/general/tb_leiming${index + 1}.png`, [56, 56], () => solid({ glyph, stuff }, 28, 27, 48)),
  ),
];
