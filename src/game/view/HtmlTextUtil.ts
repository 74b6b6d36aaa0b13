import { FontConfig } from '@/core/const/FontConfig';

export interface TextLook {
  color: string;
  fontSize: number;
  /** Makes the text a link. */
  href?: string;
  bold?: boolean;
  lineHeight?: number;
}

/** Markup for rich-text boxes. The text is markup too: what a player wrote goes through `escapeMarkup` first. */
export class HtmlTextUtil {
  static colorText(text: string, color: string): string {
    return `<p style='color:${color}'>${text}</p>`;
  }

  /** A stretch within a line. */
  static analytText(text: string, look: TextLook): string {
    return element('span', text, look);
  }

  /** A line of its own. */
  static analytLineText(text: string, look: TextLook): string {
    return element('p', text, look);
  }
}

function element(tag: string, text: string, look: TextLook): string {
  const { color, fontSize, href, bold = true, lineHeight = fontSize } = look;
  const style = [
    `color:${color}`,
    `font-size:${fontSize}px`,
    `line-height:${lineHeight}px`,
    `bold:${bold}`,
    `font-family:${FontConfig.DefaultFont}`,
  ].join(';');
  const link = href === undefined ? '' : ` href='${href}'`;
  return `<${tag} style='${style}'${link}>${text}</${tag}>`;
}
