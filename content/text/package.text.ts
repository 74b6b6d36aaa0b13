/**
 * Notes and hints for the bag, covering equipment, items and decomposing.
 */
export const texts = {
  'package.equipNote': '闲置的装备，可熔炼为材料。',
  'package.itemNote': '礼包与集齐的碎片，点击即可使用。',
  'package.nothingTicked': '请选择需要分解的装备',
  'package.wearFrom': '{p0}可穿戴',
};
