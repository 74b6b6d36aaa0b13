/**
 * Gem labels and hints; the composing note fixes the ratio at three gems of a level for one.
 */
export const texts = {
  'forge.jewelfree': '可镶嵌',
  'forge.jewelnamedes': '{p0}宝石',
  'forge.jeweltipsdec': '背包里没有宝石',
  'forge.jewelnonebetter': '没有更好的宝石可镶嵌',
  'forge.jewelcanrise': '没有更好的宝石可镶嵌，点击已镶嵌的宝石可升级',
  'forge.jewelcomposedes': '3颗同级宝石合成1颗，不足时先用低级宝石补齐',
  'forge.jewelbuytips': '宝石不足是否消耗{p0}元宝购买',
  'common.numdes': '数量',
};
