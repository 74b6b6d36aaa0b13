/** Sent on `WudaohuiService`. */
export const WudaohuiServiceEvents = {
  WudaohuiChangeStatusEvent: 'WudaohuiServiceEvents.WudaohuiChangeStatusEvent',
  WudaohuiChangeQualifyingEvent: 'WudaohuiServiceEvents.WudaohuiChangeQualifyingEvent',
  WudaohuiChangeKnockoutEvent: 'WudaohuiServiceEvents.WudaohuiChangeKnockoutEvent',
  WudaohuiKnockoutBattleEvent: 'WudaohuiServiceEvents.WudaohuiKnockoutBattleEvent',
  WudaohuiChangeKingUidEvent: 'WudaohuiServiceEvents.WudaohuiChangeKingUidEvent',
  WudaohuiChangeHotEvent: 'WudaohuiServiceEvents.WudaohuiChangeHotEvent',
  WudaohuiOperateEvent: 'WudaohuiServiceEvents.WudaohuiOperateEvent',
  WudaohuiCloseOperateEvent: 'WudaohuiServiceEvents.WudaohuiCloseOperateEvent',
  WudaohuiFlowerRewardEvent: 'WudaohuiServiceEvents.WudaohuiFlowerRewardEvent',
} as const;
