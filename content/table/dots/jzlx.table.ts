import { defineTables } from '../defineTables';
import { dark, dots, On, over } from './dots';

/** The sects' war for the cities. */
export default defineTables({
  cfgRedBall: [
    ...over(620000, [620001], [On.JZLXChange, On.TimesChange]),
    ...dots(620001, [On.JZLXChange]),
    ...dark(620002),
  ],
});
