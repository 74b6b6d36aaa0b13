/*
 * Paints the partner windows, the rebirth stage and the talent tree. Stages are left empty, while
 * the two banners pair heroes with trees. Labels and stamps tell the state of a partner. The
 * talent icons are derived from BRANCHES in the table, so they follow the tree when it changes,
 * and each takes its glyph from the talent and its stuff from the branch.
 */
import { onLacquer } from '@/core/const/palette';
import { BRANCHES, talentIcon } from '../../../table/lineup/talents';
import { iconSize, of, skillIcon } from '../../icon/paint';
import { broadTree, willow } from '../../land/tree';
import { cinnabar, gold1, gold3, good } from '../../pen/colours';
import { brushLine, place, rect, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero } from '../../place/actors';
import { banner, type Motif, nothing, stage } from '../../place/scenery';
import { badge } from '../../ui/medal';
import { stamped } from '../../ui/sign';
import { tagged } from '../../ui/title';

export const about = "The partner windows, the player's rebirth and the talent tree";

/**
 * Adds just the folder and the ending; a prefix such as tb_ or medal- belongs to the name passed
 * in.
 */
const general = (name: string) => `atlas/general/${name}.png`;

/**
 * A piece of the line between talents: the rim fills the 10 units of width and the core covers 3
 * to 7, which leaves 3 of rim on either side. Both run the full height with no cap at the ends, so
 * pieces set one above another join without a break.
 */
const link = (name: string, core: string, rim: string) =>
  picture(general(name), [10, 16], () => rect(0, 0, 10, 16, rim) + rect(3, 0, 4, 16, core), [4, 0, 4, 0]);

/**
 * The second hero stands slightly lower and at full size, and is drawn later, so he comes out in
 * front.
 */
const travellers: Motif = () =>
  actor(hero(2001), { x: -74, y: -2, size: 0.96 }) + actor(hero(2002), { x: 66, y: 2, does: 'hails' });
/**
 * The trees are well above natural size, 1.8 and 1.5, to frame the pair from behind instead of
 * standing beside it.
 */
const peachTrees: Motif = () =>
  place(-90, 0, broadTree(), scaled(1.8)) + place(110, 0, broadTree(), scaled(1.5));

/** A red thread ties those who are meant for each other. */
const fated: Motif = () =>
  actor(hero(2016), { x: -84, size: 0.98 }) +
  actor(hero(2015), { x: 84, size: 0.98 }) +
  brushLine('M-48-82C-20-40 10-50 6-74S-22-96-10-60S34-50 46-84', cinnabar, 3.5);
/**
 * The trunks stand at -110 and 120, outside the two heroes at -84 and 84, so the thread between
 * the pair has a clear ground.
 */
const willows: Motif = () => place(-110, 0, willow(), scaled(1.6)) + place(120, 0, willow(), scaled(1.5));

/**
 * The two links share one shape and differ in colour, so lighting one moves nothing. Most stamps
 * use the tones for lacquer, but tb_yijihuo takes good from the pen's colours, which is a separate
 * import from onLacquer.good. Talent icons are named by talentIcon from a talent's own position,
 * not from its place in the loop, so reordering a branch leaves the file names alone.
 */
export const pictures: Picture[] = [
  stage('bg_partner.jpg', 'jade', nothing, 520),
  stage('bg_awaken.jpg', 'dusk', nothing, 520),
  stage('bg_rebirth.jpg', 'dawn', nothing, 520),
  stage('bg_talent.jpg', 'dusk', nothing, 740),
  banner('bg_partners.jpg', 'dawn', travellers, 220, { afar: peachTrees }),
  banner('bg_bonds.jpg', 'dusk', fated, 220, { afar: willows }),

  badge(general('medal-merge'), 'lotus'),
  badge(general('medal-bond'), 'linked-rings'),
  badge(general('medal-show'), 'megaphone'),
  badge(general('medal-rebirth'), 'cycle'),
  badge(general('medal-refine'), 'cauldron'),
  tagged(general('tb_zhan'), '战', 'red'),
  tagged(general('wz_paiqianz'), '派遣中'),
  tagged(general('tb_xuexi'), '可学习', 'jade'),
  tagged(general('tb_shengji'), '可升级', 'gold'),
  stamped(general('tb_juexingman'), '已觉醒', onLacquer.good),
  stamped(general('tb_bukejuex'), '不可觉醒', onLacquer.quiet),
  stamped(general('tb_manji'), '已满级', onLacquer.accent),
  stamped(general('tb_yijihuo'), '已激活', good),

  link('talent-link', '#5B6488', '#20233F'),
  link('talent-link-lit', gold1, gold3),
  ...BRANCHES.flatMap(({ stuff, talents }) =>
    talents.map(([pos, , , glyph]) =>
      picture(`texture/icon/skill/Icon_${talentIcon(pos)}.png`, iconSize, () => skillIcon(of(glyph, stuff))),
    ),
  ),
];
