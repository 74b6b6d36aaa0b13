/*
 * Sample states for the draw windows, keyed by view and then by sample name. Most go through
 * sample(), which joins one shared gm list with the arguments that pick a tab. The explain view is
 * a bare function instead, so its rows are read from the config service only when it is called.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Activity } = LocationIds;

const gm = [
  ...[20601, 23001, 25001, 22101, 22201].map(actId => `activity ${actId} 100`),
  'give 120000037 90',
  'give 120000039 4',
  'give 100000015 2',
  'progress 10073 2500',
];
const sample = <Args extends object>(args: Args) => ({ gm, args: () => args });

export default {
  [Activity.ActTanBaoMainView]: {
    lucky: sample({}),
    lingxiao: sample({ tab: 1 }),
    jiutian: sample({ tab: 2 }),
  },
  [Activity.ActTanBaoExplainView]: {
    full: () => ({ listData: ServiceCenter.cfgService.activityContainer.getAct15ExplainDefines(1) }),
  },
  [Activity.Activity31MainView]: {
    first: sample({}),
    turntable: sample({ tab: 1 }),
    tasks: sample({ tab: 2 }),
  },
  [Activity.Activity33MainView]: {
    full: sample({}),
    refused: { gm: ['activity 25001 0'], args: () => ({}) },
  },
  [Activity.Act35MainView]: { full: sample({}) },
  [Activity.Act35TaskMainView]: {
    online: sample({}),
    packs: sample({ tab: 1 }),
    spending: sample({ tab: 2 }),
  },
  [Activity.Act36MainView]: { full: sample({}) },
} satisfies WindowSamples;
