import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Activity } = LocationIds;
const [WELFARE, NOTHING_OPEN] = [70105, 70108];

export default {
  [Activity.ActivityFuliCommonListView]: {
    levels: { as: 'lv30', args: () => ({ actEnterId: WELFARE, actId: 20401 }) },
  },
  [Activity.ActivityCommonListView]: {
    levels: () => ({ actEnterId: WELFARE, actId: 20401 }),
    refused: () => ({ actEnterId: NOTHING_OPEN }),
  },
} satisfies WindowSamples;
