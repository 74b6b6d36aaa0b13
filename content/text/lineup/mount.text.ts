/**
 * Texts for mount and wing equipment; both opening notes carry stage 3 as fixed text, not as a
 * placeholder.
 */
export const texts = {
  'general.mountequip.noopen': '坐骑达到3阶后开启',
  'general.mountequip.skill': '坐骑装备技能',
  'general.wingequip.noopen': '翅膀达到3阶后开启',
  'general.wingequip.skill': '翅膀装备技能',
  'general.wingequip.no': '未穿戴装备',
  'general.wingequip.road': '获取途径',
  'general.wingequip.stren': '强化等级：{p0}',
  'general.skin.grade': '升至{p0}阶后获得',
};
