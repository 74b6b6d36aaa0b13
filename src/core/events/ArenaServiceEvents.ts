/** Sent on `ArenaService`. */
export const ArenaServiceEvents = {
  refreshArenaInfo: 'ArenaServiceEvents.refreshArenaInfo',
  clickPlayerHeadEvent: 'ArenaServiceEvents.clickPlayerHeadEvent',
  rewardRedStateChangeEvent: 'ArenaServiceEvents.rewardRedStateChangeEvent',
} as const;
