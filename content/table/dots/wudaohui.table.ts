import { defineTables } from '../defineTables';
import { dots, On, over } from './dots';

/** The tournament's qualifying fights and flowers. */
export default defineTables({
  cfgRedBall: [
    ...over(900000, [900001, 900002]),
    ...dots(900001, [On.TimesChange, On.WuDaoHuiChange]),
    ...dots(900002, [On.WuDaoHuiChange]),
  ],
});
