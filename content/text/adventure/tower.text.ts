export const texts = {
  'sumeru.condition': '通关上一层后解锁',
  'tower.power': '战力 {p0}',
};
