import { propertyIcon } from '@/config/rows/properties';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, Script } from '@/engine';

/** One property: its sign, its name and its value. */
export class PropertyItemScript extends Script {
  imageSign = node(Image);
  labelKey = node(Label);
  labelValue = node(Label);

  /** A property's key is also that of its name. */
  updateView(key: string, value: string | number, colon = ''): void {
    this.imageSign.skin = propertyIcon(key);
    this.labelKey.text = LANG(key) + colon;
    this.labelValue.text = value;
  }
}
