import type { ItemDefine } from '@/config/rows/ItemDefine';
import { quaColors, quaColors2 } from '@/core/const/ColorConfig';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '../ServiceCenter';

interface Sortable {
  id: number;
  sort?: number;
}

type ItemKey = Pick<ItemRef, 't' | 'id'>;

const GLOWS: Readonly<Record<number, string | undefined>> = {
  [Quality.Purple]: 'dragonbone/common/purpletx.sk',
  [Quality.Orange]: 'dragonbone/common/orangetx.sk',
  [Quality.Red]: 'dragonbone/common/redtx.sk',
};

/** What every item view asks about item references and item rows. */
export class MaterialUtil {
  static readonly quaColors = quaColors;
  static readonly quaColors2 = quaColors2;

  /** Sorts rows, wrapped or raw, in place: by sort number, then by id. */
  static sortMaterial<Row extends Sortable | { cfgData: Sortable }>(rows: Row[], ascending = true): Row[] {
    const columns = (row: Sortable | { cfgData: Sortable }) => ('cfgData' in row ? row.cfgData : row);
    return rows.sort((first, second) => {
      const [a, b] = [columns(first), columns(second)];
      const order = MaterialUtil.compareWeight(a.sort ?? 0, b.sort ?? 0) || a.id - b.id;
      return ascending ? order : -order;
    });
  }

  static compareWeight(a: number, b: number): number {
    return a - b;
  }

  /** For dark backgrounds. */
  static getColorByQuality(quality: number): string | undefined {
    return quaColors[quality] || undefined;
  }

  /** For light backgrounds. */
  static getColorByQuality2(quality: number): string | undefined {
    return quaColors2[quality] || undefined;
  }

  /** The glow of an item's frame; none below purple. */
  static getMateralEffectByQuality(quality: number): string | undefined {
    return GLOWS[quality];
  }

  /** Where a washed attribute lies in its range, from 0 to 1. */
  static getAttributeVaule(value: number, min: number, max: number): number {
    return (value - min) / (max - min);
  }

  /** The grade of a washed attribute; 0 beyond its range. */
  static getAttributeQua(value: number, min: number, max: number): number {
    const ratio = MaterialUtil.getAttributeVaule(value, min, max);
    const grade = Object.entries(GameConst.equip_wash_prop_qual).find(([, ceiling]) => ceiling >= ratio);
    return grade ? Number(grade[0]) : 0;
  }

  static getQuaDes(quality: number): string {
    return LANG(`quades_${quality}`);
  }

  /** A new list: each entry of `b` is added to the first one of its item. Neither list is changed. */
  static mergeMaterials(a: readonly ItemRef[], b: readonly ItemRef[]): ItemRef[] {
    const merged = a.map(({ n, id, t }) => ({ n, id, t }));
    for (const { n, id, t } of b) {
      const same = merged.find(item => item.id === id && item.t === t);
      if (same) same.n += n;
      else merged.push({ n, id, t });
    }
    return merged;
  }

  static hasMaterialCount(items: readonly ItemRef[]): boolean {
    return items.every(item => MaterialUtil.getMeterialCount(item) >= item.n);
  }

  static getMeterialCount({ t, id }: ItemKey): number {
    return ServiceCenter.getMaterialService(t)?.getUserCountById(id) ?? 0;
  }

  static getMaterialCfg({ t, id }: ItemKey): ItemDefine | undefined {
    return ServiceCenter.getMaterialService(t)?.getMaterialById(id);
  }

  /** Whether a price in ingots can be paid, with diamonds standing in for those that are missing. */
  static goldCostEnough(cost: number): boolean {
    const held = (id: ResourceId) => ServiceCenter.resourceService.getUserCountById(id);
    return cost <= held(ResourceId.Gold) + held(ResourceId.Diamond) * GameConst.common_diamonds_to_gold;
  }

  static emptyGoldMaterial(): ItemRef {
    return { id: ResourceId.Gold, t: MaterialType.Resource, n: 0 };
  }
}
