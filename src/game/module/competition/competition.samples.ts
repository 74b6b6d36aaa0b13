/*
 * Gives sample arguments, and in places accounts and gm orders, for opening the competition
 * windows in a known state.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Competition } = LocationIds;
const gm = ['event comp1 600', `progress ${TaskType.GreatSummon} 25`];

export default {
  [Competition.CompetititonView]: {
    partners: { as: 'lv30', gm, args: () => ({ index: 0 }) },
    power: { gm: ['event comp9 600'], args: () => ({ index: 8 }) },
  },
  [Competition.CompetitionRankView]: {
    async full() {
      // The leaderboard of race 9 is awaited before the arguments are returned, so the window is
      // opened with that request already finished.
      await ServiceCenter.competitionService.leaderBoardCompetition(9, 1, 20);
      return { compId: 9 };
    },
  },
  [Competition.CompetitionRewardView]: { full: { as: 'lv30', gm, args: () => ({ compId: 1 }) } },
} satisfies WindowSamples;
