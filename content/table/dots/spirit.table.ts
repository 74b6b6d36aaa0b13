import { defineTables } from '../defineTables';
import { dots, gated, On } from './dots';

/** A spirit to win or to raise. */
export default defineTables({
  cfgRedBall: [...gated(2000016, dots(100210, [On.MaterialChanged]))],
});
