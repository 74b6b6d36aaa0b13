import { Digits, node } from '@/engine';
import { PooledLabel } from './PooledLabel';

/** The number of a blow or a healing, in two rows of drawn characters: a word may stand before the digits. */
export class HurtLabelScript extends PooledLabel {
  clipPrefix = node(Digits);
  clipSuffix = node(Digits);

  setSkin(prefix: string, suffix = ''): void {
    this.clipPrefix.skin = prefix;
    this.clipSuffix.skin = suffix;
  }

  setSheet(prefix: string, suffix = ''): void {
    this.clipPrefix.sheet = prefix;
    this.clipSuffix.sheet = suffix;
  }

  setText(prefix: string, suffix = ''): void {
    this.clipPrefix.value = prefix;
    this.clipSuffix.value = suffix;
    this.clipSuffix.visible = suffix !== '';
  }
}
