/*
 * The paid offers get their banners and stages from two sources: scenes written out one by one,
 * and a table of airs and shared growth scenes that is turned into a numbered series. A wrapper
 * adds two presents to a scene and is used for both kinds. Scenes stay functions until a builder
 * calls for their text. The add and swap icons are drawn separately at the end.
 */
import { solid } from '../../icon/paint';
import { chest } from '../../land/chest';
import { shop } from '../../land/house';
import { brushLine, place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, hero, pet, player, townsman } from '../../place/actors';
import { amidGold, feastBanner, feastStage } from '../../place/feasts';
import { growth } from '../../place/growth';
import { type Air, type Motif, nothing, sized } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The first charge, the rebates, the custom gift and the packs';

/** One for each way to grow that has limited-time gifts. */
const GIFTS: [Air, Motif][] = [
  ['dusk', growth.summoning],
  ['jade', growth.mount],
  ['azure', growth.wings],
  ['dawn', growth.pets],
  ['dusk', growth.jewels],
  ['ember', growth.forging],
  ['azure', growth.tower],
  ['dusk', growth.starTower],
  ['ember', growth.might],
  ['jade', growth.hoard],
  ['dawn', growth.partners],
];

/**
 * The motif is called first and the presents follow, so they stand in front of it. They sit at
 * -116 and 116 but differ in size, 66 and 58, and are not a mirrored pair.
 */
const amidPresents =
  (motif: Motif): Motif =>
  () =>
    motif() +
    solid({ glyph: 'present', stuff: 'ruby' }, -116, -22, 66) +
    solid({ glyph: 'present', stuff: 'jade' }, 116, -18, 58);

/**
 * The diamond is painted before the hero, so a raised arm or hair would lie over it.
 */
const jeweller: Motif = () =>
  solid({ glyph: 'cut-diamond', stuff: 'water' }, 92, -128, 92) +
  actor(hero(2025), { x: -10, does: 'hails' });
/**
 * The shop is shrunk to 0.58 and painted first; the keeper is nearer, at 8 against -4, and may
 * cover its edge.
 */
const keeper: Motif = () =>
  place(44, -4, shop('百宝', '#B9402E'), scaled(0.58)) + actor(townsman(3003), { x: -66, y: 8, size: 0.9 });
const generous: Motif = () => actor(hero(2027), { y: -2, does: 'hails' });
const queen: Motif = () => actor(player(1024), { y: -2, size: 0.96, does: 'hails' });
/**
 * The chest is behind and to the right, the hero to the left with the default pose and size.
 */
const rich: Motif = () => place(62, 4, chest('#2C5C9C'), scaled(0.84)) + actor(hero(2023), { x: -64 });
const fairy: Motif = () => actor(hero(2015), { y: -2, does: 'hails' });
const fox: Motif = () => actor(hero(2021), { does: 'hails' });
/**
 * The pet stands lower than the hero, at 6, and is painted after him where the two meet.
 */
const child: Motif = () => actor(hero(2002), { x: -30 }) + actor(pet(20004), { x: 50, y: 6, size: 0.84 });

/**
 * The index of GIFTS starts at 0 and the file names at 1, so the first row gives bg_xianshi1.jpg.
 * Add new rows at the end, or the later files change their scenes. Because sized is the outer
 * wrapper there, the presents grow by 1.4 along with the scene. The plus sign is two strokes, 24,6
 * to 24,42 and 6,24 to 42,24, which cross in the middle of the 48 field.
 */
export const pictures: Picture[] = [
  feastStage('bg_shouchong.png', 'ember', nothing, 560),
  feastStage('bg_yizuan.jpg', 'dusk', sized(1.4, amidPresents(jeweller)), 640),
  feastBanner('banner_tehui.jpg', 'jade', keeper),
  feastBanner('banner_fanli.jpg', 'azure', amidGold(generous)),
  feastBanner('banner_lianchong.jpg', 'dusk', amidGold(queen)),
  feastBanner('bg_leichong.jpg', 'ember', rich),
  feastBanner('banner_langhuan.jpg', 'jade', amidPresents(fairy), 400),
  feastBanner('banner_xiangou.jpg', 'ember', amidPresents(fox)),
  feastBanner('banner_chaozhi.jpg', 'azure', amidPresents(child), 320),
  ...GIFTS.map(([air, scene], theme) =>
    feastStage(`bg_xianshi${theme + 1}.jpg`, air, sized(1.4, amidPresents(scene)), 600),
  ),
  picture('atlas/activity/tb_choice_add.png', [48, 48], () => brushLine('M24 6V42M6 24H42', '#FBF4E3', 7)),
  badge('atlas/activity/tb_choice_swap.png', 'cycle'),
];
