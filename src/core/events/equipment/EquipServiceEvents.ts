import type { ItemRef } from '../../const/items';
import { eventName } from '../../GameEvent';

type WashLines = readonly { id: number; val: number }[];

/** Sent on `EquipService`. */
export const EquipServiceEvents = {
  NotifyEquipUpdate: 'EquipServiceEvents.NotifyEquipUpdate',
  EquipWashSaveBack: eventName<WashLines>('EquipServiceEvents.EquipWashSaveBack'),
  /** With what the pieces gave. */
  EquipDecompose: eventName<readonly ItemRef[]>('EquipServiceEvents.EquipDecompose'),
  GodEquipComposeEvent: 'EquipServiceEvents.GodEquipComposeEvent',
} as const;
