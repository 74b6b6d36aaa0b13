/**
 * One line on the fivefold coupon drop that comes with the card.
 */
export const texts = {
  'yezhan.yeZhanDec': '购买至尊卡金券5倍掉落',
};
