/*
 * Registers the pet windows: the main, renaming and training screens as dialogs, closed by their
 * own buttons, and the rest as popups, which a tap beside them closes too.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { PET_FUNCTION } from '@/core/const/lineup/pet';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { Pet } = LocationIds;

/**
 * The path of the main window would give the name `pet.PetsMainView`, so its row sets
 * `pet.PetMainView` itself.
 */
export default defineTables({
  cfgLocation: [
    dialog(Pet.PetMainView, 'pet/PetsMainView', {
      name: 'pet.PetMainView',
      funId: PET_FUNCTION,
      sound: 'hit.mp3',
    }),
    dialog(Pet.PetReNameView, 'pet/PetReNameView'),
    dialog(Pet.PetGenGuTrainView, 'pet/PetGenGuTrainView'),
    dialog(Pet.PetWuXingTrainView, 'pet/PetWuXingTrainView'),
    popup(Pet.PetShowView, 'pet/PetShowView'),
    popup(Pet.PetMergeView, 'pet/PetMergeView'),
    popup(Pet.PetMergeSelectView, 'pet/PetMergeSelectView'),
    popup(Pet.PetMergePreView, 'pet/PetMergePreView'),
    popup(Pet.PetEquipJinJieSelectView, 'pet/PetEquipJinJieSelectView'),
    popup(Pet.PetNeidanSelectView, 'pet/PetNeidanSelectView'),
    popup(Pet.PetNeidanUpgradeView, 'pet/PetNeidanUpgradeView'),
  ],
});
