/**
 * A single sentence on the rewards for first reaching a given rank.
 */
export const texts = {
  'arena.rankrewarddes': '首次达到指定排名，即可领取对应的成就奖励',
};
