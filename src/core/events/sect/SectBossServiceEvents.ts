import { eventName } from '../../GameEvent';
import type { DrawerSize } from '../CustomListEvents';

/** Sent on `SectBossService`. */
export const SectBossServiceEvents = {
  ChangSectBossItemSize: eventName<DrawerSize>('SectBossServiceEvents.ChangSectBossItemSize'),
  SectBossChangeEvent: 'SectBossServiceEvents.SectBossChangeEvent',
  SectbossPlayerChangeEvent: 'SectBossServiceEvents.SectbossPlayerChangeEvent',
  SectbossSectChangeEvent: 'SectBossServiceEvents.SectbossSectChangeEvent',
  SectbossDeadEvent: 'SectBossServiceEvents.SectbossDeadEvent',
  SectNpcClickEvent: 'SectBossServiceEvents.SectNpcClickEvent',
} as const;
