import { CurrencyId } from '@/core/const/items';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { dots, On } from './dots';

/** Summoning, its score and its handbook. */
export default defineTables({
  cfgRedBall: [
    {
      id: 700101,
      children: [670000, 670001],
      events: [On.MaterialChanged, On.CallChange],
      eventsParam: [PropsId.SummonCharm, CurrencyId.Friendship],
    },
    ...dots([670000], [On.CallChange]),
    ...dots([670001], [On.CallChange, On.HeroChanged]),
  ],
});
