/*
 * Builds the shop's banner, a hero among floating rune stones, and the stamp for sold out goods.
 */
import { solid } from '../../icon/paint';
import type { Picture } from '../../picture';
import { actor, hero } from '../../place/actors';
import { banner, type Motif } from '../../place/scenery';
import { stamped } from '../../ui/sign';

export const about = 'The banner of the pattern shop, and the stamp on what is sold out';

/**
 * Negative y is upwards, so the stones hang in the air; the hero is joined last and covers any
 * stone he touches.
 */
const runeMaster: Motif = () =>
  solid({ glyph: 'rune-stone', stuff: 'amethyst' }, -104, -120, 60) +
  solid({ glyph: 'rune-stone', stuff: 'water' }, 104, -136, 54) +
  solid({ glyph: 'rune-stone', stuff: 'ruby' }, 116, -50, 46) +
  actor(hero(2028), { size: 0.96 });

export const pictures: Picture[] = [
  banner('bg_zhanwenshop.jpg', 'dusk', runeMaster),
  stamped('atlas/mall/pic_yishouwan.png', '已售完'),
];
