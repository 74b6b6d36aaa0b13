/*
 * Supplies sample arguments for the windows that show results and rewards, keyed by location id. A
 * window has several named variants, typically `full` for ordinary content, `empty` for as little
 * as it accepts and `long` for texts, numbers and lists that strain the layout. Each variant is a
 * function, so its arguments are built when it is called. `satisfies` checks the table against
 * `WindowSamples` and still keeps the exact type of each entry.
 */
import { BattleResult, BattleResultViewType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { unitsOf } from '@/core/util/unitsOf';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { LONG_NAME, manyRows, oneRow, sampleItems, twoRows } from '../material/testing/sampleItems';

const { Common } = LocationIds;
const { ticket, ingots } = sampleItems;
const type = BattleResultViewType.TiaoZhanChengGong;
const cb = () => {};

/**
 * Shared by the windows for a passed and a failed stage, which take the same tips; the first adds
 * a variant of its own.
 */
const passResult = {
  full: () => ({ tips: '购买月卡可额外获得一次挑战机会' }),
  empty: () => ({}),
  long: () => ({
    tips: '今日的挑战次数已经用完，购买月卡可额外获得一次挑战机会，明日五点次数重置。'.repeat(2),
  }),
};

export default {
  [Common.CommonBattleResultView]: {
    // `{p0}` marks the place of the seconds left, so this caption starts as 领取奖励(30s).
    full: () => ({ type, materials: oneRow, label: '领取奖励({p0}s)', second: 30 }),
    empty: () => ({ materials: [] }),
    long: () => ({ type, materials: manyRows, label: '领取奖励({p0}s)', second: 120 }),
  },
  [Common.CommonBattleResultView2]: {
    full: () => ({
      type,
      materials: oneRow.slice(2),
      rewardsDes: '恭喜通关第36层',
      label: '下一层({p0}s)',
      second: 30,
      cb,
    }),
    empty: () => ({ materials: [], cb }),
    long: () => ({
      materials: manyRows,
      rewardsDes: '恭喜通关第9999层，'.repeat(4),
      label: '下一层({p0}s)',
      second: 120,
      cb,
    }),
  },
  [Common.CommonArenaResultView]: {
    full: () => ({
      result: BattleResult.Win,
      rank: 128,
      diffRank: 37,
      name: '慕容清歌',
      materials: oneRow.slice(2),
      showTime: 30,
    }),
    empty: () => ({ result: BattleResult.Lose, rank: 0, diffRank: 0, name: '', showTime: 30 }),
    long: () => ({
      result: BattleResult.Lose,
      rank: 9999999,
      diffRank: 9999999,
      name: LONG_NAME.repeat(2),
      materials: manyRows,
      showTime: 120,
    }),
  },
  [Common.CommonBattleFailView]: {
    full: () => ({ second: 30 }),
    empty: () => ({}),
    long: () => ({ second: 9999 }),
  },
  [Common.CommonPassSucResultView]: {
    ...passResult,
    // The end is reckoned from the server's time at the call, so it is five days ahead whenever
    // the sample is opened. Computed once on import, it would draw nearer while the program runs.
    counting: () => ({
      until: ServerTimeUtil.now() + 5 * DateUtil.TimeDay,
      // Here the tips are a function of the seconds left, so the text can change with the
      // countdown; `unitsOf` splits them into the values that the text takes one by one.
      tips: seconds => LANG('west.resetTips', ...unitsOf(seconds)),
    }),
  },
  [Common.CommonPassFailResultView]: passResult,
  [Common.CommonActivityResultView]: {
    full: () => ({
      des: '妖兽已被击退！<br/>你的伤害排名：<span style="color:#5b9014">第3名</span>',
      awards: oneRow,
      time: 20,
    }),
    // A time of -1 means no countdown at all. Leaving `time` out is different, as the window then
    // counts down from a default.
    empty: () => ({ time: -1 }),
    long: () => ({
      des: '众位道友齐心协力，终于守住了山门，奖励已按伤害排名发放。'.repeat(5),
      awards: manyRows,
      time: 120,
    }),
  },
  [Common.RewardPanel]: {
    full: () => ({ materials: twoRows, showTime: 30 }),
    empty: () => ({ materials: [], showTime: 30 }),
    long: () => ({ materials: manyRows, showTime: 120 }),
  },
  [Common.CommonRewardReceiveView]: {
    full: () => ({ titleStr: '章节奖励', materials: oneRow }),
    empty: () => ({}),
    long: () => ({ titleStr: '通关第一百二十八章的全部奖励', materials: manyRows }),
  },
  [Common.RewardPanel2]: {
    // The spread makes a copy with another amount, so the shared `ticket` stays as it is for other
    // samples.
    full: () => ({ materials: twoRows, costMaterial: { ...ticket, n: 10 }, againBtnDes: '探宝10次' }),
    empty: () => ({ materials: [] }),
    long: () => ({
      materials: manyRows,
      costMaterial: { ...ingots, n: 99999999 },
      againBtnDes: '寻宝1000次',
    }),
    // With `isShowEffect` the panel turns its cards one after the other, which the other variants
    // leave out.
    cards: () => ({ materials: twoRows, costMaterial: ingots, againBtnDes: '抽奖10次', isShowEffect: true }),
  },
} satisfies WindowSamples;
