import { defineTables } from '../defineTables';
import { dark, dots, gated, On, over, run } from './dots';

/** Partners: merging, the line-up, awakening and bonds. */
export default defineTables({
  cfgRedBall: [
    ...over(100500, [100501, 100503, 100504, 100510]),
    ...gated(2020012, dots(100501, [On.HeroChanged])),
    ...dots(100503, [On.BattleListInfoChanged, On.HeroChanged, On.PropertyChange]),
    ...gated(2020011, over(100510, [100511, 100512], [On.HeroChanged])),
    ...dots([100502, 100504, 100511, 100512], [On.HeroChanged]),
    ...dark(...run(100521, 3)),
  ],
});
