/*
 * Finds the config row behind a wash line by the line's id, for WashedPiece to use; undefined when
 * none matches.
 */
import type { FabaoEquipDefine } from '@/config/rows/fabao';
import { WashedPiece, type WashLine, type WashRow } from '../equip/WashedPiece';
import { ServiceCenter } from '../ServiceCenter';

/** One owned piece of a magic treasure. */
export class UserFabaoEquip extends WashedPiece<FabaoEquipDefine> {
  washRowOf(line: WashLine): WashRow | undefined {
    return ServiceCenter.cfgService.materialContainer.getFabaoWashDefine(line.id)?.cfgData;
  }
}
