import type { UserTalentDefine } from '@/config/rows/user';

/** Talent id to its level; one that was never learned has no entry. */
export type TalentLevels = Readonly<Record<number, number>>;

export type TalentObstacle = 'top' | 'prerequisite' | 'playerLevel' | 'points';

/** The first thing that keeps a talent from rising; none when it can. Client and world both go by it. */
export function talentObstacle(
  { cfgData: { id, pre, userLv, cost } }: UserTalentDefine,
  player: { levels: TalentLevels; playerLevel: number; points: number },
): TalentObstacle | undefined {
  const level = player.levels[id] ?? 0;
  if (level >= userLv.length) return 'top';
  if (pre && !player.levels[pre]) return 'prerequisite';
  if (player.playerLevel < userLv[level]) return 'playerLevel';
  return player.points < cost[level] ? 'points' : undefined;
}
