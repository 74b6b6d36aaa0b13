/*
 * Lists sample states for the activity windows, by window and sample name, with the arguments to
 * open them with. Some samples also name an account or commands to run.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Activity } = LocationIds;
const [WELFARE, WONDERS, NOTHING_OPEN] = [70105, 70107, 70108];

/**
 * Builds a sample for the lv30 account. Further arguments become its commands in the order given,
 * so signIn moves the time on by a day twice.
 */
const page = (actEnterId: number, actId: number, ...gm: string[]) =>
  ({ as: 'lv30', gm, args: () => ({ actEnterId, actId }) }) as const;

export default {
  [Activity.ActivityFuliCommonListView]: {
    levels: page(WELFARE, 20401),
    tree: page(WELFARE, 21401),
    honour: page(WELFARE, 21501),
    signIn: page(WELFARE, 20201, 'time +1d', 'time +1d'),
  },
  [Activity.ActivityCommonListView]: {
    summons: () => ({ actEnterId: WONDERS, actId: 20701 }),
    tower: () => ({ actEnterId: WONDERS, actId: 20901 }),
    firstKills: page(WONDERS, 21101, 'firstkill 10000'),
    // Names an entrance without an actId.
    refused: () => ({ actEnterId: NOTHING_OPEN }),
  },
  [Activity.SevenDayMainView]: { full: () => ({}) },
  [Activity.JiuTianXuanNvView]: { full: () => ({}), fresh: { as: 'new' } },
} satisfies WindowSamples;
