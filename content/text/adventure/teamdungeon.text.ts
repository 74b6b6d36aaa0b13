/**
 * Texts for team dungeons. The bonus hours get their minutes from the fixed :00, so {p0} to {p3}
 * can only express full hours.
 */
export const texts = {
  'teamdungeon.autoadd': '{p0}秒后自动加入队伍',
  'teamdungeon.autostart': '{p0}秒后自动开启副本',
  'teamdungeon.bekicked': '您已被踢出队伍',
  'teamdungeon.first': '首通奖励',
  'teamdungeon.open': '{p0}级开启新副本',
  'teamdungeon.tip': '{p0}:00-{p1}:00和{p2}:00-{p3}:00获得通关奖励{p4}倍收益，3人组队再加成{p5}%。',
  'teamdungeon.tips': '队伍不足3人，是否仍要挑战副本？',
  'teamdungeon.tongguan': '通关奖励',
};
