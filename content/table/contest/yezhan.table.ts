import { FIELD_FUNCTION, FIELD_WINDOW } from '@/core/const/contest/yezhan';
import { ResourceId } from '@/core/const/items';
import { TimesId } from '@/core/const/TimesId';
import { dailyTasks } from '../adventure/dailyTasks';
import { coins, coupons, resource } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId } from '../ids';
import { Rewards } from '../shared';

/** By difficulty: the share of the player's power that a target has. */
const MIGHTS = [0.45, 0.7, 0.95, 1.2];

const rewards = new Rewards(FIELD_WINDOW);

/** A day's wins in the middle pay about a hundred coupons. */
const grades = MIGHTS.map((might, index) => ({
  id: index + 1,
  might,
  reward: rewards.add(resource(ResourceId.Exp, 4000 + 2000 * index), coins(2000 + 1000 * index)),
  coupons: rewards.add(coupons(5 + 2 * index)),
}));

export default defineTables({
  cfgYezhan: grades,
  cfgReward: rewards.rows,
  ...dailyTasks({
    id: 3,
    name: '野战',
    way: JumpId.FieldBattle,
    open: FIELD_FUNCTION,
    counts: { frequency: TimesId.Yezhan },
    active: 2,
    max: 30,
    retrieve: { id: 3, cost: 2 },
    des: '与狭路相逢的修士一战，胜者可得经验与金券。',
    yields: [resource(ResourceId.Exp, 1), coupons(1)],
  }),
});
