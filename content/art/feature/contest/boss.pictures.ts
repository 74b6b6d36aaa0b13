/*
 * Paints the boss windows: small lettered badges, medals, a few plain shapes and one wide banner
 * for each kind of boss. A banner joins a near motif, mostly a single monster made by looming,
 * with a far one passed as afar. The far motifs keep their scenery to the sides or behind, so the
 * figure in the middle stays readable. The motifs are functions that return SVG text around their
 * own origin, and the banner decides where that origin lands.
 */
import { chest } from '../../land/chest';
import { bell, column, drum } from '../../land/furniture';
import { archway, hall } from '../../land/house';
import { imperial } from '../../land/roof';
import { bareTree, pine } from '../../land/tree';
import { crystals } from '../../land/wild';
import { gold2 } from '../../pen/colours';
import { circle, path, place, rect, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, monster, townsman } from '../../place/actors';
import { banner, type Motif, nothing, sized, stage } from '../../place/scenery';
import { entrance, badge as medalBadge } from '../../ui/medal';
import { words } from '../../ui/word';

export const about =
  'The bosses: the buttons of their fields, the badges on their drops, and the heads of their lists';

/**
 * The frame is inset by 1, so half of its 1.5 stroke still fits inside the picture. The text is
 * centred on whatever width is given: 84 makes a frame 82 wide with its words at x = 42, enough
 * for three characters where the default 62 holds two.
 */
const badge = (name: string, text: string, colour: string, width = 62) =>
  picture(
    `atlas/boss/${name}.png`,
    [width, 32],
    () =>
      rect(1, 1, width - 2, 30, colour, { stroke: gold2, width: 1.5 }) +
      words(width / 2, 16, text, { size: 23 }),
  );

/**
 * Returns a motif instead of drawing at once, so one line in the list can name its monster. The
 * type of id is taken from monster itself and follows it if the accepted ids change.
 */
const looming =
  (id: Parameters<typeof monster>[0]): Motif =>
  () =>
    actor(monster(id), { y: 4, size: 0.74 });

const palace: Motif = () => hall({ half: 140, made: imperial });
/**
 * The columns leave a gap between -80 and 90, where the boss of the banner stands. A column added
 * near 0 would be hidden behind it.
 */
const ruins: Motif = () => [-150, -80, 90, 160].map(x => place(x, 0, column(), scaled(1.1))).join('');
/**
 * The crystals differ in size and distance from the middle, 2.2 at -120 against 2.6 at 130, which
 * keeps the two sides from looking like copies.
 */
const cavern: Motif = () =>
  place(-120, 0, crystals('#E8604E'), scaled(2.2)) + place(130, 0, crystals('#F0A04A'), scaled(2.6));
const woods: Motif = () => place(-130, 0, pine(), scaled(1.5)) + place(130, 0, pine(), scaled(1.7));
/**
 * The dark colour is passed to both trees, so they must be changed together to stay a matching
 * pair.
 */
const deadTrees: Motif = () =>
  place(-140, 0, bareTree('#2E2F5C'), scaled(1.6)) + place(140, 0, bareTree('#2E2F5C'), scaled(1.4));

/**
 * The second monster stands 6 lower and is drawn later, so it passes in front of the first where
 * they meet.
 */
const netherworld: Motif = () =>
  actor(monster(4105), { x: 66, size: 0.7 }) + actor(monster(4114), { x: -66, y: 6, size: 0.66 });
/** Sits on what players want. */
const hoarder: Motif = () =>
  actor(monster(4103), { x: -24, size: 0.74 }) + place(84, 8, chest(), scaled(0.5));

/** It has come back, and the watch rings the bell. */
const alarm: Motif = () =>
  actor(monster(4101), { x: -390, y: 8, size: 0.8, does: 'threatens' }) +
  bell() +
  actor(townsman(3006), { x: -118, y: 8, size: 0.84, does: 'threatens' });

/**
 * The shared badge is imported as medalBadge because badge here means the lettered frame above.
 * Both 5倍 badges carry the same words and differ in colour alone, so the file name has to tell
 * them apart. The alarm reaches as far left as x = -390, and its banner is the one in this list
 * that sets its own focus and foot; moving the figures means checking those two numbers again. The
 * ring of pic_chosen ends at 57 + 2.5 = 59.5 from the centre, inside the 61 available.
 */
export const pictures: Picture[] = [
  entrance('atlas/boss/tb_guwu.png', 'drum', '鼓舞'),
  entrance('atlas/boss/tb_jishajiangli.png', 'open-treasure-chest', '击杀奖励'),
  picture('atlas/boss/pic_guwu.png', [150, 150], () => place(75, 138, drum(), scaled(1.16))),
  picture('atlas/boss/wz_jihuohudun.png', [108, 34], () => words(54, 17, '激活护盾', { size: 24 })),
  badge('tb_jisha', '击杀', '#B92F24'),
  badge('tb_bidiao', '必掉', '#1F7A6C'),
  badge('tb_beishu', '5倍', '#B05206'),
  badge('tb_beishu0', '5倍', '#5E7274'),
  badge('tb_yijisha', '已击杀', '#B92F24', 84),
  medalBadge('atlas/boss/tb_remind.png', 'ringing-bell'),
  medalBadge('atlas/boss/bell-on.png', 'ringing-bell', 'feast'),
  medalBadge('atlas/boss/bell-off.png', 'ringing-bell', 'grey'),
  medalBadge('atlas/boss/bell-locked.png', 'padlock', 'grey'),
  picture('atlas/boss/tb_drawer.png', [28, 28], () => path('M3 8H25L14 23Z', '#9A4E0A')),
  picture('atlas/boss/pic_chosen.png', [122, 122], () =>
    circle(61, 61, 57, gold2, { stroke: '#FFF6D8', width: 5 }),
  ),
  banner('pic_sybossbg1.png', 'jade', looming(4107), 312, { afar: palace }),
  banner('pic_sybossbg2.png', 'dusk', looming(4108), 312, { afar: ruins }),
  banner('pic_sybossbg3.png', 'ember', looming(4104), 312, { afar: cavern }),
  banner('bg_worldboss.jpg', 'dawn', looming(4101), 220, { afar: woods }),
  banner('bg_mingyuboss.jpg', 'dusk', netherworld, 220, { afar: deadTrees }),
  banner('bg_vipboss.jpg', 'ember', hoarder),
  banner('bg_sectboss.jpg', 'ember', looming(4106), 220, { afar: sized(0.7, () => archway('山门')) }),
  banner('bg_boss_bell.jpg', 'dusk', alarm, 220, { focus: 506, foot: 52 }),
  stage('bg_shenyuboss.jpg', 'dusk', nothing, 600),
];
