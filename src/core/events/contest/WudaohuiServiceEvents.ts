import { eventName } from '../../GameEvent';

/** Sent on `WudaohuiService`. */
export const WudaohuiServiceEvents = {
  WudaohuiChangeStatusEvent: 'WudaohuiServiceEvents.WudaohuiChangeStatusEvent',
  WudaohuiChangeQualifyingEvent: 'WudaohuiServiceEvents.WudaohuiChangeQualifyingEvent',
  WudaohuiChangeKnockoutEvent: 'WudaohuiServiceEvents.WudaohuiChangeKnockoutEvent',
  WudaohuiKnockoutBattleEvent: 'WudaohuiServiceEvents.WudaohuiKnockoutBattleEvent',
  WudaohuiChangeKingUidEvent: 'WudaohuiServiceEvents.WudaohuiChangeKingUidEvent',
  WudaohuiChangeHotEvent: 'WudaohuiServiceEvents.WudaohuiChangeHotEvent',
  /** With who has got flowers; a forecast comes without. */
  WudaohuiOperateEvent: eventName<string | undefined>('WudaohuiServiceEvents.WudaohuiOperateEvent'),
  WudaohuiCloseOperateEvent: 'WudaohuiServiceEvents.WudaohuiCloseOperateEvent',
  WudaohuiFlowerRewardEvent: 'WudaohuiServiceEvents.WudaohuiFlowerRewardEvent',
} as const;
