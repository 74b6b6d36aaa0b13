import { LANG } from '@/core/text/LANG';
import { GeneralUtil } from '../hero/GeneralUtil';
import { ServiceCenter } from '../ServiceCenter';
import { type HoleRule, unmetCondition } from './jewelRules';

const LOCK_TEXTS = { level: 'pet.openleveldes', vip: 'equip_jewel_unlock1', reborn: 'equip_jewel_unlock2' };

/**
 * One bag pays for the jewels of all: what is set or taken out decides the price of the next merge. Two holes have
 * nothing to do with one another.
 */
export const JEWELS = ['jewels'] as const;
export const oneHole = (wearer: number, part: number, hole = 0) => [...JEWELS, wearer, part, hole] as const;
/** They wear one set between them. The other wearers are the seats, from 0. */
export const PETS = -1;

function lackOf(rule: HoleRule) {
  const { level, vip } = ServiceCenter.playerService.userInfo;
  return unmetCondition(rule, { level, vip, reborn: rule.reborn ? GeneralUtil.getPlayerReborn(level) : 0 });
}

export function isHoleOpen(rule: HoleRule): boolean {
  return lackOf(rule) === undefined;
}

/** What the player still lacks for a hole; nothing once it is open. */
export function lockTextOf(rule: HoleRule): string | undefined {
  const lack = lackOf(rule);
  return lack && LANG(LOCK_TEXTS[lack], rule[lack]);
}
