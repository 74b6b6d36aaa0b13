import { defineTables } from '../defineTables';
import { dots, On, over } from './dots';

/** The way on to the next chapter. */
export default defineTables({
  cfgRedBall: [
    ...over(100001, [100002, 100003]),
    ...dots(100002, [On.MainCopyChange, On.UserLevelChange]),
    ...dots(100003, [On.MainCopyChange]),
  ],
});
