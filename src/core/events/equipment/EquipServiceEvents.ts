import type { ItemRef } from '../../const/items';
import { eventName } from '../../GameEvent';

type WashLines = readonly { id: number; val: number }[];

/** Sent on `EquipService`. */
export const EquipServiceEvents = {
  NotifyEquipUpdate: 'EquipServiceEvents.NotifyEquipUpdate',
  /** With the rolled lines, which the piece has only once they are kept. */
  EquipWashBack: eventName<WashLines>('EquipServiceEvents.EquipWashBack'),
  EquipWashSaveBack: eventName<WashLines>('EquipServiceEvents.EquipWashSaveBack'),
  /** With what the pieces gave. */
  EquipDecompose: eventName<readonly ItemRef[]>('EquipServiceEvents.EquipDecompose'),
  /** From the seats, with the record of the god piece that was made on one. */
  GodEquipNotify: eventName<{ id: number; t: number }>('EquipServiceEvents.GodEquipNotify'),
  GodEquipComposeEvent: 'EquipServiceEvents.GodEquipComposeEvent',
} as const;
