import { eventName } from '../GameEvent';

/** Sent on `RedBallService`. */
export const RedBallEvents = {
  /** Some dots may have gone on or off. */
  DotsShown: eventName('RedBallEvents.DotsShown'),
} as const;
