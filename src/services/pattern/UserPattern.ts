import type { PatternDefine } from '@/config/rows/pattern';
import type { ItemRef } from '@/core/const/items';
import { type ItemRecord, UserMaterial } from '../bag/UserMaterial';
import { ServiceCenter } from '../ServiceCenter';
import type { SecondPro } from './patternRules';

/** One owned pattern. */
export class UserPattern extends UserMaterial<PatternDefine> {
  stre = 0;
  secondPros: readonly SecondPro[] = [];

  /** Essence and coins for the next level; none at the top. */
  get strengthenCost(): readonly ItemRef[] | undefined {
    const key = `${this.define.cfgData.star}-${this.stre}`;
    return ServiceCenter.cfgService.materialContainer.getPatternStrengDefine(key)?.cost;
  }

  override parse(record: ItemRecord & { stre?: number; secondPros?: readonly SecondPro[] }): this {
    this.stre = record.stre ?? 0;
    if (record.secondPros?.length) this.secondPros = record.secondPros;
    return super.parse(record);
  }
}
