/*
 * Lays out the weekend carnival: gifts by day, a wheel of weighted prizes, and repeatable tasks
 * that pay the tokens the wheel costs. The prizes go through one shared Rewards collector, which
 * hands back the id that each row stores. Its rows are read last, after the gifts, slots and tasks
 * have added theirs.
 */
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { coins, ingots, props } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId } from '../ids';
import { Rewards } from '../shared';
import { type Chance, prize as p } from './drawPrizes';

/**
 * The id of the ActType31 row in the activity table; the rows of the four carnival tables refer to
 * it.
 */
const actid = 23001;
const rewards = new Rewards(LocationIds.Activity.Activity31MainView);
const tokens = (n: number) => props(ResourceId.Act31Loot, n);

/**
 * The days run 5, 6, 0, as JavaScript's getDay numbers Friday to Sunday, so 0 is a real day here
 * and not an empty value. The tokens pay for one draw on each of the first two days and for two on
 * the last.
 */
const GIFTS = [
  { day: 5, items: [tokens(8), ingots(50), p.feed(30), coins(50_000)] },
  { day: 6, items: [tokens(8), ingots(50), p.feathers(30), p.charms(1)] },
  { day: 0, items: [tokens(16), ingots(100), p.petPills(30), p.summons(1)] },
];

/**
 * The weights add up to 100, so each can be read as a percentage; raising one means lowering
 * another to keep that. The position gives both the id and the order on the wheel.
 */
const SLOTS: Chance[] = [
  [p.partner(), 1],
  [p.feed(10), 12],
  [ingots(50), 5],
  [p.refine(10), 12],
  [p.summons(1), 3],
  [p.petPills(10), 12],
  [p.jewelBag(2), 8],
  [p.rareEgg(), 1],
  [p.feathers(10), 12],
  [p.charms(1), 4],
  [coins(20_000), 12],
  [p.fragments(2), 3],
  [p.sweets(10), 10],
  [p.wash(5), 5],
];

/** A day of all of them earns a little more than ten draws. */
const TASKS: [title: string, icon: string, taskType: TaskType, jump: JumpId, each: number, times: number][] =
  [
    ['完成日常任务', 'richang', TaskType.DailyTaskClaim, JumpId.DailyTasks, 2, 10],
    ['挑战材料副本', 'fb', TaskType.MaterialCopy, JumpId.MaterialCopy, 2, 5],
    ['通关主线关卡', 'zhuxian', TaskType.StoryBossWin, JumpId.Story, 2, 5],
    ['召唤伙伴', 'zhh', TaskType.Summon, JumpId.Summon, 1, 10],
    ['参与竞技场', 'jingjichang', TaskType.ArenaFight, JumpId.Arena, 2, 5],
    ['击败世界BOSS', 'sjboss', TaskType.WorldBossKill, JumpId.WorldBoss, 3, 5],
    ['龙宫寻宝', 'xunbao', TaskType.TreasureFight, JumpId.DragonPalace, 2, 3],
    ['野战获胜', 'yezhan', TaskType.FieldWin, JumpId.FieldBattle, 2, 4],
  ];

/**
 * Ten draws cost exactly ten times one, 80 tokens against 8. The tasks pay 89 tokens when each is
 * done as often as times allows, for instance 2 × 10 for the daily tasks and 3 × 5 for the world
 * boss. taskMax stays 1 because the reward is for a single completion, and times sets how many are
 * paid.
 */
export default defineTables({
  cfgAct31_gift: GIFTS.map(({ day, items }, index) => ({
    id: 10001 + index,
    actid,
    day,
    reward: rewards.add(...items),
  })),
  cfgAct31_cost: [{ id: actid, cost1: [tokens(8)], cost10: [tokens(80)] }],
  cfgAct31_turntable: SLOTS.map(([item, weight], index) => ({
    id: 10001 + index,
    actid,
    order: index + 1,
    weight,
    reward: rewards.add(item),
  })),
  cfgAct31_surprise: TASKS.map(([title, icon, taskType, jump, each, times], index) => ({
    id: 10001 + index,
    actid,
    order: index + 1,
    icon: `tb_${icon}`,
    taskType,
    taskMax: 1,
    title,
    des: `每次可得${each}枚抽奖令`,
    reward: rewards.add(tokens(each)),
    jump,
    times,
  })),
  cfgReward: rewards.rows,
});
