/**
 * General texts for loading failures, rewards and the unlocking of functions, where the condition
 * is either a character level or a VIP level in {p0}.
 */
export const texts = {
  'main.loadFailed': '资源加载失败：{p0}',
  'main.windowFailed': '界面加载失败，请稍后再试',
  'main.startFailed': '游戏启动失败，请重试！',
  'common.disabledMainCityBtntips': '不能返回主城',
  'coomon.rewarddes': '立即领取',
  'task.finished': '(已完成)',
  'function.unlock': '解锁',
  'function.atLevel': '等级达到{p0}级开启',
  'function.atVip': 'vip等级达到{p0}级开启',
  'function.tapToClaim': '点击图标领取',
  'function.allUnlocked': '已全部解锁',
};
