/**
 * Conditions and banner lines of the limited season; the four numbered conditions cover login
 * days, purchases, exchanges and recharge totals.
 */
export const texts = {
  'activity.actlimitdec1': '登录{p0}天',
  'activity.actlimitdec2': '限购{p0}次',
  'activity.actlimitdec3': '限兑{p0}次',
  'activity.actlimitdec4': '累计充值{p0}元',
  'activity.actlimitexchange': '登录、挑战、抓鬼皆得信物，\n攒够便可换取珍宝！',
  'activity.actlimitgifts': '佳节礼包限量供应，\n每份都附赠兑换信物！',
  'activity.actlimithunts': '活动期间探宝达到次数，\n另有厚礼相赠！',
  'activity.actlimittotals': '活动期间累计充值，\n档档都有好礼！',
};
