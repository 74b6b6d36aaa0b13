import { solid } from '../../icon/paint';
import type { Stuff } from '../../pen/colours';
import { brushLine } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { amidGold, feastBanner, feastStage } from '../../place/feasts';
import { type Air, emblem, type Motif, nothing, sized } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The first charge, the rebates, the custom gift and the packs';

/** One for each way to grow that has limited-time gifts. */
const GIFTS: [Air, glyph: string, Stuff][] = [
  ['dusk', 'talisman', 'gold'],
  ['jade', 'horse-head', 'bone'],
  ['azure', 'angel-wings', 'gold'],
  ['dawn', 'fox-head', 'fire'],
  ['dusk', 'emerald', 'ruby'],
  ['ember', 'anvil', 'steel'],
  ['azure', 'pagoda', 'gold'],
  ['dusk', 'stars-stack', 'gold'],
  ['ember', 'jian', 'steel'],
  ['jade', 'open-treasure-chest', 'gold'],
  ['dawn', 'pair', 'plum'],
];

const amidPresents =
  (motif: Motif): Motif =>
  () =>
    motif() +
    solid({ glyph: 'present', stuff: 'ruby' }, -92, -26, 76) +
    solid({ glyph: 'present', stuff: 'jade' }, 94, -20, 64);

export const pictures: Picture[] = [
  feastStage('bg_shouchong.png', 'ember', nothing, 560),
  feastStage('bg_yizuan.jpg', 'dusk', sized(1.4, amidPresents(emblem('cut-diamond', 'water'))), 640),
  feastBanner('banner_tehui.jpg', 'jade', amidPresents(emblem('shop', 'ruby'))),
  feastBanner('banner_fanli.jpg', 'azure', amidGold(emblem('two-coins', 'gold'))),
  feastBanner('banner_lianchong.jpg', 'dusk', amidGold(emblem('imperial-crown', 'gold'))),
  feastBanner('bg_leichong.jpg', 'ember', amidGold(emblem('gems', 'sapphire'))),
  feastBanner('banner_langhuan.jpg', 'jade', amidPresents(emblem('lotus', 'plum')), 400),
  feastBanner('banner_xiangou.jpg', 'ember', amidPresents(emblem('shiny-purse', 'gold'))),
  feastBanner('banner_chaozhi.jpg', 'azure', amidPresents(emblem('swap-bag', 'ruby')), 320),
  ...GIFTS.map(([air, glyph, stuff], theme) =>
    feastStage(`bg_xianshi${theme + 1}.jpg`, air, sized(1.3, amidPresents(emblem(glyph, stuff))), 600),
  ),
  picture('atlas/activity/tb_choice_add.png', [48, 48], () => brushLine('M24 6V42M6 24H42', '#FBF4E3', 7)),
  badge('atlas/activity/tb_choice_swap.png', 'cycle'),
];
