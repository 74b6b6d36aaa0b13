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

  setMaterial(item: ItemRef): void {
    const define = MaterialUtil.getMaterialCfg(item);
    if (!define) {
      console.warn('No such item:', item);
      this.setTips('');
      return;
    }
    this.setTips(`${define.cfgData.name}  x${item.n}`);
    this.textTips.color = MaterialUtil.getColorByQuality(define.cfgData.qual) ?? TEXT_COLOUR;
  }
}
