/**
 * Texts for the heavenly palace floors; dntg.timedec starts with the unit, so the seconds have to
 * be placed in front of it.
 */
export const texts = {
  'dntg.acttips': '大闹天宫未开启',
  'dntg.pktips': '本层不能PK',
  'dntg.timedec': '秒后刷新怪物',
  'tiangong.buff': '上阵单位生命与攻击提升{p0}%（仅PK中生效）',
  'tiangong.daydes': '天宫{p0}重天',
  'tiangong.resultdes': '经过浴血奋战，您成功闯入天宫{p0}重天',
  'tiangong.risedes': '{p0}重天',
  'tiangong.riserewarddes': '恭喜您首次成功晋升至天宫{p0}重天',
  'tiangong.riserewardtime': '{p0}秒后自动关闭',
};
