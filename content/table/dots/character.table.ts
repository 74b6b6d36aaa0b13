import { ResourceId } from '@/core/const/items';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { dark, dots, gated, On, over, run } from './dots';

/** The character window: its tabs, the seats and what they wear, rebirth and pills. */
export default defineTables({
  cfgRedBall: [
    ...over(100201, run(100202, 4)),
    ...over(100202, [...run(100206, 7), ...run(100220, 4), 100238, 100215]),
    ...gated(2000011, dots(100203, [On.MaterialChanged, On.PropertyChange], [ResourceId.Talent])),
    ...dark(100208, 100209),
    ...dots(
      run(100220, 4),
      [
        On.BattleListChanged,
        On.BattleListInfoChanged,
        On.UserEquipPackChange,
        On.UserLevelChange,
        On.HeroChanged,
        On.MaterialChanged,
      ],
      [ResourceId.Exp, ResourceId.HeroExp, PropsId.RebirthPill],
    ),
    // Filled parts, empty parts, and the button that wears all.
    ...dots(
      [...run(100230, 8), ...run(101230, 9)],
      [On.BattleListChanged, On.BattleListInfoChanged, On.UserEquipPackChange, On.UserLevelChange],
    ),
    ...dots(200135, [On.PetEquipPackChanged, On.UserEquipPackChange]),
    ...over(100239, [102230, 102231], [On.BattleListChanged]),
    ...dots(102230, [On.MaterialChanged, On.UserLevelChange]),
    ...dots(102231, [On.MaterialChanged], [ResourceId.Exp]),
    ...dots([100240, 100241], [On.MaterialChanged, On.BattleListChanged]),
    ...gated(2000021, over(100238, run(100250, 4))),
    ...dots(run(100250, 4), [On.MaterialChanged, On.BattleListInfoChanged, On.UserLevelChange]),
    ...dots(run(100260, 6), [
      On.MaterialChanged,
      On.BattleListChanged,
      On.BattleListInfoChanged,
      On.PetChanged,
      On.UserLevelChange,
    ]),
  ],
});
