import { defineTables } from '../defineTables';
import { dots, On } from './dots';

/** Daily tasks, their boxes and what can be retrieved. */
export default defineTables({
  cfgRedBall: [
    ...dots(
      [309997, 309998, 310000],
      [On.MaterialChanged, On.HeroChanged, On.TimesChange, On.DailyTaskRecieveChange],
    ),
    ...dots(309999, [On.TimesChange, On.DailyTaskRecieveChange]),
  ],
});
