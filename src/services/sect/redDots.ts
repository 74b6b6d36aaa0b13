import { SectServiceEvents } from '@/core/events/SectServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    { source: 'sectService', event: SectServiceEvents.SectRedChangeEvent, kind: Kind.SectRedChange },
    { source: 'sectService', event: SectServiceEvents.SectApplyChangeEvent, kind: Kind.SectRedChange },
  ],
});
