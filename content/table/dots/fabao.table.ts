import { ResourceId } from '@/core/const/items';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { dots, gated, On, over, run } from './dots';

/** Magic treasures and their equipment. */
export default defineTables({
  cfgRedBall: [
    ...gated(2000017, dots(100215, [On.MaterialChanged, On.BattleListInfoChanged])),
    ...dots(run(100401, 4), [On.MaterialChanged, On.BattleListInfoChanged, On.JingmaiTypeChanged]),
    ...dots(100405, [
      On.MaterialChanged,
      On.BattleListInfoChanged,
      On.JingmaiTypeChanged,
      On.FabaogEquipIdxChanged,
    ]),
    ...dots(
      [...run(100311, 4), ...run(100601, 4), 100607],
      [On.MaterialChanged, On.BattleListChanged, On.BattleListInfoChanged],
    ),
    ...over(100315, [100318]),
    ...dots(100318, [On.MaterialChanged, On.BattleListChanged], [PropsId.FabaoDew]),
    ...over(100316, [100322]),
    ...over(100322, [100323]),
    ...dots(
      [...run(100319, 3), 100323],
      [On.MaterialChanged, On.BattleListChanged, On.FabaogEquipIdxChanged],
    ),
    ...over(100317, [100324]),
    ...over(100324, [100325]),
    ...dots(
      100325,
      [On.MaterialChanged, On.BattleListChanged, On.FabaogEquipIdxChanged],
      [120000000, ResourceId.Gold],
    ),
  ],
});
