/*
 * Level gift texts, with the blessing's diamond total written in by hand.
 */
import { onLacquer, tinted } from '@/core/const/palette';

export const texts = {
  'common.levelcondition': '达到{p0}级',
  'fldt.djlb': `达到相应等级可以领取丰厚大奖；<br/>购买永恒祝福可额外领取共计${tinted('11100钻石', onLacquer.accent)}奖励！`,
  'levelreward.zhufu': '领取祝福',
};
