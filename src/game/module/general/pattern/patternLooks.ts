/*
 * Holds what several pattern windows need to present a pattern: its title, second properties, suit
 * skills, a padded grid and the way to its card. The functions keep no state and read tables
 * through ServiceCenter when called.
 */
import { propertyText } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { LocationUtil } from '@/game/view/LocationUtil';
import { secondValue } from '@/services/pattern/patternRules';
import type { UserPattern } from '@/services/pattern/UserPattern';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { PatternWearer } from './PatternWearer';

export const titleOf = ({ define, stre }: UserPattern) => `${define.cfgData.name}+${stre}`;

/** Each with its row's base value. */
export function secondLines({ secondPros }: UserPattern) {
  return secondPros.map(({ proId }) => {
    const { key, isRatio, value } = secondValue(ServiceCenter.cfgService.materialContainer, {
      proId,
      level: 0,
    });
    // Ratios are rounded to whole percents, so 0.04 becomes +4%; other values take the text form
    // of their property.
    return isRatio
      ? { key, name: LANG(`fb${key}R`), now: `+${Math.round(100 * value)}%` }
      : { key, name: LANG(key), now: `+${propertyText(key, value)}` };
  });
}

/** The skills at ten and at twenty stars. */
export function suitSkills(suitId: number) {
  const { materialContainer, battleContainer } = ServiceCenter.cfgService;
  // The `!` requires a skill row for each id of the suit. Callers index the result by tier, so its
  // order matters.
  return materialContainer.getPatternSkillBySuitId(suitId).map(id => battleContainer.getSkillDefine(id)!);
}

/** With empty cells up to the size of the bag. */
export function padded(patterns: readonly UserPattern[]): (UserPattern | null)[] {
  // The larger number wins: 3 patterns in a bag of 600 give 600 cells, while 605 would give 605
  // and lose none.
  const length = Math.max(patterns.length, GameConst.zhanwen_pack_max);
  return Array.from({ length }, (_, index) => patterns[index] ?? null);
}

/**
 * The wearer travels as kind and seat, from which the card builds its own.
 */
export function showPatternInfo(data: UserPattern, { userOrPet: from, seat }: PatternWearer): void {
  LocationUtil.shared.showLocationView(LocationIds.General.PatternInfoView, { data, from, seat });
}
