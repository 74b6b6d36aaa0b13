import { defineTables } from '../defineTables';
import { dots, On, over } from './dots';

/** Today's worship. */
export default defineTables({
  cfgRedBall: [...over(800100, [800101]), ...dots(800101, [On.WorshipChange])],
});
