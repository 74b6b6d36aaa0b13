/*
 * Sets up the states in which the windows of this module can be sampled, as commands to run and
 * arguments to open with.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { DaNaoTianGong: DNTG } = LocationIds;
const OPEN = 'event act10301 20';
const args = () => ({ actId: 10301 });

/**
 * The reward window reads the floor from the service, so the entry has to be finished before the
 * arguments are handed over.
 */
async function onArrival() {
  await ServiceCenter.dntgService.tiangongEnter(4);
  return { second: 600 };
}

export default {
  [DNTG.DNTGMapUIView]: {
    first: { as: 'lv30', gm: [OPEN], args },
    top: { gm: [OPEN, 'tiangong 9 400'], args },
    dead: { gm: [OPEN, 'tiangong 3 0 600'], args },
    refusedClosed: args,
  },
  [DNTG.DNTGReviveView]: { dead: { gm: [OPEN, 'tiangong 3 0 600'] } },
  [DNTG.DNTGRiseRewardView]: { fourth: { gm: [OPEN, 'tiangong 3 120'], args: onArrival } },
  [DNTG.DNTGResultView]: { first: { gm: [OPEN, 'tiangong 9 400', 'event act10301 0'] } },
  [DNTG.DNTGRewardView]: { midway: { gm: [OPEN, 'tiangong 4 0'] } },
} satisfies WindowSamples;
