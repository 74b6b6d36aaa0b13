import { DailyTaskEvents } from '@/core/events/DailyTaskEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'dailyTaskService',
      event: DailyTaskEvents.DailyTaskAllClaim,
      kind: Kind.DailyTaskRecieveChange,
    },
  ],
});
