import { LocationIds } from '@/core/const/LocationIds';
import { daysLater } from '@/game/view/daysLater';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { General } = LocationIds;

/** The mental arts open on the server's fourth day. */
const late = <Args>(args: Args) => daysLater(3, args);

export default {
  [General.GeneralMeridiansView]: { grown: late({}), bare: { as: 'new', args: () => ({}) } },
  [General.GeneralXinfaSkillView]: {
    active: late({ seatId: 0, xinfaId: 1 }),
    locked: late({ seatId: 0, xinfaId: 6 }),
  },
} satisfies WindowSamples;
