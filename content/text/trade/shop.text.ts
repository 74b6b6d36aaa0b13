const WELCOME = '欢迎光临，新进商品，优价限购。';

/**
 * The spread gives shop.tips1 to shop.tips8 the same welcome. A shop that needs its own words can
 * have its key placed after the spread, where it wins.
 */
export const texts = {
  'shop.getpropdefine': '获取道具',
  'shop.getpropdes1': '获取贡献',
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map(shop => [`shop.tips${shop}`, WELCOME])),
  'shop.limitdes1': '每周限购',
  'shop.limitdes2': '每日限购',
  'shop.limitdes3': '每月限购',
  'shop.limitdes4': '限购',
};
