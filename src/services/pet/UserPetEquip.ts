import type { PetEquipDefine } from '@/config/rows/pet';
import { WashedPiece, type WashLine, type WashRow } from '../equip/WashedPiece';
import { ServiceCenter } from '../ServiceCenter';

/** One owned piece of pet equipment. */
export class UserPetEquip extends WashedPiece<PetEquipDefine> {
  washRowOf(line: WashLine): WashRow | undefined {
    return ServiceCenter.cfgService.materialContainer.getPetEquipWashDefine(line.id)?.cfgData;
  }
}
