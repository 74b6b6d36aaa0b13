/** Sent on `BossService`. */
export const BossServiceEvents = {
  RefeshVipBossInfo: 'BossServiceEvents.RefeshVipBossInfo',
  ChangWorldBossItemSize: 'BossServiceEvents.ChangWorldBossItemSize',
  ChangMingYuBossItemSize: 'BossServiceEvents.ChangMingYuBossItemSize',
  BossChange: 'BossServiceEvents.SCWorldbossChange',
  BossPlayerChange: 'BossServiceEvents.WorldbossPlayerChange',
  BossDead: 'BossServiceEvents.SCWorldbossDead',
  BossSceneClickEvent: 'BossServiceEvents.BossSceneClickEvent',
  BossTipsRefreshEvent: 'BossServiceEvents.BossTipsRefreshEvent',
  BossActivationChangeEvent: 'BossServiceEvents.BossActivationChangeEvent',
} as const;
