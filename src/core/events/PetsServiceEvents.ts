import { eventName } from '../GameEvent';
import type { JewelComposed } from './JewelServiceEvents';

/** Sent on `PetService`. */
export const PetsServiceEvents = {
  PetMaterialChange: 'PetsServiceEvents.PetMaterialChange',
  PetUpgardeSelectChanged: 'PetsServiceEvents.PetUpgardeSelectChange',
  PetPutonEvent: 'PetsServiceEvents.PetPutonEvent',
  PetRenameEvent: 'PetsServiceEvents.PetRenameEvent',
  PetUpgradeEvent: 'PetsServiceEvents.PetUpgradeEvent',
  PetGenguUpdateEvent: 'PetsServiceEvents.PetGenguUpdateEvent',
  PetWuxinUpdateEvent: 'PetsServiceEvents.PetWuxinUpdateEvent',
  PetZizhiWashEvent: 'PetsServiceEvents.PetZizhiWashEvent',
  PetZizhiSaveEvent: 'PetsServiceEvents.PetZizhiSaveEvent',
  PetSkillEvent: 'PetsServiceEvents.PetSkillEvent',
  PetSelectItem: 'PetsServiceEvents.PetSelectItem',
  PetMergeEvent: 'PetsServiceEvents.PetMergeEvent',
  PetNeidanSelectItem: 'PetsServiceEvents.PetNeidanSelectItem',
  PetNeidanLearnResp: 'PetsServiceEvents.PetNeidanLearnResp',
  PetNeidanUpgradeResp: 'PetsServiceEvents.PetNeidanUpgradeResp',
  PetNeidanForgetResp: 'PetsServiceEvents.PetNeidanForgetResp',
  PetEquipJewelPutOn: 'PetsServiceEvents.PetEquipJewelPutOn',
  PetEquipJewelPutOff: 'PetsServiceEvents.PetEquipJewelPutOff',
  PetEquipJewelCompose: eventName<JewelComposed>('PetsServiceEvents.PetEquipJewelCompose'),
  PetDanYaoUpdate: 'PetsServiceEvents.PetDanYaoUpdate',
  PetSelectChange: 'PetsServiceEvents.PetSelectChange',
  PetDecompose: 'PetsServiceEvents.PetDecompose',
} as const;
