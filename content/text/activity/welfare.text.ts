/*
 * Texts for the welfare pages: first boss kills, the money tree, task progress and level gifts.
 */
import { onLacquer, tinted } from '@/core/const/palette';

/**
 * The 11100 diamonds in fldt.djlb are typed in by hand and match the sum of BLESSINGS in
 * welfare.table.ts, so a change there has to be repeated here.
 */
export const texts = {
  'activity.act12next': '次日领取',
  'activity.call': '高级召唤{p0}次',
  'activity.firstKiller': 'BOSS被玩家{p0}击败，全服可领：',
  'activity.nameandcondition': '{p0}(主角等级达到{p1}级可挑战)',
  'activity.noFirstKiller': 'BOSS首次被本服玩家击败，全服可领取：',
  'activity.star': '通关第{p0}层',
  'activity.starreward': '(领取额外奖励需通关{p0}层)',
  'activity.yqsrewardtitle': '本次可获得',
  'activity.yqssubdes': '今日剩余摇钱次数',
  'activity.yqsyaowan': '今日摇钱次数已达上限',
  'common.coin': '金币',
  'common.levelcondition': '达到{p0}级',
  'common.nocomplete': '未完成',
  'common.taskprogress': '任务进度：{p0}/{p1}',
  'fldt.djlb': `达到相应等级可以领取丰厚大奖；<br/>购买永恒祝福可额外领取共计<br/>${tinted('11100钻石', onLacquer.accent)}奖励！`,
  'levelreward.zhufu': '领取祝福',
};
