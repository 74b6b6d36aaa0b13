/**
 * Labels for equipment, attributes and gems; the unlock texts name either a VIP level or a rebirth
 * count.
 */
export const texts = {
  'equip.wear': '穿戴',
  'common.wzqianghua': '强化',
  hpGrow: '生命',
  attGrow: '攻击',
  defGrow: '防御',
  'jewel.type1': '生命宝石',
  'jewel.type2': '攻击宝石',
  'jewel.type3': '防御宝石',
  'pet.openleveldes': '本部位穿戴角色等级{p0}级开',
  equip_jewel_unlock1: '达到VIP{p0}开启',
  equip_jewel_unlock2: '主角{p0}转开启',
};
