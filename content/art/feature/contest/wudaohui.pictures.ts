/*
 * Paints the tournament: its stages, banners, brush-written words, medals and one skill icon for
 * each buff level. Sizes, feet, the number of buff levels and the first icon number come from the
 * table and view modules, so a change there moves the pictures too. The flags and drum are
 * borrowed from the arena and serve once as a near motif and once as a far one.
 */
import { BUFF_LEVELS, FIRST_BUFF_ICON } from '../../../table/contest/wudaohui.table';
import { CHAMPION_HEIGHT, RIVALS_FEET, RIVALS_HEIGHT } from '../../../view/wudaohui/places';
import { shadowed } from '../../figure/portrait';
import { iconSize, of, skillIcon, solid } from '../../icon/paint';
import { flagPole } from '../../land/furniture';
import { faded, mirrored, place } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero, player } from '../../place/actors';
import { banner, type Motif, stage, terraces } from '../../place/scenery';
import { badge } from '../../ui/medal';
import { inks, word } from '../../ui/word';
import { drumAndFlags } from './arena.pictures';

export const about = 'The tournament: its stages and banners, its words, and the levels of its buff';

/**
 * One stuff for each buff level, matched by position, so this list must be at least as long as
 * BUFF_LEVELS. The const assertion keeps the names as literals, which of needs to check them as
 * stuffs.
 */
const BUFF_STUFFS = ['jade', 'water', 'amethyst', 'gold', 'ruby'] as const;
const jjc = (name: string) => `atlas/jjc/${name}.png`;
/**
 * Words are gold unless another ink is given; the word for a loss passes ash, which sets it apart
 * from the one for a win.
 */
const brushed = (name: string, text: string, size: number, ink = inks.gold) =>
  word(jjc(name), text, { size, face: 'brush', ink });
/**
 * The feet are stored from left to right, but terraces gets the middle one first. Reordering
 * RIVALS_FEET would therefore change which place leads here.
 */
const [left, middle, right] = RIVALS_FEET;

/**
 * The two flowers come before the player in the string, so they lie behind the figure. Their
 * sizes, 70 and 62, and their heights differ a little on purpose of balance.
 */
const admired: Motif = () =>
  solid({ glyph: 'lotus', stuff: 'plum' }, -88, -22, 70) +
  solid({ glyph: 'lotus', stuff: 'plum' }, 88, -18, 62) +
  actor(player(1002), { does: 'hails', size: 0.9 });

/**
 * Both stand 56 from the middle, and turning just the right-hand one sets them against each other.
 */
const rivals: Motif = () =>
  actor(hero(2008), { x: -56, size: 0.8, does: 'threatens' }) +
  actor(hero(2003), { x: 56, size: 0.8, does: 'threatens', turned: true });

/** Who will stand on the champion's stage? */
const vacant = () => faded(0.6, place(150, 270, shadowed(actor(player(1011)), '#7A4A42')));

/**
 * The vacant place is drawn at (150, 270) in a picture of 300 by 290, so the shadow stands in the
 * middle, 20 above the lower edge. Buff icons are numbered from FIRST_BUFF_ICON by position: the
 * first level takes that number in jade, the fifth takes that number plus 4 in ruby.
 */
export const pictures: Picture[] = [
  stage('bg_wdh1.jpg', 'ember', () => mirrored(place(190, 0, flagPole(''), 'scale(1.6)')), CHAMPION_HEIGHT),
  terraces('bg_wdh_rivals.jpg', 'dusk', RIVALS_HEIGHT, [middle, left, right]),
  banner('bg_wdh_head.jpg', 'ember', drumAndFlags, 150),
  banner('bg_zhanbao.jpg', 'ember', rivals, 220, { focus: 328, foot: 72, afar: drumAndFlags }),
  banner('bg_flower.png', 'dawn', admired),
  picture(jjc('pic_vacant'), [300, 290], vacant),
  brushed('wz_guanjun', '武道至尊', 64),
  brushed('tb_yuxuan', '预选赛', 44),
  brushed('tb_taotai', '淘汰赛', 44),
  brushed('tb_win', '胜', 48),
  brushed('tb_fail', '负', 48, inks.ash),
  badge(jjc('pic_champion1'), 'trophy-cup'),
  badge(jjc('tb_playback'), 'play-button'),
  badge(jjc('medal-report'), 'scroll-unfurled'),
  badge('atlas/paihang/tb_mobai.png', 'prayer'),
  badge('atlas/paihang/tb_mobai2.png', 'check-mark'),
  ...BUFF_LEVELS.map((_, index) =>
    picture(`texture/icon/skill/Icon_${FIRST_BUFF_ICON + index}.png`, iconSize, () =>
      skillIcon(of('lotus', BUFF_STUFFS[index])),
    ),
  ),
];
