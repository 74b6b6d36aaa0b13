/** The reward tables by tab. */
export const REWARD_TABS = [
  { caption: '预选积分排名', table: 'yuxuanMap', rule: 'wudaohui.rewarddec1' },
  { caption: '决赛排名', table: 'taotaiMap', rule: 'wudaohui.rewarddec2' },
  { caption: '人气排名', table: 'popularRewardMap', rule: 'wudaohui.rewarddec3' },
  { caption: '累计积分奖励', table: 'scoreMap', rule: 'wudaohui.rewarddec4' },
] as const;
