/*
 * Builds the sign-in, level gift, story road and money tree tables, along with the reward rows
 * they point to. Most rows come from formulas over a day, step or chapter, so changing one
 * constant shifts a whole curve. Every bundle goes through the shared `rewards` collector as the
 * constants are built, and the export then publishes its rows as `cfgReward`.
 */
import { ActType } from '@/core/const/activity/activity';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { dailyTasks } from '../adventure/dailyTasks';
import { CHAPTERS } from '../adventure/storyChapters';
import { coupons, diamonds, gift, ingots, props, range } from '../amounts';
import { levelOfChapter, stagesOfChapter } from '../curve';
import { defineTables } from '../defineTables';
import { GiftId, JumpId, PropsId } from '../ids';
import { PetGift } from '../lineup/petIds';
import { Rewards } from '../shared';
import { charms, coinsAt, growthGoods } from './prizes';

const rewards = new Rewards(LocationIds.Activity.ActivityFuliCommonListView);

/** From level 30 on; together they are the 11100 that the blessing's card promises. */
const BLESSINGS = [300, 300, 400, 400, 500, 500, 600, 600, 700, 700, 800, 800, 1000, 1000, 1200, 1300];

/**
 * Step 0 is level 30 with 100 ingots and 300 diamonds; step 15 is id 1016, level 180, with 850
 * ingots and 1300. Ids and levels follow the position in `BLESSINGS`, so a value inserted there
 * moves all later gifts.
 */
const levelGifts = BLESSINGS.map((blessing, step) => ({
  id: 1001 + step,
  actid: 20401,
  level: 30 + 10 * step,
  reward: rewards.add(ingots(100 + 50 * step), growthGoods(step, 20 + 10 * step), coinsAt(30 + 10 * step, 1)),
  eternalreward: rewards.add(diamonds(blessing)),
}));

/** The days of a round come in fives, each richer than the last. */
function signReward(round: number, day: number) {
  // Days 1 to 5 give 1 and days 26 to 30 give 6, while `day % 5` picks the kind, so every fifth
  // day takes the charms at index 0. Round 2, day 7 has `five` 2 and index 2: growth goods of 10 *
  // 3 + 5 * 2 = 40.
  const five = Math.ceil(day / 5);
  return [
    charms(round + Math.floor(five / 2)),
    ingots(30 + 10 * (five + round)),
    growthGoods(five, 10 * (1 + round) + 5 * five),
    coinsAt(30 + 30 * round + 5 * five, 1),
    five % 2 ? coupons(100 * round) : props(ResourceId.Wash, 20 * round),
  ][day % 5];
}

/**
 * Built once and shared by all three rounds; other days find nothing here and leave `cumulative`
 * undefined.
 */
const FOR_SIGNED_DAYS = new Map([
  [3, rewards.add(ingots(300))],
  [7, rewards.add(charms(10), gift(GiftId.Starter), gift(GiftId.IngotBox))],
  [14, rewards.add(gift(PetGift.RareEgg))],
  [21, rewards.add(gift(PetGift.GreatCores))],
  [28, rewards.add(gift(PetGift.DivineEgg))],
]);

const signDays = range(1, 3).flatMap(round =>
  range(1, 30).map(times => ({
    id: 1000 * round + times,
    actid: 20201,
    round,
    times,
    reward: rewards.add(signReward(round, times)),
    cumulative: FOR_SIGNED_DAYS.get(times),
  })),
);

/**
 * `taskMax` is a running total from chapter 1, not the chapter's own stage count. Chapter 5 pays
 * 180 ingots, 3 charms and, as a fifth chapter, 20 fragments instead of growth goods.
 */
const honourRoad = range(1, 25).map(chapter => ({
  id: 10000 + chapter,
  actid: 21501,
  taskType: TaskType.StoryStage,
  taskMax: range(1, chapter).reduce((sum, each) => sum + stagesOfChapter(each), 0),
  taskDes: `通关${CHAPTERS[chapter - 1][0]}`,
  reward: rewards.add(
    ingots(80 + 20 * chapter),
    charms(2 + Math.floor(chapter / 3)),
    chapter % 5 ? growthGoods(chapter, 10 + 10 * chapter) : props(PropsId.GodFragment, 4 * chapter),
    coinsAt(levelOfChapter(chapter + 1), 0.5),
  ),
}));

/**
 * The first shake is free, the second costs 20 and each further one 15 more: the 20th costs 290,
 * and from the 21st the cap of 300 holds. The `crit` numbers add up to 1000.
 */
const shakes = range(1, 30).map(num => ({
  id: `21401-${num}`,
  actid: 21401,
  num,
  cost: num > 1 ? ingots(Math.min(15 * num - 10, 300)) : undefined,
  coin: 19 + num,
  crit: { 1: 710, 2: 250, 5: 38, 10: 2 },
}));

/** The pages of the welfare hall. */
export default defineTables({
  cfgAct11: signDays,
  cfgAct13: levelGifts,
  cfgAct23: shakes,
  cfgAct24: honourRoad,
  cfgReward: rewards.rows,
  ...dailyTasks({
    id: 17,
    name: '摇钱树',
    way: JumpId.MoneyTree,
    open: 13,
    counts: { taskType: TaskType.MoneyTree, taskMax: 1 },
    active: 2,
    max: 30,
    during: { acttype: ActType.ActType23, when: '活动期间全天开启' },
    des: '摇一摇便有金币落下，每日首次免费，还可能暴击。',
    yields: [coinsAt(30, 0.5)],
  }),
});
