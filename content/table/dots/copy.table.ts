import { CopyFunction } from '@/core/const/adventure/copy';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { dots, gated, On, over } from './dots';

/** The treasure, experience and material copies. */
export default defineTables({
  cfgRedBall: [
    ...gated(CopyFunction.Material, over(700102, [300203, 300304, 300305])),
    ...gated(CopyFunction.Treasure, over(300203, [300231])),
    ...dots(300231, [On.TimesChange, On.TreasureInfoChange]),
    ...dots(300232, [On.TreasureInfoChange]),
    ...gated(CopyFunction.Exp, dots(300304, [On.TimesChange, On.MaterialChanged], [PropsId.ExpTicket])),
    ...gated(CopyFunction.Material, dots(300305, [On.TimesChange])),
  ],
});
