/*
 * Keeps the equipment pieces for pets and, for each shared part, the uid of the worn piece and its
 * jewels; a new piece has no data of its own.
 */
import { GameConst } from '@/core/const/GameConst';
import { MaterialType } from '@/core/const/items';
import { msgPet } from '@/generated/messages';
import { roleState } from '../kit/state';
import { Pieces } from './Pieces';
import { addSmeltable } from './smelting';

export const petEquips = new Pieces('petEquips', {
  kind: MaterialType.PetEquip,
  fresh: () => ({}),
  push: (role, petequips) => role.push(msgPet.SCPetequipChange, { petequips }),
});

/** The four parts that all pets share, as they travel. */
export const petParts = roleState(
  'petParts',
  (): Record<number, { petequipUid?: number; jewelDict?: Record<number, number> }> =>
    Object.fromEntries(GameConst.pet_equip_streng_order.map(part => [part, {}])),
);

// A bare part has no uid, so it matches no piece.
addSmeltable(petEquips, (role, uid) => Object.values(petParts(role)).some(part => part.petequipUid === uid));
