/*
 * Lists sample arguments with which the attire windows can be opened, keyed by window and then by
 * sample name. Arguments are given as functions, so they are worked out only when a sample is
 * used. Entries with `as: 'new'` open a tab for a different player, to show it with little or
 * nothing owned.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { AttireTab } from '@/core/const/lineup/attire';
import { AppearanceType } from '@/core/const/views';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { AttireMainView, AttireUpgradeView, AttireSuitInfoView } = LocationIds.Attire;

const on = (tab: AttireTab) => () => ({ tab });
/**
 * Reads `leadid` at the call, when the player's info must be loaded. With a `leadid` of 1, number
 * 4 gives 100 * 2 + 4 = 204.
 */
const ownLook = (number: number) => 100 * (ServiceCenter.playerService.userInfo.leadid + 1) + number;

export default {
  [AttireMainView]: {
    titles: on(AttireTab.Title),
    weapons: on(AttireTab.Weapon),
    clothes: on(AttireTab.Fashion),
    suits: on(AttireTab.Suit),
    spares: on(AttireTab.Resolve),
    noTitle: { as: 'new', args: on(AttireTab.Title) },
    noClothes: { as: 'new', args: on(AttireTab.Fashion) },
    noSuit: { as: 'new', args: on(AttireTab.Suit) },
    noSpares: { as: 'new', args: on(AttireTab.Resolve) },
  },
  [AttireUpgradeView]: {
    clothes: () => ({ id: ownLook(4), level: 2, type: AttireTab.Fashion }),
    refusedTop: () => ({ id: ownLook(1), level: 5, type: AttireTab.Weapon }),
  },
  [AttireSuitInfoView]: {
    weapon: () => ({ type: AppearanceType.Weapon, id: ownLook(7) }),
    clothes: () => ({ type: AppearanceType.Clothes, id: ownLook(2) }),
    mount: () => ({ type: AppearanceType.Mount, id: 5 }),
    spirit: () => ({ type: AppearanceType.Spirit, id: 7 }),
    refusedUnknown: () => ({ type: AppearanceType.Wing, id: 99 }),
  },
} satisfies WindowSamples;
