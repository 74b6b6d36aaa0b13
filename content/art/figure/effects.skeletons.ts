/*
 * Turns effect clips into the skeleton sources for windows and maps. The COMMON table, the unlock
 * buttons and one three-action effect go through effectTemplate, with the clip that plays as "mc"
 * and an optional scale. Scenery takes another path: clipFigure makes a figure with a "stand"
 * action, and mapTemplates spreads it over the scenery files.
 */
import { type IdOf, SCENERY } from './cast';
import { AMBER, type Clip, clipFigure, effectTemplate } from './effect/clip';
import {
  awakening,
  burst,
  CARD_FLIP,
  CLOSING_IN,
  COIN_SHOWER,
  GLORY,
  RENEWAL,
  RISING,
  runningArch,
  runningFrame,
  runningRing,
  sweep,
} from './effect/highlights';
import {
  BOSS_ENTRANCE,
  CLASH,
  CONQUEST,
  DRIFTING_LIGHTS,
  EXIT,
  FINDING_THE_WAY,
  FINGER,
  LOADING,
  TAP_MARK,
  TARGET_MARK,
} from './effect/signs';
import { FILES, mapTemplates, SCALE } from './skeleton/templates';
import type { SkeletonSource } from './source';

export const about = 'Effects of windows and maps, each drawn around its own middle';

/** Clips that play the action "mc", by file, with their scale. */
const COMMON: Record<string, [clip: Clip, size?: number]> = {
  purpletx: [runningFrame('#b45cff')],
  orangetx: [runningFrame('#ff9a2e')],
  redtx: [runningFrame('#ff4a4a')],
  danyao: [runningFrame('#ffd24a')],
  yuanxing: [runningRing(AMBER), 0.68],
  huodongkuang: [runningArch(AMBER)],
  zidong: [runningRing('#ff7a3a'), 0.8],
  ditujihuo: [runningRing('#3fd0b0')],
  guangtiao: [sweep(1)],
  guangtiao2: [sweep(-1)],
  guangquan: [GLORY],
  zbshuaxin: [RENEWAL],
  tupo: [burst('#5fc4f0')],
  tisheng: [RISING],
  jihuo: [awakening(AMBER)],
  duanzaojihuo: [awakening('#ff6a2a')],
  tanbao: [awakening('#b45cff'), 1.4],
  fanpai: [CARD_FLIP, 2],
  fanpai2: [CARD_FLIP, 0.7],
  yaoqian: [COIN_SHOWER],
  dianji: [TAP_MARK],
  mubiao: [TARGET_MARK],
  shouzhi: [FINGER],
  xunlu: [FINDING_THE_WAY],
  jiazai: [LOADING],
  jiaozhan: [CLASH, 0.8],
  gongluecg: [CONQUEST],
  bossmove: [BOSS_ENTRANCE],
};

/** Entrances of the main screen that light up when their feature opens. */
const UNLOCKED = ['richang', 'chongwu', 'zudui', 'yezhan', 'boss', 'juese'];

/**
 * Keyed by the ids in SCENERY, so an id added there without a clip here fails the type check.
 */
const SCENERY_CLIPS: Record<IdOf<typeof SCENERY>, Clip> = { 9001: EXIT, 9002: DRIFTING_LIGHTS };

/**
 * The unlock entries all use the same amber burst and share one atlas, "unlocking"; the atlas is
 * set after the spread so that it wins over one from the template. Table rows without a size pass
 * undefined on.
 */
export const skeletons: SkeletonSource[] = [
  ...Object.entries(COMMON).map(([name, [mc, size]]) => effectTemplate(`common/${name}`, { mc }, size)),
  ...UNLOCKED.map(name => ({
    ...effectTemplate(`common/${name}`, { mc: burst(AMBER) }),
    atlas: 'unlocking',
  })),
  effectTemplate('common/qianghua', { mc: burst(AMBER), mc1: CLOSING_IN, mc2: burst(AMBER) }),
  ...SCENERY.flatMap(({ id }) => {
    // The scale is the inverse of SCALE.map, so the two cancel out where the map scale is applied.
    const figure = clipFigure({ stand: SCENERY_CLIPS[id] }, 1 / SCALE.map);
    return mapTemplates(figure, {
      prefix: 'avatar/avatar_',
      id,
      files: FILES.scenery,
      atlas: `figure_${id}`,
    });
  }),
];
