import { BASE_KEYS, GROW_KEYS, roundedUp } from '@/config/rows/properties';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { EquipPropItemScirpt } from './EquipPropItemScirpt';

type PieceRow = Partial<Record<(typeof BASE_KEYS)[number] | (typeof GROW_KEYS)[number], number>>;

/** A block whose lines may end in a bonus. */
export class EquipPropStrengItemScirpt extends EquipPropItemScirpt {
  override addPropDes(text: string, bonus = ''): void {
    this.addLine(this.words(text), ...(bonus ? [this.words(bonus, onPaper.good)] : []));
  }

  /** The base values of a piece of any kind, with what the strengthening of its part adds. */
  showBase({ cfgData: row }: { cfgData: PieceRow & { id: number } }, strengthenLevel = 0): void {
    for (const [index, key] of BASE_KEYS.entries()) {
      const bonus = roundedUp((row[GROW_KEYS[index]] ?? 0) * strengthenLevel);
      if (row[key])
        this.addPropDes(`${LANG(key)}:${row[key]}`, bonus ? `(${LANG('common.wzqianghua')}${bonus})` : '');
    }
  }
}
