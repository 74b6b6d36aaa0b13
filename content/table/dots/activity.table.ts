import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { dots, gated, On, over, run } from './dots';

/** The entrances of timed activities, and the two soaring roads. */
export default defineTables({
  cfgRedBall: [
    ...dots(
      [300700, 300900, ...run(310001, 8), 640000, 650000, 660000, 680000, 680001, 680200, 690000, 690100],
      [On.ActivityChange],
    ),
    ...gated(10, dots(700106, [On.ActivityChange])),
    ...dots(300401, [On.ActivityChange, On.PropertyChange]),
    ...dots(300600, [On.ActivityChange, On.HeroChanged]),
    ...dots(300800, [On.MaterialChanged, On.ActivityChange], [PropsId.GreatHuntCharm, PropsId.HuntCharm]),
    ...dots(690200, [On.Act44Click, On.ActivityChange]),
    ...over(300501, [300502, 300503]),
    ...over(300503, [...run(300504, 4), 300515]),
    ...over(300508, [300509, 300510]),
    ...over(300510, run(300511, 4)),
    ...dots([300502, 300509], [On.ActivityChange]),
    ...dots([...run(300505, 3), ...run(300512, 3)], [On.ActivityChange, On.TargetTaskChange]),
    ...dots([300504, 300511], [On.ActivityChange, On.HeroChanged, On.TargetTaskChange]),
    ...dots(300515, [On.SoaringPsxkClick, On.ActivityChange]),
  ],
});
