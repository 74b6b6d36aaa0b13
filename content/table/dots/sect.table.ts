import { SectFunction } from '@/core/const/sect/sect';
import { defineTables } from '../defineTables';
import { dark, dots, gated, On, over } from './dots';

/** The sect, its treasury and the escort. */
export default defineTables({
  cfgRedBall: [
    ...gated(SectFunction.Sect, over(700103, [400100, 400300])),
    ...over(400100, [400101, 400102, 400301, 400104, 400105]),
    ...over(400301, [400103]),
    ...over(400103, [400202, 400203]),
    ...dots([400101, 400104, 400105, 400202, 400203], [On.SectRedChange]),
    ...gated(SectFunction.Beasts, dots(400102, [On.MaterialChanged, On.SectRedChange])),
    ...dots(400300, [On.ActivityChange]),
    ...dark(400201),
  ],
});
