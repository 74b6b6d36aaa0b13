import { RankServiceEvents } from '@/core/events/RankServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    { source: 'rankService', event: RankServiceEvents.RankWorshipChangeEvent, kind: Kind.WorshipChange },
  ],
});
