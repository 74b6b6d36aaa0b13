import { ActivityServiceEvents } from '@/core/events/ActivityServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'activityService',
      event: ActivityServiceEvents.ActivityInfoChangeEvent,
      kind: Kind.ActivityChange,
    },
    {
      source: 'activityService',
      event: ActivityServiceEvents.ActivityInfoRefreshEvent,
      kind: Kind.ActivityChange,
    },
    { source: 'activityService', event: ActivityServiceEvents.SoaringPsxk, kind: Kind.SoaringPsxkClick },
    { source: 'activityService', event: ActivityServiceEvents.Activity44Click, kind: Kind.Act44Click },
  ],
});
