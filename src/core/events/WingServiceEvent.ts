/** Sent on `WingService` and `WingEquipService`. */
export const WingServiceEvent = {
  wingSkinShow: 'WingServiceEvent.wingSkinShow',
  wingUpGrade: 'WingServiceEvent.wingUpGrade',
  wingSkinActive: 'WingServiceEvent.wingSkinActive',
  wingEquipStre: 'WingServiceEvent.wingEquipStre',
  wingEquipChange: 'WingServiceEvent.wingEquipChange',
} as const;
