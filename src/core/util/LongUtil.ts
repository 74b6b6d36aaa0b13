import { MathUtil } from './MathUtil';

/** A 64-bit integer, whole or in its two halves. */
export type Long = number | { high: number; low: number };

export class LongUtil {
  static getLong64(value: Long): number {
    return typeof value === 'number' ? value : MathUtil.to64From32(value.low >>> 0, value.high);
  }
}
