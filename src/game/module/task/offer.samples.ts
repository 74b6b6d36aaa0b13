/*
 * Supplies the dispatch window with a sample bounty, read from the service only when the sample is
 * called for.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

export default {
  [LocationIds.Task.OfferDispatchView]: {
    first: () => ({ task: ServiceCenter.taskService.getOfferTasks()[0] }),
  },
} satisfies WindowSamples;
