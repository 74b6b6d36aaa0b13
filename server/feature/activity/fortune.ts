import { ActType } from '@/core/const/activity/activity';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { msgActivity } from '@/generated/messages';
import { ActivityKind } from '../../activities/ActivityKind';
import { anew, DrawLog, today } from '../../activities/draws';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { between } from '../../kit/random';
import { grant, resource, rewardItems } from '../../ledger/grant';
import { countOf, pay } from '../../ledger/pay';

/** The higher, the rarer the large sums: with 3 a draw gains a quarter of what lies between its least and its most. */
const STEEPNESS = 3;
const MOST_ROBOT_DRAWS = 5;
const CAT = resource(ResourceId.Act36Loot, 1);

const rowAfter = (role: Role, actId: number, drawn: number) =>
  role.tables.activityContainer.getAct36DefineByNum(drawn, actId)!.cfgData;

function fortuneOf(role: Role, { reward, show }: { reward: number; show: number }): ItemRef[] {
  const [least] = rewardItems(role, reward);
  return [{ ...least, n: least.n + Math.round((show - least.n) * Math.random() ** STEEPNESS) }];
}

const log = new DrawLog((role, actId) => ({
  awards: fortuneOf(role, rowAfter(role, actId, between(0, MOST_ROBOT_DRAWS))),
}));

const fortune = new ActivityKind(ActType.ActType36, {
  start: role => ({ ...today(role), num: 0 }),
  record: ({ num }, role, actId) => ({ act36: { num, logs: log.lines(role, actId) } }),
});

/** Turns a fortune cat into ingots, the more the later in the day's draws. */
export default feature({
  activities: [fortune],

  requests: [
    fortune.answer(msgActivity.CSActivityAct36Loot, (role, state, { actId }) => {
      const row = rowAfter(role, actId, state.num++);
      pay(role, row.cost);
      const awards = grant(role, fortuneOf(role, row));
      log.add(role, actId, { awards });
      return { awards };
    }),
  ],

  /** Cats are taken back whether or not a draw is open. */
  onMidnight(role) {
    anew(fortune)(role);
    pay(role, [CAT], countOf(role, CAT));
  },
});
