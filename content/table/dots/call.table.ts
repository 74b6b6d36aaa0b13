import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { dots, On } from './dots';

/** Summoning, its score and its handbook. */
export default defineTables({
  cfgRedBall: [
    {
      id: 700101,
      children: [670000, 670001],
      events: [On.MaterialChanged],
      eventsParam: [PropsId.HuntCharm, 100000006],
    },
    ...dots([670000, 670001], [On.CallChange]),
  ],
});
