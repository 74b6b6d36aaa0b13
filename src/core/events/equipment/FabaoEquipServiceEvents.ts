import { eventName } from '../../GameEvent';

/** Sent on `FabaoEquipService`. */
export const FabaoEquipServiceEvents = {
  FabaoEquipPutonEvent: eventName<{ fabaoInfo: unknown; seatId: number }>(
    'FabaoEquipServiceEvents.FabaoEquipPutonEvent',
  ),
  FabaoEquipComposeEvent: 'FabaoEquipServiceEvents.FabaoEquipComposeEvent',
  FabaoEquipWashEvent: 'FabaoEquipServiceEvents.FabaoEquipWashEvent',
  FabaoEquipWashSaveEvent: 'FabaoEquipServiceEvents.FabaoEquipWashSaveEvent',
  FabaoEquipChange: 'FabaoEquipServiceEvents.FabaoEquipChange',
} as const;
