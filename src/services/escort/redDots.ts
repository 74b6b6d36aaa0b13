import { EscortServiceEvents } from '@/core/events/sect/EscortServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: { 400104: () => ServiceCenter.sectService.checkEscortRed() },
  changes: [
    {
      source: 'escortService',
      event: EscortServiceEvents.UserEscortCarChangeEvent,
      kind: Kind.SectRedChange,
    },
  ],
});
