import type { FabaoUpgradeDefine } from '@/config/rows/fabao';
import { gradeTitle } from '@/config/rows/paths';
import type { msgFabao } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';
import { FABAO_SLOTS } from './fabaoRules';
import type { UserFabaoEquip } from './UserFabaoEquip';

/** The treasure of one seat. */
export class FabaoSeatInfo {
  level = 0;
  exp = 0;
  /** None until it is activated. */
  fabaoId: number | undefined;
  /** Slot to uid. */
  putonDict: Readonly<Record<number, number>> = {};

  constructor(readonly seatId: number) {}

  /** What the record leaves out stays as it is. */
  parse(record: msgFabao.Fabao): this {
    this.level = record.level;
    this.exp = record.exp;
    if (record.fabaoId) this.fabaoId = record.fabaoId;
    if (Object.keys(record.putonDict).length > 0) this.putonDict = record.putonDict;
    return this;
  }

  get gradePath(): string {
    return gradeTitle(this.level);
  }

  /** In slot order. */
  get pieces(): UserFabaoEquip[] {
    return FABAO_SLOTS.flatMap(slot => this.pieceIn(slot) ?? []);
  }

  /** The row of the level that is being filled; none at the top, or while it is not activated. */
  get openLevel(): FabaoUpgradeDefine | undefined {
    const row = ServiceCenter.cfgService.materialContainer.getFabaoUpgradeDefine(this.level);
    return this.fabaoId && row?.cfgData.max ? row : undefined;
  }

  pieceIn(slot: number): UserFabaoEquip | null {
    return ServiceCenter.fabaoEquipService.getFabaoEquipInfoByUid(this.putonDict[slot]);
  }
}
