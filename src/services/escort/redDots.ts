/*
 * Lights the escort dot by what the sect service answers. Changes of the own car, of the
 * activities and of the remaining runs are all reported as the same kind of change, so they lead
 * to the same dots.
 */
import { TimesId } from '@/core/const/TimesId';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { EscortServiceEvents } from '@/core/events/sect/EscortServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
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
    {
      source: 'activityService',
      event: ActivityServiceEvents.ActivityInfoChangeEvent,
      kind: Kind.SectRedChange,
    },
    {
      source: 'timesService',
      event: TimesServiceEvents.RefreshTimes,
      kind: Kind.SectRedChange,
      // Other counters refresh through this event too; without the filter each would trigger the
      // check.
      when: id => id === TimesId.EscortStart,
    },
  ],
});
