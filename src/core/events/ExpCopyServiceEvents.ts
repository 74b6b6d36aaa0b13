/** Sent on `ExpCopyService`. */
export const ExpCopyServiceEvents = {
  ExpCopySceneClickEvent: 'ExpCopyServiceEvents.ExpCopySceneClickEvent',
} as const;
