/**
 * Tower labels for power, the next floor and the unlocking condition.
 */
export const texts = {
  'sumeru.condition': '通关上一层后解锁',
  'tower.power': '战力 {p0}',
  'common.nestFloor': '下一层',
  'common.towerFloorDes': '恭喜通关第{p0}层',
};
