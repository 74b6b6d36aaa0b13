/*
 * Small scenes are composed as functions that return SVG text, and the list at the end hands them
 * uncalled to the banner and stage builders. Within a scene, the order of the joined parts is the
 * order of painting, so what stands nearer comes later. One far scene, the old shrine, serves both
 * a banner and the ghost's stage. The two stars share one drawing and differ only in name and
 * stuff.
 */
import { solid } from '../../icon/paint';
import { scrollCloud } from '../../land/cloud';
import { archway, hall } from '../../land/house';
import { homely, imperial } from '../../land/roof';
import { bamboo, bareTree } from '../../land/tree';
import { gold4, type Stuff } from '../../pen/colours';
import { place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero, monster, townsman } from '../../place/actors';
import { banner, type Motif, nothing, sized, stage } from '../../place/scenery';

export const about = "The four events of the activity master, and the ghost's stage and stars";

const HEIGHT = 266;
/** Buttons stand at the right edge and below the feet. */
const view = { focus: 470, foot: 76 };

/**
 * The glyph is 44 wide on a field of 52, and its centre (25, 24) lies a little left of and above
 * the middle (26, 26).
 */
const star = (name: string, stuff: Stuff) =>
  picture(`atlas/main/${name}.png`, [52, 52], () => solid({ glyph: 'round-star', stuff }, 25, 24, 44));

const demonHunt: Motif = () =>
  actor(monster(4001), { x: 84, y: -10, size: 0.92, turned: true, does: 'reels' }) +
  actor(hero(2006), { x: -62, does: 'hails' });
/**
 * The index feeds bamboo as 1 to 4, so no two clumps get the same argument.
 */
const bambooGrove: Motif = () =>
  [-150, -60, 50, 140].map((x, i) => place(x, 0, bamboo(i + 1), scaled(1.5))).join('');

const ghostHunt: Motif = () =>
  actor(monster(4003), { x: 78, y: -8, turned: true }) + actor(hero(2002), { x: -66, does: 'conjures' });
const oldShrine: Motif = () =>
  place(-150, 0, bareTree(), scaled(1.3)) + hall({ half: 110, eaves: 1, bays: 3, made: homely });

/**
 * Listed from back to front: the feet stand at -4, 4 and 12, and a lower figure has to be painted
 * over a higher one.
 */
const siege: Motif = () =>
  actor(monster(4004), { x: 124, y: -4, size: 0.84, turned: true }) +
  actor(monster(4006), { x: 6, y: 4, size: 0.84 }) +
  actor(monster(4005), { x: -104, y: 12, size: 0.68 });

/**
 * The hero comes after the cloud and shares its x of -36, so that he is painted on top of it.
 */
const havoc: Motif = () =>
  actor(townsman(3006), { x: 92, y: -6, size: 0.86, turned: true }) +
  place(-36, -18, scrollCloud('#FFF9E8', gold4), scaled(0.9)) +
  actor(hero(2001), { x: -36, y: -24, size: 0.92, does: 'conjures' });

/**
 * The four banners spread the same view and add only their own afar. The stage at the end has
 * nothing in front and passes the shrine as its last argument.
 */
export const pictures: Picture[] = [
  banner('pic_huodong1.png', 'jade', demonHunt, HEIGHT, { ...view, afar: bambooGrove }),
  banner('pic_huodong2.png', 'dusk', ghostHunt, HEIGHT, { ...view, afar: oldShrine }),
  banner('pic_huodong5.png', 'ember', siege, HEIGHT, { ...view, afar: sized(0.6, () => archway('南天门')) }),
  banner('pic_huodong6.png', 'azure', havoc, HEIGHT, {
    ...view,
    afar: () => hall({ half: 130, made: imperial }),
  }),
  stage('bg_zhuagui.jpg', 'dusk', nothing, 620, oldShrine),
  star('pic_star3', 'gold'),
  star('pic_star2', 'ink'),
];
