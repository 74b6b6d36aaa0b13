import type { UserTalentDefine } from '@/config/rows/user';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { ServiceCenter } from '@/services/ServiceCenter';

export const talentPoints = (n: number): ItemRef => ({ t: MaterialType.Resource, id: ResourceId.Talent, n });

/** Where the player stands with a talent. One that is not learned shows its first skill. */
export function talentState({ cfgData: { id, pre, skills, userLv, cost } }: UserTalentDefine) {
  const { cfgService, heroService } = ServiceCenter;
  const level = heroService.getUserHeroTalentDict(id);
  return {
    level,
    skill: cfgService.battleContainer.getSkillDefine(skills[Math.max(level - 1, 0)])!,
    prerequisite: cfgService.userContainer.getUserTalentInfo(pre),
    hasPrerequisite: !pre || heroService.getUserHeroTalentDict(pre) > 0,
    /** What the next level asks; none at the top. */
    next: level < userLv.length ? { playerLevel: userLv[level], points: cost[level] } : undefined,
  };
}
