/**
 * Labels for rankings and goals; a range of places runs from {p0} to {p1}.
 */
export const texts = {
  'common.isOver': '已结束',
  'common.mine': '我的{p0}',
  'common.ranktorank': '第{p0}名~第{p1}名',
  'competition.allover': '神通无比，已完成所有目标',
};
