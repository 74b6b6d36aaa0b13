/*
 * Two tables become one flat list of pictures: the first gives words in brush lettering, the
 * second gives badges in the feast look. The key of an entry is part of its file path and the
 * value is what gets drawn, so renaming a key moves the picture to another path.
 */
import type { Picture } from '../../picture';
import { badge } from '../../ui/medal';
import { word } from '../../ui/word';

export const about = 'The titles and tabs of the activity window';

const TITLES = {
  furi: '福利大厅',
  jchd: '精彩活动',
  czhd: '充值活动',
  kfxg: '开服限购',
  xxlb: '限时礼包',
  xxhd: '限时活动',
};

const TABS = {
  sign: 'quill-ink',
  level: 'stars-stack',
  deal: 'shop',
  summon: 'magic-swirl',
  tower: 'pagoda',
  fund: 'cut-diamond',
  boss: 'crowned-skull',
  tree: 'bonsai-tree',
  honour: 'trophy-cup',
  rebate: 'two-coins',
  streak: 'imperial-crown',
  total: 'ingot',
  choice: 'lotus',
  gift: 'present',
  login: 'asian-lantern',
  battle: 'crossed-swords',
  exchange: 'gourd',
  hunt: 'open-treasure-chest',
};

/**
 * The entry `sign: 'quill-ink'` comes out as atlas/activity/tb_act_sign.png with the quill on it.
 */
export const pictures: Picture[] = [
  ...Object.entries(TITLES).map(([name, text]) =>
    word(`atlas/activity/wz_${name}.png`, text, { size: 46, face: 'brush' }),
  ),
  ...Object.entries(TABS).map(([name, glyph]) => badge(`atlas/activity/tb_act_${name}.png`, glyph, 'feast')),
];
