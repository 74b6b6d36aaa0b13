import { ColorConfig } from '@/core/const/ColorConfig';
import { FontConfig } from '@/core/const/FontConfig';
import { ResPath } from '@/core/const/ResPath';
import type { RichText } from '@/engine';

export class HtmlUtil {
  /** Gives a rich-text box the usual look of a message on paper. */
  static initHtml(box: RichText): RichText {
    box.wrap = true;
    box.width = 400;
    box.bold = true;
    box.font = FontConfig.DefaultFont;
    box.fontSize = FontConfig.DefaultSize;
    box.align = 'center';
    box.valign = 'middle';
    box.color = ColorConfig.getColor(21)!;
    return box;
  }

  /** The skeleton of a figure; the default one where there is no id. */
  static getShowAvatarUrl(id?: number | string): string {
    return `${ResPath.DragonboneBase}avatar/avatar_${id || 0}.sk`;
  }
}
