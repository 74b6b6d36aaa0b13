/**
 * Summoning texts on energy, exchange conditions and the count of partners met.
 */
export const texts = {
  'call.scoredes': '召唤能量满{p0}可兑换SSR伙伴',
  'call.scoretips': '召唤能量不足',
  'call.scoretips2': '完成首充后方可兑换',
  'call.collected': '已结识 {p0}/{p1} 位伙伴\n初识R及以上的伙伴可领取元宝',
};
