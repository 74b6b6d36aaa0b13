/*
 * Sample openings for the bag's windows, keyed by location id. Those that need items in the bag
 * give them by commands first. Arguments are functions, so they are worked out when a sample is
 * opened and can look up uids that don't exist earlier.
 */
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { spareEquipment } from '@/services/bag/contents';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Equip, Package } = LocationIds;

/**
 * The number is 0 here, as the stack's view reads the owned count from the bag.
 */
const props = (id: number) => ({ t: MaterialType.Props, id, n: 0 });
const gift = (id: number) => ({ t: MaterialType.Gift, id, n: 3 });
/**
 * Throws if the bag holds no spare piece of the kind, so the account must own one or be given one
 * first.
 */
const spare = (type: MaterialType) => ({
  type,
  uid: spareEquipment().find(piece => piece.materialType === type)!.uid,
});

/** A lot, and two pieces each for pets, treasures, wings and mounts. */
const gm = [210100002, 170512030, 181511030, 190511003, 200613003].map(id => `give ${id} 2`);

export default {
  [Package.PackageMainView]: { full: { gm }, empty: { as: 'new' } },
  [Package.PackageItemShowView]: {
    full: () => ({ info: props(ResourceId.Wash) }),
    // An id meant to have no item behind it, for the refusal.
    refusedUnknown: () => ({ info: props(1) }),
  },
  [Package.PackageGiftShowView]: { full: () => ({ info: gift(130100001) }) },
  [Package.PackageGiftShowView2]: {
    full: () => ({ info: gift(ResourceId.HeroGift) }),
    three: () => ({ info: gift(130100006) }),
    grades: () => ({ info: gift(130310000) }),
    long: () => ({ info: gift(130200006) }),
  },
  [Package.PackageHeroMergeView]: {
    full: () => ({ info: props(120500013) }),
    empty: { as: 'new', args: () => ({ info: props(120500001) }) },
  },
  [Package.PackageMarketItemShowView]: {
    full: {
      gm,
      // Takes the first lot, which the commands above have put into the bag.
      args: () => ({
        info: {
          t: MaterialType.Market,
          id: ServiceCenter.marketService.getAllUserMarketItems()[0].uid,
          n: 0,
        },
      }),
    },
  },
  [Package.PackageEquipShowView]: {
    full: () => spare(MaterialType.Equip),
    treasure: { gm, args: () => spare(MaterialType.FabaoEquip) },
    // No piece is expected under uid 0, so the view closes itself on opening.
    refusedGone: () => ({ type: MaterialType.Equip, uid: 0 }),
  },
  [Equip.GiftQuickUseView]: { full: () => ({ material: gift(130100001) }) },
} satisfies WindowSamples;
