import { LANG } from '../text/LANG';

const MILLION = 1_000_000;

/** Large numbers shown with a unit. Digits are dropped, never rounded up. */
export class NumberUtil {
  /** From `threshold` up, the value in units of `divisor`; with two decimals where the threshold is a million or more. */
  static toDisplayNumber(value: number, threshold: number, divisor: number, unit: string): string {
    if (value < threshold) return String(value);
    if (threshold < MILLION) return Math.floor(value / divisor) + unit;
    return Math.floor((100 * value) / divisor) / 100 + unit;
  }

  /** From the threshold up (a million unless given), the value in whole ten-thousands. */
  static num2Str(value: number, withUnit = true, threshold = 0): string {
    if (value < (threshold || MILLION)) return String(value);
    return Math.floor(value / 10_000) + (withUnit ? LANG('Number.wang') : '');
  }

  static compare(a: number, b: number): number {
    return a - b;
  }
}
