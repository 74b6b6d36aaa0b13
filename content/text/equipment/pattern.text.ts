/**
 * Pattern bonuses, and separate warnings before decomposing strengthened or five-star patterns.
 */
export const texts = {
  fbhpmaxR: '生命加成',
  fbattR: '攻击加成',
  fbdefR: '防御加成',
  'pattern.strengtip': '每强化{p0}级，新增或提升一条副属性',
  'pattern.decompose1': '所选战纹中有已强化的战纹，确定分解吗？',
  'pattern.decompose2': '所选战纹中有五星战纹，确定分解吗？',
};
