import { defineTables } from '../defineTables';
import { dots, On } from './dots';

/** Field battles left. */
export default defineTables({
  cfgRedBall: [...dots(610000, [On.TimesChange])],
});
