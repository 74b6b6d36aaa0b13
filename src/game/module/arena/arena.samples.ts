/*
 * Gives the arena's windows sample arguments to open with, for players of different progress.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TOURNAMENT_PAGES } from '../wudaohui/wudaohui.samples';

async function withLadder(): Promise<object> {
  const { arenaService } = ServiceCenter;
  // The ladder's pages read both answers from the service as they open, so they are fetched
  // beforehand.
  await arenaService.arenaQuery();
  await arenaService.arenaLeaderBoard();
  return {};
}

export default {
  [LocationIds.Arena.ArenaMainView]: {
    veteran: () => ({}),
    newcomer: { as: 'lv30', args: () => ({}) },
    ...TOURNAMENT_PAGES,
  },
  [LocationIds.Arena.ArenaRankView]: { ladder: withLadder },
} satisfies WindowSamples;
