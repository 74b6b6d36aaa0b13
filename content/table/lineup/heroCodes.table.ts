/*
 * Pairs each refusal code of the hero service with the text shown for it.
 */
import { HeroCode } from '@/services/hero/HeroCode';
import { defineTables } from '../defineTables';

/**
 * The key type demands a text for every HeroCode, so adding a code without one fails to compile.
 */
const TEXTS: Record<keyof typeof HeroCode, string> = {
  HERO_NO_TALENT: '没有这个天赋',
  HERO_MAX_TALENT: '天赋已达最高等级',
  HERO_PRE_TALENT: '前置天赋尚未学习',
  HERO_SEATED: '上阵中的伙伴不能作为材料',
  HERO_AWAY: '伙伴正在派遣中',
  HERO_COST: '所选伙伴与配方不符',
  HERO_MAX_LEVEL: '伙伴已达等级上限',
  HERO_SHOW_CD: '展示过于频繁，请稍后再试',
  HERO_JIBAN_ACTIVE: '该羁绊已经激活',
  HERO_SAME_SEATED: '有相同的伙伴上阵',
  HERO_JIBAN_LIMIT: '羁绊中的伙伴尚未集齐',
  HERO_SEAT_LOCKED: '该阵位尚未开启',
  HERO_NOTHING_TO_LEARN: '暂无可提升的天赋',
  HERO_NOTHING_LEARNED: '尚未学习任何天赋',
  HERO_PACK_FULL: '伙伴背包已满，请先分解多余的伙伴',
};

/**
 * Object.entries widens keys to string, hence the cast back before the lookup.
 */
export default defineTables({
  cfgErrorCode: Object.entries(TEXTS).map(([key, desc]) => ({
    key,
    code: HeroCode[key as keyof typeof HeroCode],
    desc,
  })),
});
