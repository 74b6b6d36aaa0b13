/*
 * Opening states for previews of the island chart and the island map, with free catches and with
 * nets to pay.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { XuanWuDao } = LocationIds;
const NO_FREE_CATCHES = ['times 58 6'];

export default {
  [XuanWuDao.XuanWuDaoView]: { free: () => ({}), nets: { as: 'lv30', gm: NO_FREE_CATCHES } },
  [XuanWuDao.XuanWuDaoMapUIView]: {
    // The last digit of mapId follows the island: 3 goes with 27403, as 1 does with 27401.
    free: () => ({ id: 3, mapId: 27403 }),
    nets: { as: 'lv30', gm: NO_FREE_CATCHES, args: () => ({ id: 1, mapId: 27401 }) },
    refusedIsland: { as: 'lv30', gm: NO_FREE_CATCHES, args: () => ({ id: 5, mapId: 27405 }) },
  },
} satisfies WindowSamples;
