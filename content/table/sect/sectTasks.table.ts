/*
 * Builds the tables for sect tasks: one row and one reward for each star level, the stories that
 * dress them up, the rules and the daily entry. `rewardId` links a task to its package.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { SectFunction, SectHouse, SectRule } from '@/core/const/sect/sect';
import { TimesId } from '@/core/const/TimesId';
import { VIP_SECT_TASK_STARS } from '@/core/const/trade/vip';
import { dailyTasks } from '../adventure/dailyTasks';
import { devotion, props, range, rewardOf } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { marked, rules } from '../shared';

const STARS = range(1, 7);
/**
 * In seconds; the rule text divides it by 60 and shows 90 minutes.
 */
const SECONDS = 5400;
/**
 * The number picks the picture, not the id. Ids follow the order of writing, so the first story
 * has id 1 but picture 5.
 */
const STORIES = { 降妖除魔: 5, 西天取经: 3, 武王伐纣: 2, 八仙过海: 6, 大禹治水: 1, 巨灵擘山: 4 };

const rewardId = (star: number) => 21100000 + star;

/**
 * Returns a list so that the caller can spread it even when it is empty. One star gives no fruit,
 * 2 to 4 give as many green ones, and 5 to 7 give 1 to 3 red ones.
 */
function fruitsFor(star: number) {
  if (star === 1) return [];
  return [star < 5 ? props(PropsId.GreenFruit, star) : props(PropsId.RedFruit, star - 4)];
}

/**
 * `dailyTasks` returns whole tables that are spread last, so one with the same name as a table
 * above would replace it.
 */
export default defineTables({
  cfgCropsTask: STARS.map(id => ({ id, time: SECONDS, reward: rewardId(id), beastexp: 0 })),
  cfgCropsTaskDes: Object.entries(STORIES).map(([title, picture], index) => ({
    id: index + 1,
    title,
    icon: `Icon_zmrw${picture}`,
  })),
  cfgReward: STARS.map(star => rewardOf(rewardId(star), devotion(10 + 10 * star), ...fruitsFor(star))),
  cfgRuleTips: [
    {
      id: SectRule.Tasks,
      title: '宗门任务',
      content: rules(
        `每日可接取${marked('4个')}任务，接取${marked(`${SECONDS / 60}分钟`)}后即可领奖，离线也会计时。`,
        `任务的星级越高，奖励越丰厚。VIP的任务${marked(`至少${VIP_SECT_TASK_STARS}星`)}。`,
        `宗门1级时可同时进行${marked('2个')}任务，2级起${marked('3个')}，4级起${marked('4个')}。`,
        '刷新不会替换进行中与待领奖的任务。',
      ),
    },
  ],
  ...dailyTasks({
    id: 6,
    name: '宗门任务',
    way: JumpId.Sect,
    window: { loc: LocationIds.Sect.SectMainView, param: { house: SectHouse.Tasks } },
    open: SectFunction.Sect,
    counts: { frequency: TimesId.SectTask },
    active: 2,
    max: 4,
    des: '替山门跑一趟差事，换取宗门贡献与灵果。',
    yields: [devotion(1), props(PropsId.GreenFruit, 1)],
  }),
});
