/**
 * Arena labels for ranks, challenges and results. The pieces wznibei and wzjibail leave room
 * between them for the winner's name.
 */
export const texts = {
  'arena.addFriend': '加好友',
  'arena.myRank': '我的排名',
  'arena.notOpen': '暂未开放',
  'arena.place': '第{p0}名',
  'arena.rankToReach': '{p0}名',
  'arena.rankrewarddes': '首次达到竞技排名成就获得丰厚元宝奖励',
  'arena.timesLeft': '剩余挑战次数',
  'arena.topTenOnly': '前十玩家可挑战',
  'arena.vacant': '虚位以待',
  'arena.battleWinDec': '恭喜你战胜了',
  'arena.wznibei': '你被',
  'arena.wzjibail': '击败了',
};
