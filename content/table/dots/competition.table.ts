import { defineTables } from '../defineTables';
import { dots, On } from './dots';

/** A competition's reward to collect. */
export default defineTables({
  cfgRedBall: [...dots(630000, [On.CompetitionChange])],
});
