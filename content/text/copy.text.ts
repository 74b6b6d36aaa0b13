/**
 * Texts for the dungeon types. The daily refresh at 5 o'clock is spelled out separately for
 * experience and material dungeons, so both need the same edit.
 */
export const texts = {
  'copy.bossTips': '还需进行{p0}次战斗可以挑战首领',
  'copy.needconditon': '主角{p0}级，通关前置关卡后开启',
  'expcopy.leveldes': '第{p0}关',
  'expcopy.lockdes': '开启,经验奖励更多',
  'expcopy.passdes': '最大通关数：第{p0}关',
  'expcopy.refreshDec': '经验副本每天凌晨5点刷新挑战次数',
  'expcopy.titledes': '经验副本第{p0}层',
  'materialcopy.copyDec': '材料副本每天凌晨5点刷新挑战次数',
  'west.resetTips': '重置倒计时:{p0}天{p1}时{p2}分',
};
