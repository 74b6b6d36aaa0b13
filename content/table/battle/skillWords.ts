/*
 * Writes the Chinese descriptions of skills from the same data that drives them, so that text and
 * effect can't drift apart. Deeds and boosts each become a phrase in which `#` gives way to the
 * percentage, and the phrases are joined into one sentence.
 */
import { texts as PROPERTY_NAMES } from '@content/text/properties.text';
import type { PropertyKey } from '@/config/rows/properties';
import { type Aim, type Boosts, type Deed, SkillEffectId } from '@/config/rows/skillRules';
import { STATES } from './states.table';

const AIMS: Record<Aim, string> = {
  foe: '单个敌人',
  weakestFoe: '生命最低的敌人',
  twoFoes: '两名敌人',
  threeFoes: '三名敌人',
  frontRow: '前排敌人',
  backRow: '后排敌人',
  foes: '全体敌人',
  self: '自身',
  lead: '主角',
  weakestFriend: '生命最低的队友',
  friends: '全体队友',
  same: '其',
};

/** Those that "so-and-so rises by" doesn't tell. */
const BOOSTS: Partial<Record<keyof Boosts, string>> = {
  hpmax: '生命上限提升#',
  ahurt: '受到的伤害降低#',
  hurt: '造成的伤害提升#',
  dodge: '闪避几率提升#',
  pierce: '攻击时无视#的防御',
  combo: '普通攻击后有#的几率连击',
  counter: '受到普通攻击时有#的几率反击',
  leech: '造成伤害的#转为自身生命',
  regen: '每次行动前恢复#的生命',
  revive: '首次阵亡时以#的生命复活',
  energy: '开战时怒气增加#',
};

function deedInWords({ effect, aim, percent, blows, pierce, chance, turns }: Deed): string {
  const whom = AIMS[aim];
  if (effect === SkillEffectId.Heal) return `为${whom}恢复${percent}%攻击的生命`;
  if (effect === SkillEffectId.Strike) {
    const how = blows ? `连击${whom}${blows}次，共` : `对${whom}`;
    return `${how}造成${percent}%攻击的伤害${pierce ? `，无视${pierce}%的防御` : ''}`;
  }
  // The effect must have an entry in `STATES`. Words without a `#` leave the percentage out, so a
  // stun needs none: with a chance of 15 it reads 有15%的几率使其眩晕，持续1回合.
  const what = STATES[effect]!.words.replace('#', `${percent}%`);
  return `${chance ? `有${chance}%的几率` : ''}使${whom}${what}，持续${turns}回合`;
}

export const deedsInWords = (deeds: Deed[]) => `${deeds.map(deedInWords).join('；')}。`;

export function boostsInWords(boosts: Boosts): string {
  const told = Object.entries(boosts).map(([key, percent]) => {
    // A boost without words of its own falls back to its property's name and 提升.
    const words = BOOSTS[key as keyof Boosts] ?? `${PROPERTY_NAMES[key as PropertyKey]}提升#`;
    return words.replace('#', `${percent}%`);
  });
  return `${told.join('，')}。`;
}
