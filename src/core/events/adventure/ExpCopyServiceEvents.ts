import { eventName } from '../../GameEvent';

/** Sent on `ExpCopyService`. */
export const ExpCopyServiceEvents = {
  ExpCopySceneClickEvent: eventName<{ uid: string }>('ExpCopyServiceEvents.ExpCopySceneClickEvent'),
} as const;
