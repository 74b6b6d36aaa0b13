import { defineTables } from '../defineTables';
import { dots, gated, On, over } from './dots';

/** Catches left on the pet island. */
export default defineTables({
  cfgRedBall: [...over(700107, [680100]), ...gated(6000011, dots(680100, [On.TimesChange]))],
});
