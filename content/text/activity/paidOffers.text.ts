/*
 * Texts for offers tied to recharging, including reset periods, day counts and purchase prices.
 */
import { onLacquer, tinted } from '@/core/const/palette';

/**
 * The colour is wrapped around the placeholder, so whatever amount is filled in later appears
 * tinted in both act25 texts.
 */
const daily = tinted('{p0}元', onLacquer.good);

export const texts = {
  'act14.period1': '每日重置',
  'act14.period2': '每周重置',
  'act14.period3': '每月重置',
  'act25.hhlcDes': `每日充值满${daily}即计一天，<br/>每满七天再得一件珍品！`,
  'act25.ttflDes': `每日充值满${daily}即计一天，<br/>累满七天赢取压轴大奖！`,
  'act34.rule': '今日充值满{p0}元，\n得固定奖励，再任选两件珍宝！',
  'activity.act30title': '累计充值{p0}元',
  'activity.allrechargeday': '累计充值{p0}天',
  'activity.cdxq': '充点小钱',
  'common.bought': '已购买',
  'common.howmuchbuy': '{p0}元购买',
  'common.needrecharge': '再充值{p0}元可以购买',
};
