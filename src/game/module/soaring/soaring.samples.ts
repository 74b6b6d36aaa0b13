/*
 * Names the arguments with which each pass window can be opened, some of them after commands that
 * first bring the game into a certain state.
 */
import { ROAD_INDEX } from '@/core/const/activity/soaring';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Soaring } = LocationIds;
const [actId, second] = [20101, 20103];
/**
 * The last number of the activity command is in hours: 1100 is 45 days and 20 hours.
 */
const atTheTop = ['pay 100401', 'soaring 11000 30', `activity ${second} 1100`];

export default {
  [Soaring.SoaringMainView]: {
    full: () => ({ actId }),
    tasks: { as: 'new', gm: ['progress 10003 9'], args: () => ({ actId, index: 3 }) },
    // An index opens the window on that tab; without one, as in full, the choice is left to the
    // window.
    road: () => ({ actId, index: ROAD_INDEX }),
    top: { gm: atTheTop, args: () => ({ actId, index: ROAD_INDEX }) },
    refused: () => ({}),
  },
  [Soaring.SoaringMainViewTwo]: { full: { gm: atTheTop, args: () => ({ actId: second, index: 1 }) } },
  [Soaring.SoaringBuyView]: { full: () => ({ actId }) },
  [Soaring.SoaringCardView]: { full: () => ({ actId: { actId } }) },
  [Soaring.SoaringStageView]: { full: () => [10020, 10020, actId], later: () => [10001, 10002, actId] },
} satisfies WindowSamples;
