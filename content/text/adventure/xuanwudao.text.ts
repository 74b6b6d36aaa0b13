export const texts = {
  'xuanwudao.costnamedes': '免费抓捕',
};
