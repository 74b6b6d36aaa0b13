import { EQUIP_PARTS } from '@/core/const/items';
import { msgSeat } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';

/** One of a seat's eight parts. Its levels belong to the seat and stay when the worn piece changes. */
export type EquipPartInfo = msgSeat.Parts;

/** One seat of the lineup, as the last reply told it. It is replaced whole, never patched. */
export class FighterInfo {
  battleIndex = 0;
  /** None on an empty seat; 0 is the player's own character. */
  heroUid: number | undefined;
  /** By `EquipPart`; all eight are there, whatever the wire left out. */
  partDictInfo: Readonly<Record<number, EquipPartInfo>> = {};
  /** None before the first step. */
  vein: number | undefined;
  xinfaDict: Readonly<Record<number, msgSeat.Xinfa>> = {};
  medicineDict: Readonly<Record<number, number>> = {};
  patternUids: readonly number[] = [];
  patternPower = 0;

  parseJson(seat: msgSeat.Seat): this {
    this.battleIndex = seat.id;
    this.heroUid = Object.hasOwn(seat, 'heroUid') && seat.heroUid >= 0 ? seat.heroUid : undefined;
    this.partDictInfo = Object.fromEntries(
      EQUIP_PARTS.map(part => [part, seat.partsDict[part] ?? msgSeat.Parts.create()]),
    );
    this.vein = Object.hasOwn(seat, 'vein') ? seat.vein : undefined;
    this.xinfaDict = seat.xinfaDict;
    this.medicineDict = seat.medicineDict;
    this.patternUids = seat.patternUids;
    this.patternPower = seat.patternPower;
    return this;
  }

  /** In part order. */
  get onlineEquipUids(): number[] {
    return EQUIP_PARTS.map(part => this.getEquip(part)).filter(uid => uid > 0);
  }

  /** The uid of the piece worn on a part; 0 for none. */
  getEquip(part: number): number {
    return this.partDictInfo[part]?.equipUid ?? 0;
  }

  getEquipPartInfo(part: number): EquipPartInfo {
    return this.partDictInfo[part];
  }

  /** The part on which an owned piece would be worn. */
  getPartInfoByEUid(equipUid: number): EquipPartInfo | undefined {
    const piece = ServiceCenter.equipService.getUserMaterialByUnique(equipUid);
    return piece ? this.partDictInfo[piece.define.part()] : undefined;
  }

  getLingxiao(part: number): msgSeat.Lingxiao | undefined {
    return this.partDictInfo[part]?.lingxiao;
  }

  getLeiming(part: number): msgSeat.Leiming | undefined {
    return this.partDictInfo[part]?.leiming;
  }
}
