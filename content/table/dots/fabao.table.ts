/*
 * Declares the dots of one window as leaves with their own events, plus parents such as 100316,
 * which reaches its leaf 100323 through 100322. The event lists grow from one another, so an event
 * added to the smallest reaches nearly every leaf here.
 */
import { ResourceId } from '@/core/const/items';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { dots, gated, On, over, run } from './dots';

/**
 * Used as it stands for 100215 and spread into the longer lists.
 */
const OF_PIECES = [On.MaterialChanged, On.BattleListInfoChanged, On.EquipChange];
/**
 * Adds the line-up change.
 */
const OF_SEAT = [...OF_PIECES, On.BattleListChanged];

/** Magic treasures and their equipment. */
export default defineTables({
  cfgRedBall: [
    ...gated(2000017, dots(100215, OF_PIECES)),
    ...dots(run(100401, 4), [...OF_PIECES, On.JingmaiTypeChanged]),
    ...dots(100405, [...OF_SEAT, On.JingmaiTypeChanged, On.FabaogEquipIdxChanged]),
    ...dots([...run(100311, 4), ...run(100601, 4)], OF_SEAT),
    ...over(100315, [100318]),
    ...dots(100318, [On.MaterialChanged, On.BattleListChanged, On.BattleListInfoChanged], [PropsId.FabaoDew]),
    ...over(100316, [100322]),
    ...over(100322, [100323]),
    ...dots([...run(100319, 3), 100323, 100607], [...OF_SEAT, On.FabaogEquipIdxChanged]),
    ...over(100317, [100324]),
    ...over(100324, [100325]),
    ...dots(
      100325,
      [On.MaterialChanged, On.BattleListChanged, On.FabaogEquipIdxChanged],
      [120000000, ResourceId.Gold],
    ),
  ],
});
