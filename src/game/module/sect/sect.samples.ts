/*
 * Gives the sect windows named samples to be opened with: a sample is either a function that
 * yields the window's arguments or an object that says which account opens it, with optional gm
 * commands and arguments.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { GUARD, SectTab } from '@/core/const/sect/sect';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { Sect } = LocationIds;
const asItIs = () => ({});
/**
 * These windows turn away a player without a sect, so `refused` opens them as the account that has
 * none.
 */
const forMembers = { full: asItIs, midway: { as: 'lv30' }, refused: { as: 'new' } } as const;

export default {
  [Sect.SectMainView]: {
    hall: asItIs,
    midway: { as: 'lv30' },
    members: () => ({ tab: SectTab.Members }),
    guard: () => ({ tab: SectTab.Guard }),
    list: () => ({ tab: SectTab.List }),
    stranger: { as: 'new' },
  },
  [Sect.SectCreateView]: { full: asItIs },
  [Sect.SectApplySetView]: { full: asItIs },
  [Sect.SectNoticeView]: { full: asItIs },
  [Sect.SectShopView]: { full: asItIs },
  [Sect.SectPartyView]: forMembers,
  [Sect.SectBeastView]: forMembers,
  [Sect.SectTreasuryView]: forMembers,
  [Sect.SectTaskView]: forMembers,
  [Sect.SectGuardMapUIView]: {
    full: { gm: [`activity ${GUARD.activity} 1`], args: () => ({ actId: GUARD.activity }) },
    refused: { as: 'new', args: () => ({ actId: GUARD.activity }) },
  },
  [Sect.SectGuardRewardView]: { full: asItIs },
} satisfies WindowSamples;
