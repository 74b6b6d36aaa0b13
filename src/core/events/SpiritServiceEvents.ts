/** Sent on `SpiritService`. */
export const SpiritServiceEvents = {
  SpiritUpGrade: 'SpiritServiceEvents.SpiritUpGrade',
  SpiritActivate: 'SpiritServiceEvents.SpiritActivate',
  SpiritPutOn: 'SpiritServiceEvents.SpiritPutOn',
  SpiritTakeOff: 'SpiritServiceEvents.SpiritTakeOff',
} as const;
