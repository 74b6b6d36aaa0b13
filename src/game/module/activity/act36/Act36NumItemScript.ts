import { Digits, node, Script } from '@/engine';

/** One digit on a reel of the fortune draw. */
export class Act36NumItemScript extends Script {
  font = node(Digits);

  setValue(digit: number): void {
    this.font.value = String(digit);
  }
}
