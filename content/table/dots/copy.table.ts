import { defineTables } from '../defineTables';
import { dots, gated, On, over } from './dots';

/** The treasure, experience and material copies. */
export default defineTables({
  cfgRedBall: [
    ...over(700102, [300203, 300304, 300305]),
    ...gated(7200013, over(300203, [300231])),
    ...dots(300231, [On.TimesChange]),
    ...dots(300232, [On.TreasureInfoChange]),
    ...gated(7200012, dots(300304, [On.TimesChange])),
    ...gated(7200011, dots(300305, [On.TimesChange])),
  ],
});
