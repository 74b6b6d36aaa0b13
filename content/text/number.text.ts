export const texts = {
  'Number.wang': '万',
  'Number.yi': '亿',
};
