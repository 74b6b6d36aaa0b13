import { eventName } from '../../GameEvent';

/** Sent on `ArenaService`. */
export const ArenaServiceEvents = {
  refreshArenaInfo: 'ArenaServiceEvents.refreshArenaInfo',
  clickPlayerHeadEvent: eventName<{ index: number }>('ArenaServiceEvents.clickPlayerHeadEvent'),
  rewardRedStateChangeEvent: 'ArenaServiceEvents.rewardRedStateChangeEvent',
} as const;
