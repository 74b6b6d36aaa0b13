import { eventName } from '../../GameEvent';

/** Sent on `SpiritService`. */
export const SpiritServiceEvents = {
  /** With the rate of a critical upgrade, else 1. */
  SpiritUpGrade: eventName<number>('SpiritServiceEvents.SpiritUpGrade'),
  SpiritActivate: 'SpiritServiceEvents.SpiritActivate',
  SpiritPutOn: 'SpiritServiceEvents.SpiritPutOn',
  SpiritTakeOff: 'SpiritServiceEvents.SpiritTakeOff',
} as const;
