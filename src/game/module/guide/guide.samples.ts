/*
 * Supplies named sets of arguments with which the talk window and the opening story's map can be
 * opened on their own.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { mainScreen } from '@/game/view/mainScreen';
import type { WindowSamples } from '@/game/view/ViewArgs';

export default {
  [LocationIds.Guide.GuideTalkView]: {
    first: () => ({ round: 1, handler() {} }),
    last: () => ({ round: 10, handler() {} }),
  },
  [LocationIds.Battle.CGMapUIView]: { full: () => ({ endHandler: () => mainScreen()?.endOpeningStory() }) },
} satisfies WindowSamples;
