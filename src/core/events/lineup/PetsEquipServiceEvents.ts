/*
 * Names the events of pet equipment, three of which declare a payload: a list of numbers for
 * strengthening, the picked pieces for an advance, and the id and value pairs of a wash. The save
 * of a wash declares none.
 */
import { eventName } from '../../GameEvent';

/** The pieces that were picked for an entry of an advance's cost. */
interface Picked {
  /**
   * Only the uid is required, so fuller piece records fit as well.
   */
  datas: readonly { uid: number }[];
  /**
   * Tells which cost entry the pieces are for.
   */
  index: number;
}

/** Sent on `PetEquipService`. */
export const PetsEquipServiceEvents = {
  PetEquipPackUpdate: 'PetsEquipServiceEvents.PetEquipPackUpdate',
  PetEquipPartUpdate: 'PetsEquipServiceEvents.PetEquipPartUpdate',
  PetEquipPartSelectChanged: 'PetsEquipServiceEvents.PetEquipPartSelectChanged',
  PetEquipPutonEvent: 'PetsEquipServiceEvents.PetEquipPutonEvent',
  PetEquipStrengEvent: eventName<readonly number[]>('PetsEquipServiceEvents.PetEquipStrengEvent'),
  PetEquipJinJieSelectEvent: eventName<Picked>('PetsEquipServiceEvents.PetEquipJinJieSelectEvent'),
  PetEquipJinJieRespEvent: 'PetsEquipServiceEvents.PetEquipJinJieRespEvent',
  PetEquiWashRespEvent: eventName<readonly { id: number; val: number }[]>(
    'PetsEquipServiceEvents.PetEquiWashRespEvent',
  ),
  PetEquiWashSaveRespEvent: 'PetsEquipServiceEvents.PetEquiWashSaveRespEvent',
  PetEquiTakeOffEvent: 'PetsEquipServiceEvents.PetEquiTakeOffEvent',
} as const;
