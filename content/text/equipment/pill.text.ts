/**
 * The use button of a pill and its limit notice.
 */
export const texts = {
  'danyao.use': '使用',
  'danyao.full': '使用上限已满!',
};
