import { LANG } from '@/core/text/LANG';
import type { RichText } from '@/engine';

const NUMBERS = ['one', 'two', 'three', 'four', 'five', 'six'];

/** Fills the lines of a card with the texts "prefix.one", "prefix.two" and so on. */
export function showBenefits(lines: readonly RichText[], prefix: string): void {
  for (const [index, line] of lines.entries()) line.text = LANG(`${prefix}.${NUMBERS[index]}`);
}
