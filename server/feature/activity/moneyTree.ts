/*
 * Each request raises the day's counter, looks up the table row for that number, takes its price
 * if it has one, and grants coins by the player's level at a drawn rate. The counter is the whole
 * state, and a new day sets it back to zero.
 */
import { ActType } from '@/core/const/activity/activity';
import { ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ActivityKind } from '../../activities/ActivityKind';
import { feature } from '../../kit/feature';
import { pickByLots } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { grant, resource } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { pay } from '../../ledger/pay';
import { did } from '../../ledger/progress';

const tree = new ActivityKind(ActType.ActType23, {
  start: () => ({ num: 0 }),
  record: act23 => ({ act23 }),
});

/** So many shakes a day for coins: the first is free, and each may pay several times over. */
export default feature({
  activities: [tree],

  requests: [
    tree.answer(msgActivity.CSActivityAct23Buy, (role, state, { actId }) => {
      // The counter rises before the lookup, so with num at 0 the row ending in "-1" is read.
      // Where no row bears the number, the day's shakes are used up.
      const shake =
        role.tables.activityContainer.getAct23Define(`${actId}-${++state.num}`) ??
        refuse(ResultCode.NoTimesLeft);
      const { cost, crit } = shake.cfgData;
      if (cost) pay(role, [cost]);
      did(role, TaskType.MoneyTree);
      // Object.entries gives the rates as strings, hence Number; the value beside each rate is its
      // weight in the draw.
      const critRate = Number(pickByLots(Object.entries(crit), ([, lots]) => lots)[0]);
      return {
        critRate,
        awards: grant(role, [resource(ResourceId.Coin, shake.coinsAt(levelOf(role)))], critRate),
      };
    }),
  ],

  onNewDay: role =>
    tree.update(role, state => {
      state.num = 0;
    }),
});
