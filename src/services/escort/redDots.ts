import { EscortServiceEvents } from '@/core/events/EscortServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'escortService',
      event: EscortServiceEvents.UserEscortCarChangeEvent,
      kind: Kind.SectRedChange,
    },
  ],
});
