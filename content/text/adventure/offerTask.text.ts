/**
 * Hints and refusals shown when heroes are sent on offered tasks.
 */
export const texts = {
  'offerTask.upgradeDes': '主角达到{p0}级可提升',
  'offerTask.redraw': '是否刷新未领取的任务？',
  'offerTask.full': '派遣数量已满!',
  'offerTask.tooLow': '请选择符合品质的英雄！',
  'offerTask.nobody': '无符合条件的伙伴',
};
