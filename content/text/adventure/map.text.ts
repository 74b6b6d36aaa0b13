/**
 * Asks for confirmation before skipping unexplored palaces, whose rewards are then lost.
 */
export const texts = {
  'longgong.cantPassTips': '当前有尚未寻找的宫殿,是否直接进入龙王宫？(将失去未寻找宫殿的奖励)',
};
