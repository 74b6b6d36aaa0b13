import { defineTables } from '../defineTables';
import { dots, gated, On, over, run } from './dots';

/** Meridians and mental arts. */
export default defineTables({
  cfgRedBall: [
    ...gated(2000014, over(100207, [100305, 100306])),
    ...gated(2000014, dots(100305, [On.MaterialChanged, On.BattleListInfoChanged])),
    ...gated(2000015, dots(100306, [On.MaterialChanged, On.BattleListInfoChanged])),
    ...dots(run(100301, 4), [On.MaterialChanged, On.BattleListInfoChanged, On.JingmaiTypeChanged]),
    ...dots(100425, [On.MaterialChanged, On.BattleListChanged, On.BattleListInfoChanged]),
    ...over(100308, [100310]),
    ...dots(
      [100309, 100310, 100605, 100606],
      [On.MaterialChanged, On.BattleListInfoChanged, On.XinfaIdxChanged],
    ),
  ],
});
