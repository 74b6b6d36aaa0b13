/**
 * Labels for a free capture and for the return after a defeat.
 */
export const texts = {
  'xuanwudao.costnamedes': '免费捕捉',
  'xuanwudao.lostTips': '战斗失败，已返回主城',
};
