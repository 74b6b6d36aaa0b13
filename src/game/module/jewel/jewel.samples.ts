/*
 * Supplies arguments for the jewel windows of changing, viewing and upgrading, among them jewels
 * at the top level and ones that a window should refuse.
 */
import { JewelComposeFrom, JewelOpenFrom } from '@/core/const/equipment/jewel';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';

const { ForgeJewelChangeView, ForgeJewelInfoView, ForgeJewelUpgradeView } = LocationIds.Forge;

/**
 * The level is added to the id, so level 5 gives 150002005. The result is a function, as the
 * samples expect.
 */
const attack = (level: number, composeType?: JewelComposeFrom) => () => ({
  jewelId: 150002000 + level,
  composeType,
});

export default {
  [ForgeJewelChangeView]: {
    full: () => ({ jewelStype: 2, openType: JewelOpenFrom.ForgeOpen }),
    empty: { as: 'new', args: () => ({ jewelStype: 1, openType: JewelOpenFrom.PetOpen }) },
  },
  [ForgeJewelInfoView]: {
    set: attack(5),
    top: attack(10),
    inBag: attack(8, JewelComposeFrom.PackCompose),
    refusedUnknown: attack(11),
  },
  [ForgeJewelUpgradeView]: {
    enough: attack(6),
    short: { as: 'new', args: attack(2, JewelComposeFrom.PackCompose) },
    refusedTop: attack(10, JewelComposeFrom.PackCompose),
  },
} satisfies WindowSamples;
