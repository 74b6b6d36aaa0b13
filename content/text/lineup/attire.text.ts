/**
 * Labels for titles and outfits, with collected and needed parts in {p0} and {p1}.
 */
export const texts = {
  'attire.titletips1': '未获得称号',
  'attire.wear': '穿 戴',
  'attire.takeOff': '卸 下',
  'attire.owned': '已拥有',
  'attire.collect': '激活：收集所有部件({p0}/{p1})',
  'attire.nothingTicked': '请选择需要分解的碎片',
  'common.forever': '永久',
};
