/**
 * Names and counters of the daily activities, with the prompts for joining a sect, buying the card
 * or paying {p0} ingots for full stars.
 */
export const texts = {
  'activity.dailyname1': '捉妖',
  'activity.dailyname2': '抓鬼',
  'activity.dailyname3': '大闹天宫',
  'activity.dailyname4': '怪物攻城',
  'activity.grabghostdes1': '捉妖次数',
  'activity.grabghostdes2': '抓鬼次数',
  'activity.previewsectdes': '该活动需加入宗门才可参与，是否前往加入宗门',
  'grabGhost.des': '购买至尊卡后固定满星',
  'grabGhost.gobuydes': '前往购买',
  'grabGhost.refrshstardes': '任务星级越高奖励越多，是否花费{p0}元宝刷至满星?',
  'grabGhost.star': '{p0}星',
};
