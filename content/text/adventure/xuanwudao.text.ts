export const texts = {
  'xuanwudao.costnamedes': '免费捕捉',
};
