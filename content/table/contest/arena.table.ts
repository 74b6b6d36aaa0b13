/*
 * Lays out the arena's rewards, mail, map and daily task. The rank and achievement rows refer to
 * their packages by a first id plus an index, and `cfgReward` counts the same lists in the same
 * way, so both sides must keep using the same index.
 */
import { ARENA_FUNCTION, ARENA_MAP, ArenaMail, ArenaReward } from '@/core/const/contest/arena';
import { TimesId } from '@/core/const/TimesId';
import { dailyTasks } from '../adventure/dailyTasks';
import { backdrop, field } from '../adventure/map.table';
import { coins, honour, ingots, rewardOf } from '../amounts';
import { defineTables } from '../defineTables';
import { JumpId } from '../ids';
import { param } from '../social/mail.table';

const FIRST_RANK_REWARD = 19010001;
const FIRST_ACHIEVEMENT_REWARD = 19020001;

/** What the evening's mail brings, from each rank on. With the day's duels it makes the 400 honour that prices count on. */
const BANDS: [min: number, honour: number, ingots: number][] = [
  [1, 500, 150],
  [2, 440, 120],
  [3, 400, 100],
  [4, 360, 80],
  [6, 320, 65],
  [11, 260, 50],
  [51, 220, 40],
  [101, 190, 30],
  [201, 160, 25],
  [501, 130, 20],
  [1001, 100, 10],
];

/** The ranks whose first reaching is rewarded. */
const MILESTONES = [
  1800, 1600, 1400, 1200, 1000, 800, 600, 500, 400, 300, 200, 100, 50, 30, 20, 10, 5, 3, 2, 1,
];
/**
 * Up to index 14 the sum grows by 5 a step, from 20 for rank 1800 to 90 for rank 20. From rank 10,
 * at index 15, it grows by 50: 150 there and 350 for rank 1. The 12 depends on the length of
 * `MILESTONES`, so adding a rank shifts these sums.
 */
const ingotsForReaching = (rank: number, index: number) => (rank > 10 ? 20 + 5 * index : 50 * (index - 12));

/**
 * A band ends just before the next begins, so the one from rank 4 ends at 5, and the last has no
 * `max`.
 */
export default defineTables({
  cfgArenaRank: BANDS.map(([min], index) => ({
    id: index + 1,
    min,
    max: BANDS[index + 1] && BANDS[index + 1][0] - 1,
    reward: FIRST_RANK_REWARD + index,
  })),
  cfgArenaAchievement: MILESTONES.map((rank, index) => ({
    id: index + 1,
    rank,
    reward: FIRST_ACHIEVEMENT_REWARD + index,
  })),
  cfgReward: [
    rewardOf(ArenaReward.Win, honour(20), coins(3000)),
    rewardOf(ArenaReward.Loss, honour(10), coins(1500)),
    ...BANDS.map(([, fame, gold], index) =>
      rewardOf(FIRST_RANK_REWARD + index, honour(fame), ingots(gold), coins(100 * fame)),
    ),
    ...MILESTONES.map((rank, index) =>
      rewardOf(
        FIRST_ACHIEVEMENT_REWARD + index,
        ingots(ingotsForReaching(rank, index)),
        honour(10 * (index + 1)),
      ),
    ),
  ],
  cfgMail: [
    {
      id: ArenaMail.Rank,
      title: '竞技场排名奖励',
      body: `今日擂台已经结算，道友位列竞技场第${param(0)}名。奖励随信奉上，愿明日更进一步。`,
    },
  ],
  cfgMap: [field(ARENA_MAP, '论剑台', 'heaven', backdrop)],
  ...dailyTasks({
    id: 4,
    name: '竞技场',
    way: JumpId.Arena,
    open: ARENA_FUNCTION,
    counts: { frequency: TimesId.AreanChallenge },
    active: 2,
    max: 30,
    retrieve: { id: 2, cost: 2 },
    des: '登台与各路道友较量，胜者夺其名次，胜负都有荣誉。',
    yields: [honour(1), ingots(1)],
  }),
});
