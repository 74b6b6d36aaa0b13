import { defineTables } from '../defineTables';
import { dots, gated, On, over, run } from './dots';

/** God weapons: their tabs, the skills of the shown one, its next grade. */
export default defineTables({
  cfgRedBall: [
    ...gated(2000018, over(100212, run(100291, 3))),
    ...dots(run(100291, 3), [On.MaterialChanged]),
    ...dots(run(100294, 5), [On.MaterialChanged, On.GodWeaponTabChange]),
  ],
});
