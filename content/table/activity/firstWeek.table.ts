/*
 * Sets up the rewards of a player's first seven logins and a set of tasks that lead to a free
 * partner. Each reward is added to one shared collector, and the row keeps the id it returns. The
 * days are built before the tasks because one task borrows a day's reward. The collector's rows
 * are read last, when the partner's own reward has been added as well.
 */
import { NEXT_DAY_TASK } from '@/core/const/activity/activity';
import { StoryAction } from '@/core/const/adventure/task';
import { EquipPart, MaterialType, Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { coupons, gift, ingots, props } from '../amounts';
import { stagesOfChapter } from '../curve';
import { defineTables } from '../defineTables';
import { equipId } from '../equipment/equipParts';
import { PropsId } from '../ids';
import { PetGift } from '../lineup/petIds';
import { Rewards } from '../shared';
import { storyMap } from '../task/storyTasks';
import { charms, coinsAt, growthGoods, partner } from './prizes';

const { Activity, Call, Soaring } = LocationIds;
/**
 * The ids of the ActType12 and ActType21 rows in the activity table.
 */
const [SEVEN_DAYS, GODDESS] = [20301, 21201];
/** Of the soaring pass's titles. */
const GOLDEN_CORE = 3;

const rewards = new Rewards(Activity.SevenDayMainView);

/**
 * Builds the item reference by hand, with the equipment type and an id made from quality and part,
 * since props and gift do not produce equipment.
 */
const godPiece = (part: EquipPart) => ({ t: MaterialType.Equip, id: equipId(Quality.Red, part, 0), n: 1 });

/** The first of each day stands on its box. */
const days = [
  [ingots(288), charms(2), growthGoods(0, 20), coinsAt(25, 0.5)],
  [partner('秦红玉'), ingots(200), growthGoods(1, 40), coinsAt(60, 1)],
  [gift(PetGift.RareEgg), ingots(200), growthGoods(3, 40), coinsAt(70, 1)],
  [charms(10), ingots(300), growthGoods(2, 60), coinsAt(80, 1)],
  [props(PropsId.GodFragment, 30), ingots(300), coupons(300), coinsAt(90, 1)],
  [gift(PetGift.GreatBooks), ingots(400), growthGoods(0, 100), coinsAt(95, 1)],
  [godPiece(EquipPart.Armour), ingots(888), charms(10), coinsAt(100, 2)],
].map((items, index) => ({
  id: 1001 + index,
  actid: SEVEN_DAYS,
  day: index + 1,
  reward: rewards.add(...items),
}));

/**
 * The story task counts stages, so its goal is the sum of the first two chapters. The next-day
 * task stores the reward id of the matching login day instead of adding a reward; days starts at
 * 0, hence the minus one. It has no taskType or taskMax, unlike its neighbours. In a guide the
 * steps follow each other: the first task opens the story map and then starts the boss fight. The
 * position in this list becomes the sort column.
 */
const tasks = [
  {
    id: 1001,
    taskDes: '通关方寸山',
    taskType: TaskType.StoryStage,
    taskMax: stagesOfChapter(1) + stagesOfChapter(2),
    reward: rewards.add(ingots(200)),
    guide: [storyMap, { act: StoryAction.FightBoss }],
  },
  {
    id: NEXT_DAY_TASK.id,
    taskDes: '次日登录',
    reward: days[NEXT_DAY_TASK.day - 1].reward,
    guide: [{ loc: Activity.SevenDayMainView, param: { actId: SEVEN_DAYS } }],
  },
  {
    id: 1003,
    taskDes: '修炼至金丹境',
    taskType: TaskType.SoaringTitle,
    taskMax: GOLDEN_CORE,
    reward: rewards.add(charms(5)),
    guide: [{ loc: Soaring.SoaringMainView, param: { index: 0, actId: 20101 } }],
  },
  {
    id: 1004,
    taskDes: '召唤伙伴30次',
    taskType: TaskType.Summon,
    taskMax: 30,
    reward: rewards.add(ingots(680)),
    guide: [{ loc: Call.CallMainView }],
  },
];

/** The seven-day login and the goddess's tasks. */
export default defineTables({
  cfgAct12: days,
  cfgAct21: [
    { id: GODDESS, reward: rewards.add(partner('九天玄女')), des: '完成上方任务即可免费获得SSR伙伴九天玄女' },
  ],
  cfgAct21_task: tasks.map((task, index) => ({ ...task, actid: GODDESS, sort: index + 1 })),
  cfgReward: rewards.rows,
});
