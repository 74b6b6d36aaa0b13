/*
 * Finds the row behind a wash line of seat equipment in the forge tables; parsing and lock state
 * are inherited.
 */
import type { EquipDefine } from '@/config/rows/equip';
import { ServiceCenter } from '../ServiceCenter';
import { WashedPiece, type WashLine, type WashRow } from './WashedPiece';

/** One owned piece of seat equipment. */
export class UserEquip extends WashedPiece<EquipDefine> {
  washRowOf(line: WashLine): WashRow | undefined {
    return ServiceCenter.cfgService.forgetContainer.getEquipWashById(line.id)?.cfgData;
  }
}
