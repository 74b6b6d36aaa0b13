import { LANG } from '@/core/text/LANG';
import type { Label } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface RaceArgs {
  compId: number;
}

export const raceRow = (compId: number) =>
  ServiceCenter.cfgService.competitionContainer.competitionMap.get(compId)!;

/** The player's own place and score on the last leaderboard. */
export function showOwnStanding(labelRank: Label, labelScore: Label): void {
  const { mine } = ServiceCenter.competitionService;
  labelRank.text = mine?.rank ? LANG('common.rankdes', mine.rank) : LANG('common.wzwsb');
  labelScore.text = mine?.score ?? 0;
}
