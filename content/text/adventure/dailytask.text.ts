/**
 * Texts for daily activity points and for recovering missed runs; in the two cost lines {p0} is
 * what is spent and {p1} the points earned.
 */
export const texts = {
  'dailytask.value': '活跃度：{p0}/次',
  'dailytask.costyb': '每消耗{p0}元宝得{p1}活跃度',
  'dailytask.costjj': '每消耗{p0}金券得{p1}活跃度',
  'dailytask.completed': '已完成：{p0}/{p1}',
  'dailytask.needmore': '还需消耗：{p0}',
  'dailytask.waiting': '待领取：{p0}次',
  'dailytask.findback': '找 回',
  'dailytask.retrieve.nocount': '没有可找回的次数',
  'dailytask.retrieve.nocounttips': '近三日没有错过的活动',
  'dailytask.retrieve.nofind': '今日次数尚未使用，暂时无法找回',
};
