import { ColorConfig } from '@/core/const/ColorConfig';
import type { ItemRef } from '@/core/const/items';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { TipsScript } from './TipsScript';

const TEXT_COLOUR = ColorConfig.getColor(10)!;

/** The floating tip of the game: a text, or a gained item in the colour of its quality. */
export class TipsMaterialScript extends TipsScript {
  override setTips(text: string): void {
    super.setTips(text);
    this.textTips.color = TEXT_COLOUR;
  }

  /** Several stand in one line, in the colour of the finest. */
  setMaterial(...items: ItemRef[]): void {
    const known = items.flatMap(item => {
      const define = MaterialUtil.getMaterialCfg(item);
      if (!define) console.warn('No such item:', item);
      return define ? [{ ...define.cfgData, n: item.n }] : [];
    });
    this.setTips(known.map(({ name, n }) => `${name}  x${n}`).join('　'));
    const finest = Math.max(...known.map(({ qual }) => qual));
    this.textTips.color = MaterialUtil.getColorByQuality(finest) ?? TEXT_COLOUR;
  }
}
