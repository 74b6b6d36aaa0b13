import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { dots, gated, On, over } from './dots';

/** The treasure, experience and material copies. */
export default defineTables({
  cfgRedBall: [
    ...over(700102, [300203, 300304, 300305]),
    ...gated(7200013, over(300203, [300231])),
    ...dots(300231, [On.TimesChange, On.TreasureInfoChange]),
    ...dots(300232, [On.TreasureInfoChange]),
    ...gated(7200012, dots(300304, [On.TimesChange, On.MaterialChanged], [PropsId.ExpTicket])),
    ...gated(7200011, dots(300305, [On.TimesChange])),
  ],
});
