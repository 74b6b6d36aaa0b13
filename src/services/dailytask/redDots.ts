/*
 * Ties four red dot ids to the checks of the daily task service and names the event after which
 * they may have changed.
 */
import { DailyTaskEvents } from '@/core/events/adventure/DailyTaskEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: {
    309997: () => ServiceCenter.dailyTaskService.hasClaims(),
    309998: () => ServiceCenter.dailyTaskService.ScoreRewardRecieve(),
    309999: () => ServiceCenter.dailyTaskService.hasRetrievals(),
    // Covers the other three: DailyTaskRed joins hasClaims and hasRetrievals, and hasClaims
    // already includes the score boxes.
    310000: () => ServiceCenter.dailyTaskService.DailyTaskRed(),
  },
  changes: [
    {
      source: 'dailyTaskService',
      event: DailyTaskEvents.DailyTaskAllClaim,
      kind: Kind.DailyTaskRecieveChange,
    },
  ],
});
