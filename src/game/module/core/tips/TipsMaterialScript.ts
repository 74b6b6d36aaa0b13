import { ColorConfig } from '@/core/const/ColorConfig';
import type { ItemRef } from '@/core/const/items';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { TipsScript, WIDEST_TEXT } from './TipsScript';

const TEXT_COLOUR = ColorConfig.getColor(10)!;
const GAP = '　';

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
    const texts = known.map(({ name, n }) => `${name}  x${n}`);
    this.setTips(texts.join(GAP));
    if (texts.length > 1 && this.textTips.width >= WIDEST_TEXT) {
      const half = Math.ceil(texts.length / 2);
      this.setTips(`${texts.slice(0, half).join(GAP)}\n${texts.slice(half).join(GAP)}`);
    }
    const finest = Math.max(...known.map(({ qual }) => qual));
    this.textTips.color = MaterialUtil.getColorByQuality(finest) ?? TEXT_COLOUR;
  }
}
