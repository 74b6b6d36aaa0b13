import { eventName } from '../../GameEvent';

/** Sent on `SectService`. */
export const SectServiceEvents = {
  ClickSetMemberInfoEvent: eventName<{ jobs: number[]; index: number; uid: string }>(
    'SectServiceEvents.ClickSetMemberInfoEvent',
  ),
  SectApplySetChangeEvent: 'SectServiceEvents.SectApplySetChangeEvent',
  SectInfoChangeEvent: 'SectServiceEvents.SectInfoChangeEvent',
  SectPartyEatEvent: 'SectServiceEvents.SectPartyEatEvent',
  SectApplyChangeEvent: 'SectServiceEvents.SectApplyChangeEvent',
  SectBoxChangeEvent: 'SectServiceEvents.SectBoxChangeEvent',
  SectOuitEvent: 'SectServiceEvents.SectOuitEvent',
  SectTaskStartEvent: 'SectServiceEvents.SectTaskStartEvent',
  SectRedChangeEvent: 'SectServiceEvents.SectRedChangeEvent',
  SectpartyChangeEvent: 'SectServiceEvents.SectpartyChangeEvent',
} as const;
