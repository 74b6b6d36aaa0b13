/*
 * Keeps the equipment of pets: the pieces a role owns, the wash lines on them, and which piece
 * sits on which shared part. A part stores only the uid of its piece, so the gains are found by
 * going from part to piece to table row. Washing hooks into the creation of a piece, while
 * strengthening belongs to the part and stays there when the piece is exchanged.
 */
import type { Properties } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, Quality } from '@/core/const/items';
import { msgPet } from '@/generated/messages';
import { strengthened } from '@/services/pet/equipRules';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';
import { Pieces } from '../equipment/Pieces';
import { addSmeltable } from '../equipment/smelting';
import { type Washed, Washing } from '../equipment/Washing';

interface PetPart {
  petequipUid?: number;
  equipStre?: number;
  jewelDict?: Record<number, number>;
}

/** Every star adds one. */
const LINES_WITHOUT_STARS = 2;

export const petWashing = new Washing({
  // Pieces of the same quality and wear level share one pool of wash rows. The id must have a
  // table row, or the destructuring throws.
  rows(role, id) {
    const { qual, wearLv } = petEquipRow(role, id)!;
    return role.tables.materialContainer.petEquipWashMap.where({ qual, wearLv }).map(row => row.cfgData);
  },
  lines(role, id) {
    const { qual, star } = petEquipRow(role, id)!;
    // An orange piece with 3 stars has 2 + 3 = 5 lines; below orange the stars do not matter and
    // there are none.
    return qual >= Quality.Orange ? LINES_WITHOUT_STARS + star : 0;
  },
  cost: (role, id) => petEquipRow(role, id)?.washCost?.[0],
  surcharges: GameConst.pet_equip_wash_cost,
});

export const petEquips = new Pieces<Washed>('petEquips', {
  kind: MaterialType.PetEquip,
  fresh: (role, id) => petWashing.born(role, id),
  push: (role, petequips) => role.push(msgPet.SCPetequipChange, { petequips }),
});

/** The four parts that all pets share, as they travel. */
export const petParts = roleState(
  'petParts',
  (): Record<number, PetPart> => Object.fromEntries(GameConst.pet_equip_streng_order.map(part => [part, {}])),
);

/**
 * Accepts a missing id so that callers can pass `piece?.id` unchecked, and then check the row.
 */
export function petEquipRow(role: Role, id: number | undefined) {
  return role.tables.materialContainer.getPetEquipDefine(id)?.cfgData;
}

export function isOnPets(role: Role, uid: number): boolean {
  return Object.values(petParts(role)).some(part => part.petequipUid === uid);
}

/** The worn pieces, their strengthening and their wash lines. A bare part's level gives nothing. */
export function petEquipGains(role: Role): Properties[] {
  return Object.values(petParts(role)).flatMap(({ petequipUid, equipStre = 0 }) => {
    const piece = petEquips.get(role, petequipUid);
    const row = petEquipRow(role, piece?.id);
    if (!piece || !row) return [];
    const lines = (piece.wash ?? []).flatMap(({ id, val }): Properties[] => {
      // A line whose wash row is gone or names no property is dropped, without losing the piece's
      // other gains.
      const key = role.tables.materialContainer.getPetEquipWashDefine(id)?.cfgData.prop;
      return key ? [{ [key]: val }] : [];
    });
    return [row, strengthened(row, equipStre), ...lines];
  });
}

addSmeltable(petEquips, isOnPets);
