import { onLacquer } from '@/core/const/palette';
import { solid } from '../../icon/paint';
import type { Stuff } from '../../pen/colours';
import { type Picture, picture } from '../../picture';
import { banner, emblem, nothing, stage } from '../../place/scenery';
import { medal } from '../../ui/medal';
import { stamped } from '../../ui/sign';
import { tagged } from '../../ui/title';

export const about = 'Attire: the crests of the suits, and the mark of what is worn';

const CRESTS: [glyph: string, stuff: Stuff][] = [
  ['mountains', 'jade'],
  ['burning-meteor', 'fire'],
  ['big-wave', 'water'],
  ['flowers', 'plum'],
  ['fox-head', 'amethyst'],
  ['dragon-head', 'gold'],
];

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
  banner('bg_fenjie.jpg', 'dusk', emblem('topaz', 'plum'), 150),
];
