import { defineTables } from '../defineTables';
import { dots, On, over } from './dots';

/** Gifts, messages and applications of friends. */
export default defineTables({
  cfgRedBall: [...over(300101, [300102, 300103]), ...dots([300102, 300103], [On.FriendChanged])],
});
