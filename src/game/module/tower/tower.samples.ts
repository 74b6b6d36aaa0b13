/*
 * Names sample states for the tower windows, each with the arguments to open it by and, where it
 * matters, the account to play.
 */
import { TowerTab } from '@/core/const/adventure/tower';
import { LocationIds } from '@/core/const/LocationIds';
import { RankType } from '@/core/const/social/social';
import { daysLater } from '@/game/view/daysLater';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Tower } = LocationIds;

export default {
  [Tower.TowerMainView]: {
    // Without a tab in the arguments, the choice is left to the window's tabs.
    tongTian: () => ({}),
    star: daysLater(1, { tab: TowerTab.Star }),
    sumeru: () => ({ tab: TowerTab.Sumeru }),
    first: { as: 'new' },
  },
  [Tower.TongTianTowerRankView]: { tongTian: () => ({ rankId: RankType.Immortal }) },
  [Tower.TongTianTowerReward]: {
    full: () => ({ id: 180 }),
    locked: { as: 'new', args: () => ({ id: 1 }) },
  },
} satisfies WindowSamples;
