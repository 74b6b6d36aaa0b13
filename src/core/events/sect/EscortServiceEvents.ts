/** Sent on `EscortService`. */
export const EscortServiceEvents = {
  EscortLogRefreshEvent: 'EscortServiceEvents.EscortLogRefreshEvent',
  UserEscortCarChangeEvent: 'EscortServiceEvents.UserEscortCarChangeEvent',
  EscortReportRefreshEvent: 'EscortServiceEvents.EscortReportRefreshEvent',
} as const;
