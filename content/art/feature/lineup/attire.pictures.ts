/*
 * Paints the suit crests, the labels and stamps that tell the state of a piece, and the two
 * backgrounds of attire. Crests are built in layers from a list, with a medal below and a glyph
 * above. The stamps take their colours from the palette for lacquer, one tone for each state.
 */
import { onLacquer } from '@/core/const/palette';
import { solid } from '../../icon/paint';
import { burner } from '../../land/furniture';
import type { Stuff } from '../../pen/colours';
import { place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero } from '../../place/actors';
import { banner, type Motif, nothing, stage } from '../../place/scenery';
import { medal } from '../../ui/medal';
import { stamped } from '../../ui/sign';
import { tagged } from '../../ui/title';

export const about = 'Attire: the crests of the suits, and the mark of what is worn';

/**
 * The position gives the file number, so mountains become suit_1.png and the dragon head
 * suit_6.png. Stuff is typed here, so an unknown material fails to compile.
 */
const CRESTS: [glyph: string, stuff: Stuff][] = [
  ['mountains', 'jade'],
  ['burning-meteor', 'fire'],
  ['big-wave', 'water'],
  ['flowers', 'plum'],
  ['fox-head', 'amethyst'],
  ['dragon-head', 'gold'],
];

/** What nobody wears any more goes into the fire. */
const tailor: Motif = () =>
  actor(hero(2005), { x: -56, y: 6, size: 0.98 }) + place(66, 0, burner(), scaled(0.72));

/**
 * The medal must come before the glyph, or it would cover it. Both share the centre (48, 48), and
 * the glyph, 56 across, stays within the medal of radius 44.
 */
export const pictures: Picture[] = [
  ...CRESTS.map(([glyph, stuff], index) =>
    picture(
      `atlas/zhuangban/suit_${index + 1}.png`,
      [96, 98],
      () => medal(48, 48, 44) + solid({ glyph, stuff }, 48, 48, 56),
    ),
  ),
  tagged('atlas/zhuangban/tb_cdz.png', '穿戴中', 'jade'),
  stamped('atlas/zhuangban/stamp_top.png', '已满级', onLacquer.accent),
  stamped('atlas/zhuangban/stamp_activated.png', '已激活', onLacquer.good),
  stamped('atlas/zhuangban/stamp_missing.png', '未获得', onLacquer.quiet),
  stage('bg_bujian.jpg', 'dusk', nothing, 480),
  banner('bg_fenjie.jpg', 'dusk', tailor, 150),
];
