import { defineTables } from '../defineTables';
import { dots, On } from './dots';

/** Tries left in the team dungeon. */
export default defineTables({
  cfgRedBall: [...dots(600000, [On.MaterialChanged, On.TimesChange])],
});
