import type { PatternDefine } from '@/config/rows/pattern';
import type { ItemRef } from '@/core/const/items';
import { MaterialUtil } from '../bag/MaterialUtil';
import { type ItemRecord, UserMaterial } from '../bag/UserMaterial';
import { ServiceCenter } from '../ServiceCenter';
import { type SecondPro, strengthenPress } from './patternRules';

/** One owned pattern. */
export class UserPattern extends UserMaterial<PatternDefine> {
  stre = 0;
  secondPros: readonly SecondPro[] = [];

  /** Essence and coins for the next level, or for all that the bag allows; none at the top. */
  strengthenCost(isAuto = false): readonly ItemRef[] | undefined {
    const { materialContainer } = ServiceCenter.cfgService;
    return strengthenPress(materialContainer, this, MaterialUtil.getMeterialCount, isAuto ? undefined : 1)
      ?.cost;
  }

  override parse(record: ItemRecord & { stre?: number; secondPros?: readonly SecondPro[] }): this {
    this.stre = record.stre ?? 0;
    if (record.secondPros?.length) this.secondPros = record.secondPros;
    return super.parse(record);
  }
}
