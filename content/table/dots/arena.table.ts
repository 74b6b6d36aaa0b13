import { defineTables } from '../defineTables';
import { dots, gated, On } from './dots';

/** Challenges left. */
export default defineTables({
  cfgRedBall: [...gated(7000011, dots(700105, [On.TimesChange]))],
});
