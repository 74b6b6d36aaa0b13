import type { EquipDefine } from '@/config/rows/equip';
import type { PetEquipDefine } from '@/config/rows/pet';
import { PartCheck } from '@/core/const/equipment/equip';
import { MaterialType } from '@/core/const/items';
import type { WashedPiece } from '@/services/equip/WashedPiece';
import type { PartGrowth } from '@/services/hero/formulas';
import type { HoleRule } from '@/services/jewel/jewelRules';
import { ServiceCenter } from '@/services/ServiceCenter';

export type Wearable = WashedPiece<EquipDefine | PetEquipDefine>;

/** How windows are told whose equipment is meant: a seat's, or with the kind of pet equipment that of all pets. */
export interface WearerArgs {
  type: MaterialType;
  seatId?: number;
}

/** A piece that a change list offers to a wearer. */
export interface EquipChoice extends WearerArgs {
  uid: number;
}

/** What the shared windows ask of a seat and of the pets alike. */
export interface Wearer {
  piece(uid: number): Wearable | null;
  /** What it wears on a part, and the spare pieces for that part. */
  choices(part: number): Wearable[];
  isWorn(uid: number): boolean;
  growth(part: number): PartGrowth;
  holes(part: number): readonly HoleRule[];
  hasBetter(part: number): boolean;
  putOn(uid: number): void;
  takeOff(piece: Wearable): void;
}

export function wearerOf({ type, seatId = 0 }: WearerArgs): Wearer {
  return type === MaterialType.PetEquip ? pets() : seat(seatId);
}

function seat(seatId: number): Wearer {
  const { equipService: equips, battleListService: lineup, cfgService } = ServiceCenter;
  const record = () => lineup.getFighterInfoByIndex(seatId);
  return {
    piece: uid => equips.getUserEquipByUid(uid),
    choices: part =>
      [record()?.getEquip(part), ...equips.getEquipsOffLineByPart(part)].flatMap(
        uid => equips.getUserEquipByUid(uid) ?? [],
      ),
    isWorn: uid => equips.isEquipOnLine(uid),
    growth: part => record()?.getEquipPartInfo(part) ?? {},
    holes: part => cfgService.forgetContainer.getEquipJewelById(part)?.cfgData.jewel ?? [],
    hasBetter: part => lineup.checkEquipPartRed(seatId, part, PartCheck.Better),
    putOn: uid => lineup.seatPutOnEquip(seatId, uid),
    takeOff: piece => lineup.seatTakeOffEquip(seatId, piece.define.cfgData.stype),
  };
}

function pets(): Wearer {
  const { petEquipService: equips, cfgService } = ServiceCenter;
  return {
    piece: uid => equips.getUserPetEquip(uid),
    choices: part => equips.getAllEquipsByPart(part),
    isWorn: uid => equips.isPetEquipOnLine(uid),
    growth: part => equips.getEquipPart(part) ?? {},
    holes: part => cfgService.materialContainer.getPetEquipJewel(part)?.cfgData.jewel ?? [],
    hasBetter: part => equips.checkChangeEquip(part, PartCheck.Better),
    putOn: uid => equips.putOnPetEquip(uid),
    takeOff: piece => equips.PetEquipTakeoff(piece.uid),
  };
}
