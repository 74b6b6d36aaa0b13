import { propertyIcon, propertyText } from '@/config/rows/properties';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, Script } from '@/engine';

export interface PropertyLine {
  /** The property, which gives the line its sign and its name. */
  key: string;
  /** In place of the property's own. */
  name?: string;
  /** Two numbers also show their difference. */
  now: number | string;
  /** None at the top. */
  next?: number | string;
}

/** One line of `PropertyRowsScript`. */
export class PropertyLineScript extends Script {
  imageSign = node(Image);
  labelKey = node(Label);
  labelNow = node(Label);
  labelNext = node(Label);
  imageTrend = node(Image);
  labelGain = node(Label);

  show({ key, name = LANG(key), now, next }: PropertyLine): void {
    this.imageSign.skin = propertyIcon(key);
    this.labelKey.text = name;
    const told = (value: number | string) => (typeof value === 'number' ? propertyText(key, value) : value);
    this.labelNow.text = told(now);
    const gain = typeof now === 'number' && typeof next === 'number' ? next - now : 0;
    const colour = gain < 0 ? onPaper.bad : onPaper.good;
    this.labelNext.text = next === undefined ? LANG('common.maxlevel') : told(next);
    this.labelNext.color = next === undefined || next === now ? onPaper.quiet : colour;
    this.imageTrend.visible = this.labelGain.visible = gain !== 0;
    this.imageTrend.skin = gain < 0 ? 'atlas/common/arrow-down.png' : 'atlas/common/arrow-up.png';
    this.labelGain.text = told(Number(Math.abs(gain).toFixed(2)));
    this.labelGain.color = colour;
  }
}
