import type { PetEquipDefine } from '@/config/rows/pet';
import { WashedPiece, type WashedRecord, type WashLine, type WashRow } from '../equip/WashedPiece';
import { ServiceCenter } from '../ServiceCenter';

const MOST_STARS = 3;

/** One owned piece of pet equipment. */
export class UserPetEquip extends WashedPiece<PetEquipDefine> {
  /** Its locks are the server's alone, so a record without any takes them away. */
  override parse(record: WashedRecord): this {
    this.washLockIdxs = [];
    return super.parse(record);
  }

  canJinjie(): boolean {
    return (this.define.cfgData.mixId ?? 0) > 0;
  }

  isMaxStar(): boolean {
    return this.define.cfgData.star >= MOST_STARS;
  }

  washRowOf(line: WashLine): WashRow | undefined {
    return ServiceCenter.cfgService.materialContainer.getPetEquipWashDefine(line.id)?.cfgData;
  }
}
