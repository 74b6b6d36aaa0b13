import { Button } from '@/engine';
import { pressToScale } from './pressToScale';

/** A button that shrinks under the finger. Its x and y are its centre. */
export class SceleButtonRunTime extends Button {
  scaleTime = 100;

  constructor() {
    super();
    pressToScale(this, 0.85);
  }
}
