/*
 * Pairs picture names and colour moods with small scenes, and lets stage and banner supply the
 * setting around them. A scene is a Motif, a function that returns markup drawn around its own
 * foot point, so nothing is painted until a picture calls it. The list at the end gathers
 * everything for export.
 */
import { solid } from '../icon/paint';
import { chest } from '../land/chest';
import { cloudBank, crane } from '../land/cloud';
import { furnace, stall } from '../land/furniture';
import { hall, pagoda, pavilion, shop } from '../land/house';
import { imperial } from '../land/roof';
import { pine } from '../land/tree';
import { crystals } from '../land/wild';
import type { Stuff } from '../pen/colours';
import { place, scaled } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { actor, hero, townsman } from './actors';
import { banner, type Motif, nothing, sized, stage } from './scenery';

export const about =
  'Pictures inside windows: tall stages with a pedestal, and banners with room for words on the left';

const palace: Motif = () => hall({ half: 130, made: imperial });
/**
 * Returns a motif and does not draw at once, so one recipe serves both cards. The token comes
 * first and the figure after it, which lets the figure overlap it.
 */
const cardOf =
  (who: Parameters<typeof hero>[0], stuff: Stuff): Motif =>
  () =>
    solid({ glyph: 'token', stuff }, 100, -136, 96) + actor(hero(who), { x: -24, size: 1.08, does: 'hails' });

/**
 * The chest follows the figure and so stands in front of him. The miner below has it the other way
 * round, with the crystals behind.
 */
const merchant: Motif = () =>
  actor(townsman(3003), { x: -58 }) + place(60, 4, chest('#2C5C9C'), scaled(0.84));

const miner: Motif = () =>
  place(64, 0, crystals('#6CD4EE'), scaled(1.9)) + actor(townsman(3004), { x: -58, y: 4 });
const dreamer: Motif = () => place(58, 0, pagoda(5), scaled(0.36)) + actor(hero(2012), { x: -48, y: 6 });
const shopkeeper: Motif = () =>
  place(40, -4, shop('珍宝阁', '#2B6F6A'), scaled(0.6)) +
  actor(townsman(3003), { x: -76, y: 10, size: 0.88 });
const host: Motif = () => actor(townsman(3005), { does: 'hails' });

/**
 * The two cards also pass 560 and a second scene. The pavilion is wrapped in a function of its own
 * so that it is called without arguments and keeps its default materials. The last entry uses
 * picture directly, since it has neither pedestal nor room for words.
 */
export const pictures: Picture[] = [
  stage('bg_ring.png', 'jade', nothing),
  stage('bg_qianghua.png', 'jade', furnace),
  stage('bg_qianghua2.png', 'dawn', furnace),
  stage('bg_baoshi.png', 'dusk', nothing),
  stage('bg_wing.png', 'azure', nothing),
  stage('bg_level1.png', 'dawn', nothing),
  stage('bg_shizhuang.jpg', 'jade', nothing),
  stage('bg_zzcard.jpg', 'ember', cardOf(2014, 'gold'), 560, palace),
  stage('bg_yhcard.jpg', 'azure', cardOf(2015, 'jade'), 560, () => pavilion()),
  banner('bg_fb_cl.png', 'jade', miner),
  banner('bg_fb_jy.png', 'dusk', dreamer),
  banner('bg_shop.jpg', 'jade', shopkeeper),
  banner(
    'bg_mall1.png',
    'jade',
    sized(1.2, () => stall('#C8503A', ['#F2A08C', '#F2CF68', '#93C486'])),
  ),
  banner('bg_chongzhi.png', 'dawn', merchant),
  banner('bg_huodong.jpg', 'dawn', host),
  picture(
    'texture/bigImage/bg_none.png',
    [280, 220],
    () =>
      place(120, 180, pine(), 'scale(1.3)') +
      place(220, 60, crane(), 'scale(.7)') +
      cloudBank(20, 136, 240, { height: 48 }),
  ),
];
