/** Sent on `SectBossService`. */
export const SectBossServiceEvents = {
  ChangSectBossItemSize: 'SectBossServiceEvents.ChangSectBossItemSize',
  SectBossChangeEvent: 'SectBossServiceEvents.SectBossChangeEvent',
  SectbossPlayerChangeEvent: 'SectBossServiceEvents.SectbossPlayerChangeEvent',
  SectbossSectChangeEvent: 'SectBossServiceEvents.SectbossSectChangeEvent',
  SectbossDeadEvent: 'SectBossServiceEvents.SectbossDeadEvent',
  SectNpcClickEvent: 'SectBossServiceEvents.SectNpcClickEvent',
} as const;
