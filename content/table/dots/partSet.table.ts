/*
 * Hangs four leaves under each of three gated parents. The function id sits on the parent rows
 * alone, and the leaves get their events from one shared list.
 */
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { dots, gated, On, over, run } from './dots';

/**
 * The last row's run of eight covers the children of both 100213 and 100214.
 */
const SEAT = [On.MaterialChanged, On.BattleListChanged, On.FabaogEquipIdxChanged, On.BattleListInfoChanged];

/** God, lingxiao and leiming equipment, seat by seat. */
export default defineTables({
  cfgRedBall: [
    ...gated(2000022, over(100206, run(100326, 4))),
    ...dots(run(100326, 4), [...SEAT, On.UserEquipPackChange, On.UserLevelChange], [PropsId.GodFragment]),
    ...gated(2000019, over(100213, run(100330, 4))),
    ...gated(2000020, over(100214, run(100334, 4))),
    ...dots(run(100330, 8), SEAT),
  ],
});
