import { Image } from '@/engine';
import { pressToScale } from './pressToScale';

/** A picture that can be pressed: it swells a little under the finger. Its x and y are its centre. */
export class SceleImageRunTime extends Image {
  scaleTime = 80;

  constructor() {
    super();
    pressToScale(this, 1.05);
  }

  /** After each click the picture takes no other for `ms` milliseconds. */
  setButtonCD(ms: number): void {
    this.clickCooldown = ms;
  }
}
