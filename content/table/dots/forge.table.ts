import { ResourceId } from '@/core/const/items';
import { defineTables } from '../defineTables';
import { jewelId, PropsId } from '../ids';
import { dots, gated, On, over, run } from './dots';

/** A step needs its price, a hero on the seat, and room under the cap of the player's level. */
const STEP = [On.MaterialChanged, On.BattleListInfoChanged, On.UserLevelChange];

const JEWELS = run(1, 3).flatMap(kind => run(jewelId(kind, 1), 10));

/** Strengthening, refining, forging, washing and jewels. */
export default defineTables({
  cfgRedBall: [
    ...gated(3, over(100101, run(100102, 5))),
    ...gated(3002011, dots(100102, STEP, [ResourceId.Coin])),
    ...gated(3002012, dots(100103, STEP, [PropsId.RefineStone])),
    ...gated(3002013, dots(100104, STEP, [PropsId.ForgeStone])),
    ...gated(3002014, dots(100105, [On.MaterialChanged], [ResourceId.Wash, ResourceId.Gold])),
    ...gated(3002015, dots(100106, [On.MaterialChanged, On.BattleListInfoChanged])),
    // The seats' heads.
    ...dots(
      run(100107, 4),
      [...STEP, On.ForgeTypeChanged, On.ForgeWashLockCostChanged],
      [ResourceId.Coin, PropsId.RefineStone, PropsId.ForgeStone, ...JEWELS],
    ),
    ...dots(
      100111,
      [...STEP, On.ForgeTypeChanged, On.BattleListChanged],
      [ResourceId.Coin, PropsId.RefineStone, PropsId.ForgeStone],
    ),
    // The parts to wash.
    ...dots(
      run(100112, 8),
      [On.MaterialChanged, On.BattleListChanged, On.ForgeWashLockCostChanged],
      [ResourceId.Wash, ResourceId.Gold],
    ),
    ...over(100120, [100121]),
    ...dots(
      100121,
      [On.MaterialChanged, On.ForgeWashPartChanged, On.BattleListChanged, On.ForgeWashLockCostChanged],
      [ResourceId.Wash, ResourceId.Gold],
    ),
    // The parts to set with jewels, and the holes of the chosen one.
    ...dots(run(100122, 8), [On.MaterialChanged, On.BattleListChanged, On.BattleListInfoChanged]),
    ...dots(run(100130, 3), [
      On.MaterialChanged,
      On.BattleListChanged,
      On.ForgeJewelPartChanged,
      On.BattleListInfoChanged,
    ]),
    ...dots(100133, [On.MaterialChanged, On.BattleListChanged, On.BattleListInfoChanged]),
    ...over(100134, [100135]),
    ...dots(100135, [On.MaterialChanged, On.BattleListInfoChanged]),
  ],
});
