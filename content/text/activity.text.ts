export const texts = {
  'activity.openxxlbtips': '恭喜你激活了{p0},是否前往购买？',
};
