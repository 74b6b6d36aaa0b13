import { eventName } from '../../GameEvent';

/** The way that a step took along the cycle: so many whole rounds, and on to a position that may lie past 7. */
export interface ForgeWalk {
  effectNum: number;
  stopIndex: number;
}

/** Sent on `ForgeService`. */
export const ForgeServiceEvents = {
  SeatEquipStre: eventName<ForgeWalk>('ForgeService.SeatEquipStre'),
  ForgeTypeChangedEvent: 'ForgeService.ForgeTypeChangedEvent',
  ForgeWashPartChangeEvent: 'ForgeService.ForgeWashPartChangeEvent',
  ForgeWashLockCostChangedEvent: 'ForgeService.ForgeWashLockCostChangedEvent',
} as const;
