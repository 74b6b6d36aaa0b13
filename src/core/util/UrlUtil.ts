import { page } from '@/framework/adapter/platform/page';

export class UrlUtil {
  /** The parameters of the page's address. "+" stays a plus, as tokens contain it; a bare name has empty text. */
  static getURLSearchParam(): Record<string, string> {
    const pieces = page.query().slice(1).split('&').filter(Boolean);
    return Object.fromEntries(
      pieces.map(piece => {
        const [name, value = ''] = piece.split('=');
        return [name, decode(value)];
      }),
    );
  }
}

function decode(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
