import { defineTables } from '../defineTables';
import { dots, On, over } from './dots';

/** The two cards and the function preview. */
export default defineTables({
  cfgRedBall: [
    ...over(210000, [210001, 210002]),
    ...dots([210001, 210002], [On.PropertyChange]),
    ...dots(210003, [On.PropertyChange, On.FunctionOpenRecivedChange, On.TargetTaskChange]),
  ],
});
