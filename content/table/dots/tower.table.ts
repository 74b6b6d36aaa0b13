import { defineTables } from '../defineTables';
import { dots, On } from './dots';

/** The free sweep. */
export default defineTables({
  cfgRedBall: [...dots(700104, [On.TimesChange])],
});
