import { JewelServiceEvents } from '@/core/events/JewelServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'jewelService',
      event: JewelServiceEvents.ForgeJewelPartChangedEvent,
      kind: Kind.ForgeJewelPartChanged,
    },
  ],
});
