/*
 * Arguments to open the three item tooltips with, by location id and then by the name of the
 * sample.
 */
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { sampleItems } from './testing/sampleItems';

const { Material } = LocationIds;
const { stones, gift, bracers, helmet, petGear, fox } = sampleItems;

/**
 * Each sample is a function, so every call builds a fresh argument object around the item.
 */
export default {
  [Material.MaterialSimpleInfoView]: {
    full: () => ({ material: stones }),
    // A Resource, so the tooltip hides its owned box.
    empty: () => ({ material: { t: MaterialType.Resource, id: 100000015, n: 0 } }),
    long: () => ({ material: gift }),
    // Keeps the kind and count of the stones and swaps only the id.
    refusedUnknown: () => ({ material: { ...stones, id: 1 } }),
  },
  [Material.MaterialEquipSimpleInfoView]: {
    full: () => ({ material: bracers }),
    empty: () => ({ material: helmet }),
    long: () => ({ material: petGear }),
  },
  [Material.MaterialPetSimpleInfoView]: {
    full: () => ({ material: fox }),
    empty: () => ({ material: { ...fox, id: 160100101 } }),
    long: () => ({ material: { ...fox, id: 160101001 } }),
  },
} satisfies WindowSamples;
