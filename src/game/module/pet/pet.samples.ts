/*
 * Supplies named sets of arguments for opening the windows of the pet module. Entries that need
 * owned pets are functions, so the pet list is read when a sample is used and not when the module
 * loads.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Pet } = LocationIds;

const uids = () => ServiceCenter.petService.getUserPetList();
const deployed = () => ({ petUid: uids()[0] });
/**
 * Returns a function, as the entries below expect: core(10002, 6) yields the arguments of a level
 * 6 core in hole 0 once it is called.
 */
const core = (id: number, level: number) => () => ({ neidan: { id, level }, index: 0 });

/**
 * Copies the first owned pet and repeats three of its values under the keys id, t and prop. It
 * needs an account with at least one pet, since the lookup is asserted.
 */
function record() {
  const pet = ServiceCenter.petService.getUserPetByUid(uids()[0])!;
  return { ...pet, id: pet.materialId, t: pet.materialType, prop: pet.petProp };
}

export default {
  [Pet.PetMainView]: {
    full: () => ({}),
    long: { gm: Array.from({ length: 10 }, (_, index) => `give ${160101101 + 100 * index}`) },
    midway: { as: 'lv30' },
    refused: { as: 'new' },
  },
  [Pet.PetReNameView]: { full: () => ({ uid: uids()[0] }) },
  [Pet.PetGenGuTrainView]: { full: deployed, refused: () => ({ petUid: 0 }) },
  [Pet.PetWuXingTrainView]: { full: deployed },
  [Pet.PetShowView]: {
    full: () => ({ pet: record() }),
    // Written out by hand, so it needs no owned pet, with a three-digit level and a name of six
    // characters.
    long: () => ({
      pet: { id: 160102001, t: 7, n: 1, level: 199, grow: 1.5, nick: '六个字的名字', isHantai: true },
    }),
  },
  [Pet.PetMergeView]: { full: () => ({}) },
  [Pet.PetMergeSelectView]: { full: () => ({ uids: uids() }), empty: () => ({ uids: [] }) },
  [Pet.PetMergePreView]: { full: () => ({ mainPetUid: uids()[0], uid: uids()[2] }) },
  [Pet.PetNeidanSelectView]: { full: () => ({ ids: [20001, 20002, 20004, 20005, 20007, 20008] }) },
  [Pet.PetNeidanUpgradeView]: { full: core(10002, 6), plain: core(20003, 1), top: core(10004, 10) },
} satisfies WindowSamples;
