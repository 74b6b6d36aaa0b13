import { defineTables } from '../defineTables';
import { dots, On } from './dots';

/** A bounty task to start or to claim. */
export default defineTables({
  cfgRedBall: [...dots(700301, [On.OfferTaskChange])],
});
