/**
 * Labels for an activity's state and offers; offerYuan puts a price in yuan.
 */
export const texts = {
  'activity.actenddes1': '活动已结束',
  'activity.lasting': '长期开放',
  'activity.offerLimit': '可购 {p0}/{p1}',
  'activity.offerYuan': '{p0}元',
  'activity.openxxlbtips': '恭喜你激活了{p0},是否前往购买？',
};
