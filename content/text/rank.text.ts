/**
 * The worship button before and after use.
 */
export const texts = {
  'rank.worship': '膜拜',
  'rank.worshipped': '已膜拜',
};
