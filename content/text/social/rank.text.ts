/**
 * Labels for a player's own damage and progress, and for worship.
 */
export const texts = {
  'rank.myHurt': '我的伤害',
  'rank.myProgress': '我的通关记录：',
  'rank.worship': '膜拜',
  'rank.worshipped': '已膜拜',
};
