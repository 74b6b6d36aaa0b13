import { CallServiceEvents } from '@/core/events/CallServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [{ source: 'callService', event: CallServiceEvents.RefreshCallInfoEvent, kind: Kind.CallChange }],
});
