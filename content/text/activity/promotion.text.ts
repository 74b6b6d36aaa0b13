/**
 * Button captions for sharing, mostly as pairs of before and after.
 */
export const texts = {
  'share.add': '立即添加',
  'share.added': '已添加',
  'share.invite': '立即邀请',
  'share.subscribe': '立即订阅',
  'share.subscribed': '已订阅',
  'share.times': '今日次数',
};
