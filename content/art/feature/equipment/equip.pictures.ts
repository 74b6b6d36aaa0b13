/*
 * Paints the stages of the equipment tab, the forge and washing, with the small signs around them.
 * Medals for the various ways of growing stronger are generated from WAYS, and the seals share one
 * helper. The locks and the gem sockets come in pairs of equal size, so a window can swap one for
 * the other without moving anything.
 */
import { solid } from '../../icon/paint';
import { furnace } from '../../land/furniture';
import { circle, place } from '../../pen/svg';
import { type Picture, picture, piece } from '../../picture';
import { nothing, stage } from '../../place/scenery';
import { badge, sign } from '../../ui/medal';
import { stamp } from '../../ui/sign';

export const about = 'The equipment tab, the forge and washing: stages, medals, locks and seals';

/**
 * Adds the tb_ prefix itself, so callers pass the bare name: wanmei becomes
 * atlas/general/tb_wanmei.png.
 */
const general = (name: string) => `atlas/general/tb_${name}.png`;

/**
 * The keys end up in file names and the values choose the glyph. Renaming a key renames its
 * picture, so whatever loads it must change too.
 */
const WAYS = {
  shenzhuang: 'lamellar',
  lingxiao: 'fluffy-cloud',
  leiming: 'heavy-lightning',
  jingmai: 'yin-yang',
  fabao: 'gourd',
  shenbing: 'relic-blade',
  jingling: 'fairy',
  zhuangban: 'hanfu',
  danyao: 'lotus',
  shuxing: 'stitchedBook',
};

/**
 * The stamp is drawn around (0, 0) and then placed, so scaling by 1.5 enlarges it about its own
 * middle and leaves it centred in the 200 by 120 picture.
 */
const seal = (name: string, words: string) =>
  picture(general(name), [200, 120], () => place(100, 60, stamp(0, 0, words), 'scale(1.5)'));

/**
 * Solid glyphs sit one unit above the middle, such as (18, 17) in a square of 36, while the flat
 * sign of the open padlock sits exactly at (18, 18).
 */
export const pictures: Picture[] = [
  stage('bg_juese.jpg', 'jade', nothing, 660),
  stage('bg_duanzao.png', 'ember', furnace),
  stage('bg_xilian.png', 'azure', nothing, 440),
  ...Object.entries(WAYS).map(([name, glyph]) => badge(general(name), glyph)),
  badge('atlas/main/tb_jlds.png', 'small-fire', 'feast'),
  badge('atlas/main/tb_zzds.png', 'anvil-impact', 'feast'),
  piece('gp_level', [32, 32], () => solid({ glyph: 'anvil', stuff: 'bronze' }, 16, 15, 28)),
  picture('atlas/main/tb_rock0.png', [36, 36], () => sign('padlock-open', 18, 18, 30, '#A48C66')),
  picture('atlas/main/tb_rock1.png', [36, 36], () => solid({ glyph: 'padlock', stuff: 'gold' }, 18, 17, 31)),
  picture(general('baoshi_on'), [28, 28], () => solid({ glyph: 'cut-diamond', stuff: 'ruby' }, 14, 13, 25)),
  picture(general('baoshi_off'), [28, 28], () =>
    circle(14, 14, 10, '#E4D2AA', { stroke: '#A48C66', width: 2.4 }),
  ),
  seal('wanmei', '完美'),
  seal('manjie', '已满阶'),
];
