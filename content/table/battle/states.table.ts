/*
 * Holds the states that skills can lay on fighters, and derives from them the effect rows and the
 * buff icons. The descriptions of skills and the default length of a state read `STATES` too, so a
 * change to its words or rule reaches beyond the tables here.
 */
import { SkillEffectId as Id, type StateRule } from '@/config/rows/skillRules';
import { GameConst } from '@/core/const/GameConst';
import { defineTables } from '../defineTables';

/**
 * Only the first of the hit actions is used, for a strike and for a dodge.
 */
const [STRUCK] = GameConst.skill_hit_action;
const UNMOVED = 2;

/** The states that skills lay on fighters: how a description tells them, their rule, and the clip that stays. */
export const STATES: Partial<Record<Id, { words: string; rule: StateRule; clip?: number }>> = {
  [Id.AttackUp]: { words: '攻击提升#', rule: { raises: 'att' }, clip: 2006 },
  [Id.AttackDown]: { words: '攻击降低#', rule: { lowers: 'att' }, clip: 2009 },
  [Id.DefenceUp]: { words: '防御提升#', rule: { raises: 'def' } },
  [Id.DefenceDown]: { words: '防御降低#', rule: { lowers: 'def' }, clip: 2009 },
  [Id.SpeedUp]: { words: '速度提升#', rule: { raises: 'speed' } },
  [Id.SpeedDown]: { words: '速度降低#', rule: { lowers: 'speed' }, clip: 2009 },
  [Id.CritUp]: { words: '暴击率提升#', rule: { raises: 'crit' }, clip: 2006 },
  [Id.Shield]: { words: '获得可抵挡#攻击伤害的护盾', rule: { absorbs: true }, clip: 2001 },
  [Id.Renewal]: { words: '每回合恢复#攻击的生命', rule: { eachTurn: 'heals' }, clip: 2007 },
  [Id.Stun]: { words: '眩晕', rule: { forbids: 'turn' }, clip: 2002 },
  [Id.Frozen]: { words: '冰冻', rule: { forbids: 'turn' }, clip: 2005 },
  [Id.Burning]: { words: '灼烧，每回合受到#攻击的伤害', rule: { eachTurn: 'hurts' }, clip: 2003 },
  [Id.Poisoned]: { words: '中毒，每回合受到#攻击的伤害', rule: { eachTurn: 'hurts' }, clip: 2004 },
  [Id.Silenced]: { words: '沉默，无法施放技能', rule: { forbids: 'skills' }, clip: 2010 },
  [Id.Bleeding]: { words: '流血，每回合受到#攻击的伤害', rule: { eachTurn: 'hurts' }, clip: 2008 },
  [Id.Invincible]: { words: '不受任何伤害', rule: { forbids: 'damage' }, clip: 2001 },
};

/**
 * Buff, exhibition and icon numbers all go through this, so that an effect row finds the icon row
 * of its state.
 */
const signOf = (id: number) => id - 100;
/**
 * Object keys come back as strings, hence `Number`. Keys that are whole numbers are also listed in
 * ascending order, not as written above.
 */
const states = Object.entries(STATES).map(([id, state]) => ({ id: Number(id), ...state }));

/**
 * A state without a clip, such as a raised defence, gets no `effectIds`. The icon's description
 * drops the `#`, as no percentage is known there: 攻击提升# becomes 攻击提升.
 */
export default defineTables({
  cfgSkillEffects: [
    { id: Id.Strike, type: STRUCK },
    { id: Id.Heal, type: UNMOVED },
    ...states.map(({ id, rule, clip }) => ({
      id,
      type: UNMOVED,
      buff: [signOf(id)],
      effectIds: clip ? [clip] : undefined,
      state: rule,
    })),
    ...[Id.Combo, Id.Counter, Id.Leech, Id.Revival].map(id => ({
      id,
      type: UNMOVED,
      exhibition: [signOf(id)],
    })),
    // Whoever strikes runs up to the dodger all the same.
    { id: Id.Dodge, type: STRUCK, exhibition: [signOf(Id.Dodge)] },
  ],
  cfgBuffIcon: states.map(({ id, words }) => ({
    id: signOf(id),
    icon: signOf(id),
    iconName: signOf(id),
    des: words.replace('#', ''),
  })),
});
