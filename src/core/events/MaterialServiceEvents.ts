import type { ItemRef } from '../const/items';
import { eventName } from '../GameEvent';

/** Sent on `MaterialService`. */
export const MaterialServiceEvents = {
  NotifyMaterialMultipleUpdate: eventName<readonly ItemRef[]>(
    'MaterialServiceEvents.NotifyMaterialMultipleUpdate',
  ),
} as const;
