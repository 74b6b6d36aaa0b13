/*
 * Passes each refresh of a use counter on to the red dots as a change of kind TimesChange.
 */
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    { source: 'timesService', event: TimesServiceEvents.RefreshTimes, kind: RedBallChangeType.TimesChange },
  ],
});
