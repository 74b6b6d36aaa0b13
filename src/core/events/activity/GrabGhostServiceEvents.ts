/** Sent on `GrabGhostService`. */
export const GrabGhostServiceEvents = {
  GrabGhostChangeEvent: 'GrabGhostServiceEvents.GrabGhostChangeEvent',
} as const;
