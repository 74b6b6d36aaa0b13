import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { DaNaoTianGong: Havoc } = LocationIds;
const OPEN = 'event act10301 20';
const args = () => ({ actId: 10301 });

async function onArrival() {
  await new Promise<void>(done => ServiceCenter.dntgService.tiangongEnter(4, done, done));
  return { second: 600 };
}

export default {
  [Havoc.DNTGMapUIView]: {
    first: { as: 'lv30', gm: [OPEN], args },
    top: { gm: [OPEN, 'tiangong 9 400'], args },
    refusedClosed: args,
  },
  [Havoc.DNTGReviveView]: { dead: { gm: [OPEN, 'tiangong 3 0 600'] } },
  [Havoc.DNTGRiseRewardView]: { fourth: { gm: [OPEN, 'tiangong 3 120'], args: onArrival } },
  [Havoc.DNTGResultView]: { first: { gm: [OPEN, 'tiangong 9 400', 'event act10301 0'] } },
  [Havoc.DNTGRewardView]: { midway: { gm: [OPEN, 'tiangong 4 0'] } },
} satisfies WindowSamples;
