/*
 * Samples of the limited activities' pages. All six share one view and one entrance, and only
 * actId picks the page.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const FIRST_SEASON = [30001, 30002, 30003, 30004, 30005, 30006];
/**
 * Every page starts the whole season, not just its own activity.
 */
const gm = [...FIRST_SEASON.map(actId => `activity ${actId} 120`), 'progress 10075 30', 'progress 20602 12'];

const page = (actId: number) => ({ as: 'lv30', gm, args: () => ({ actEnterId: 70130, actId }) }) as const;

export default {
  [LocationIds.Activity.ActivityCommonListView]: {
    limitedLogin: page(30001),
    limitedBoss: page(30002),
    limitedGifts: page(30003),
    limitedExchange: page(30004),
    limitedTotals: page(30005),
    limitedHunts: page(30006),
  },
} satisfies WindowSamples;
