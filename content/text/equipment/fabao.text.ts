/**
 * Texts for activating, composing and washing treasures; washrule states the limit of two locked
 * attributes in fixed words.
 */
export const texts = {
  'fabao.activateDec': '装备同一法宝的天、地、玄、黄四件部件，即可激活',
  'fabao.final': '激活后，此处的法宝固定为「{p0}」，不可更换',
  'fabao.tipsdec': '需装备同一法宝的四件部件',
  'fabao.composeDec': '橙色及以上品质的部件才可以合成',
  'fabao.levelDes': '等级不足',
  'fabao.grade': '{p0}品',
  'fabao.washrule': '洗炼会随机生成新的附加属性，保存后才生效。\n最多可锁定两条属性，锁定需要额外的洗炼石。',
  'jingmai.maxstardec': '该部件已达最高星级',
};
