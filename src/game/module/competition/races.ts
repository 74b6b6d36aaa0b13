import { LANG } from '@/core/text/LANG';
import type { Label } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface RaceArgs {
  compId: number;
}

export const raceRow = (compId: number) =>
  ServiceCenter.cfgService.competitionContainer.competitionMap.get(compId)!;

/** The player's own place and score on the last leaderboard; nothing until it has come. */
export function showOwnStanding(labelRank: Label, labelScore: Label): void {
  const { mine } = ServiceCenter.competitionService;
  const place = mine?.rank ? LANG('common.rankdes', mine.rank) : LANG('common.wzwsb');
  labelRank.text = mine ? place : '';
  labelScore.text = mine ? mine.score : '';
}
