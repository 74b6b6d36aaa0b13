import { WudaohuiServiceEvents } from '@/core/events/WudaohuiServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'wudaohuiService',
      event: WudaohuiServiceEvents.WudaohuiChangeStatusEvent,
      kind: Kind.WuDaoHuiChange,
    },
    {
      source: 'wudaohuiService',
      event: WudaohuiServiceEvents.WudaohuiChangeQualifyingEvent,
      kind: Kind.WuDaoHuiChange,
    },
    {
      source: 'wudaohuiService',
      event: WudaohuiServiceEvents.WudaohuiChangeKnockoutEvent,
      kind: Kind.WuDaoHuiChange,
    },
  ],
});
