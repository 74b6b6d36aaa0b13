/*
 * Paints the stage of the god weapons, the stamp for a finished one and three skill books. The
 * books share a glyph and differ in stuff, and their order gives the item numbers: jade is 9601,
 * sapphire 9602 and ruby 9603.
 */
import { onLacquer } from '@/core/const/palette';
import { item, of } from '../../icon/paint';
import type { Picture } from '../../picture';
import { nothing, stage } from '../../place/scenery';
import { stamped } from '../../ui/sign';

export const about = 'God weapons: their stage, and the books of their skills';

export const pictures: Picture[] = [
  stage('bg_shenbing.jpg', 'dusk', nothing, 620),
  ...(['jade', 'sapphire', 'ruby'] as const).map((stuff, index) =>
    item(9601 + index, of('spell-book', stuff), 1),
  ),
  stamped('atlas/godweapon/stamp-top.png', '神兵已满级', onLacquer.accent),
];
