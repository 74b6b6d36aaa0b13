/**
 * Number words; the spread makes Number.num1 to Number.num9, with no zero or ten.
 */
export const texts = {
  'Number.wang': '万',
  'Number.yi': '亿',
  ...Object.fromEntries([...'一二三四五六七八九'].map((word, index) => [`Number.num${index + 1}`, word])),
};
