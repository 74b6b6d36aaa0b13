/*
 * Builds the prize, buff and mail rows of a tournament. Two helpers turn short lists of numbers
 * into rows: one for ranks, where a low number is best, and one for totals to be reached, where a
 * high number is. Both put their items into one shared `rewards` collection and keep what it
 * returns as the row's reward. The collected rows are then handed over as `cfgReward`.
 */
import { WudaohuiMail } from '@/core/const/contest/wudaohui';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, honour, ingots, props } from '../amounts';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { Rewards } from '../shared';
import { param } from '../social/mail.table';

/**
 * Each buff level takes the next icon, so five levels use 7101 to 7105.
 */
export const FIRST_BUFF_ICON = 7101;
/** The popularity from which each level of the buff holds. */
export const BUFF_LEVELS = [0, 100, 250, 500, 800];

const rewards = new Rewards(LocationIds.Wudaohui.WudaohuiRankRewardView);

/** Bands of ranks, each down to its worst; the prize shrinks from band to band. */
const bands = (worstRanks: number[], prizeOf: (size: number) => ItemRef[]) =>
  worstRanks.map((min, index) => ({
    id: index + 1,
    max: (worstRanks[index - 1] ?? 0) + 1,
    min,
    reward: rewards.add(...prizeOf(worstRanks.length - index)),
  }));

/**
 * The id is itself the amount to be reached, so the ids must differ within a table. Prizes grow
 * along the list, the reverse of `bands`: a score of 300 pays 20 honour and 10 stones, 2500 pays
 * 120 and 60.
 */
const thresholds = (ids: number[], prizeOf: (size: number) => ItemRef[]) =>
  ids.map((id, index) => ({ id, reward: rewards.add(...prizeOf(index + 1)) }));

/**
 * The single parameter stands between the two halves of the sentence. What it must hold depends on
 * the letter: a rank, a score, a count, or the champion's name.
 */
const letter = (id: WudaohuiMail, title: string, before: string, after: string) => ({
  id,
  title,
  body: before + param(0) + after,
});

/**
 * In a band `max` is the best rank and `min` the worst: the qualifying list gives 1 to 1 with size
 * 6, then 2 to 2, 3 to 3, 4 to 8, 9 to 16, and 17 to 100 with size 1. First place thus gets 600
 * honour, 240 ingots and 300,000 coins. Members are evaluated from top to bottom, so
 * `rewards.rows` must stay below the tables that add to it.
 */
export default defineTables({
  cfgWudaohuiYuxuan: bands([1, 2, 3, 8, 16, 100], size => [
    honour(100 * size),
    ingots(40 * size),
    coins(50_000 * size),
  ]),
  cfgWudaohuiTaotai: bands([1, 2, 4, 8, 16], size => [
    props(PropsId.GodFragment, 2 * size),
    props(PropsId.SummonCharm, size),
    ingots(100 * size),
    honour(200 * size),
  ]),
  cfgWudaohuiPopularReward: bands([1, 2, 3, 10, 20], size => [
    props(PropsId.AttireEssence, 4 * size),
    ingots(40 * size),
  ]),
  cfgWudaohuiScore: thresholds([300, 600, 1000, 1500, 2000, 2500], size => [
    honour(20 * size),
    props(PropsId.RefineStone, 10 * size),
  ]),
  cfgWudaohuiFlower: thresholds([5, 10, 15, 20, 30, 50], size => [ingots(20 * size)]),
  cfgWudaohuiPopularDaily: thresholds([1, 5, 10], size => [honour(20 * size)]),
  cfgWudaohuiPopular: BUFF_LEVELS.map((popular, index) => ({
    id: index + 1,
    popular,
    icon: FIRST_BUFF_ICON + index,
    hpmax: 2000 * (index + 1),
    att: 200 * (index + 1),
    def: 100 * (index + 1),
    crit2: 500 * (index + 1),
  })),
  cfgReward: rewards.rows,
  cfgMail: [
    letter(
      WudaohuiMail.Qualifying,
      '武道会预选奖励',
      '本届武道会预选赛已经结束，道友位列第',
      '名。前十六名将于周六21:00登台决胜。',
    ),
    letter(
      WudaohuiMail.Knockout,
      '武道会决赛奖励',
      '本届武道会已经落幕，道友在淘汰赛中位列第',
      '名，奖励随信奉上。',
    ),
    letter(WudaohuiMail.Popularity, '武道会人气奖励', '看台上的鲜花已经清点完毕，道友的人气位列第', '名。'),
    letter(WudaohuiMail.Score, '武道会积分奖励', '道友在本届武道会中累计获得', '积分，各档奖励一并奉上。'),
    letter(WudaohuiMail.Top8Forecast, '八强预测奖励', '道友慧眼识人，猜中了', '位八强选手，请收下这份彩头。'),
    letter(
      WudaohuiMail.KingForecast,
      '冠军预测奖励',
      '不出道友所料，',
      '夺得了本届武道会的冠军，请收下这份彩头。',
    ),
    letter(WudaohuiMail.Flowers, '武道会赠花奖励', '道友送出了', '朵鲜花，还没领的赠花奖励都随信奉上。'),
  ],
});
