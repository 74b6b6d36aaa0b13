import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { General } = LocationIds;

export default {
  [General.GeneralView]: { full: () => ({}), midway: { as: 'lv30' }, beginner: { as: 'new' } },
} satisfies WindowSamples;
