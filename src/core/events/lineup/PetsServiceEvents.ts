import type { ItemRef } from '../../const/items';
import { eventName } from '../../GameEvent';
import type { JewelComposed } from '../equipment/JewelServiceEvents';

/** Sent on `PetService`. */
export const PetsServiceEvents = {
  PetMaterialChange: 'PetsServiceEvents.PetMaterialChange',
  PetUpgardeSelectChanged: 'PetsServiceEvents.PetUpgardeSelectChange',
  PetPutonEvent: 'PetsServiceEvents.PetPutonEvent',
  /** With the pet's uid. */
  PetRenameEvent: eventName<number>('PetsServiceEvents.PetRenameEvent'),
  PetUpgradeEvent: 'PetsServiceEvents.PetUpgradeEvent',
  PetGenguUpdateEvent: eventName<{ isUp: boolean }>('PetsServiceEvents.PetGenguUpdateEvent'),
  PetWuxinUpdateEvent: eventName<{ isUp: boolean }>('PetsServiceEvents.PetWuxinUpdateEvent'),
  PetZizhiWashEvent: eventName<{ zizhiHpmax: number; zizhiAtt: number; zizhiDef: number }>(
    'PetsServiceEvents.PetZizhiWashEvent',
  ),
  PetZizhiSaveEvent: eventName<{ uid: number }>('PetsServiceEvents.PetZizhiSaveEvent'),
  PetSkillEvent: 'PetsServiceEvents.PetSkillEvent',
  PetSelectItem: eventName<number>('PetsServiceEvents.PetSelectItem'),
  PetMergeEvent: eventName<{ uid: number; awards: readonly ItemRef[] }>('PetsServiceEvents.PetMergeEvent'),
  PetNeidanSelectItem: eventName<number>('PetsServiceEvents.PetNeidanSelectItem'),
  PetNeidanLearnResp: 'PetsServiceEvents.PetNeidanLearnResp',
  PetNeidanUpgradeResp: 'PetsServiceEvents.PetNeidanUpgradeResp',
  PetNeidanForgetResp: eventName<readonly ItemRef[]>('PetsServiceEvents.PetNeidanForgetResp'),
  PetEquipJewelPutOn: 'PetsServiceEvents.PetEquipJewelPutOn',
  PetEquipJewelPutOff: 'PetsServiceEvents.PetEquipJewelPutOff',
  PetEquipJewelCompose: eventName<JewelComposed>('PetsServiceEvents.PetEquipJewelCompose'),
  PetDanYaoUpdate: 'PetsServiceEvents.PetDanYaoUpdate',
  PetSelectChange: 'PetsServiceEvents.PetSelectChange',
  PetDecompose: eventName<{ awards: readonly ItemRef[] }>('PetsServiceEvents.PetDecompose'),
} as const;
