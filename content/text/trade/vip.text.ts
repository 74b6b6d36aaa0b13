/*
 * Texts for the VIP card, its giver and the privileges it lists.
 */
import { onPaper, tinted } from '@/core/const/palette';
import { VIP_SECT_TASK_STARS } from '@/core/const/trade/vip';

const gain = (words: string) => tinted(words, onPaper.good);

/**
 * The star minimum comes from the same constant as the rights in vip.table.ts, so both texts
 * change together. The other privileges are worded without numbers.
 */
export const texts = {
  'vip.had': '已达成',
  'vip.max': '已达最高VIP',
  'vip.noCard': '拜访野外的神秘仙人，即可免费激活',
  'vip.immortal': `小友请留步。老夫云游半生，怀里这张${tinted('VIP卡', onPaper.accent)}珍藏多年，一直没遇上有缘人。今日见你骨骼清奇，便赠与你了！`,
  'vip.one': `可挑战${gain('VIP专属BOSS')}，独享掉落`,
  'vip.two': `战斗过程可以${gain('跳过')}`,
  'vip.three': `每日${gain('免费')}进入经验副本`,
  'vip.four': `野战更多，所得${gain('经验更多')}`,
  'vip.five': `野战与竞技场${gain('免费次数增加')}`,
  'vip.six': `宗门任务特权：${gain(`至少${VIP_SECT_TASK_STARS}星`)}`,
};
