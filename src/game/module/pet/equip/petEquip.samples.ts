/*
 * Sample arguments for the window that selects advance fodder, one filled and one without pieces.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

export default {
  [LocationIds.Pet.PetEquipJinJieSelectView]: {
    full() {
      // Read when the sample is asked for; the bag needs two pieces, as the second is preselected.
      const equips = ServiceCenter.petEquipService.getUserMaterials();
      return { equips, num: 2, selectUids: [equips[1].uid], index: 0 };
    },
    empty: () => ({ equips: [], num: 1, selectUids: [], index: 1 }),
  },
} satisfies WindowSamples;
