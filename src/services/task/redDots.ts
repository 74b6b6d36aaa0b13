/*
 * Lights a dot while a bounty place is finished or waiting, and links the task service's two
 * events to the kinds of change that the red dots know.
 */
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: { 700301: () => ServiceCenter.taskService.checkOfferTaskRed() },
  changes: [
    { source: 'taskService', event: TaskServiceEventNames.TargetTaskChange, kind: Kind.TargetTaskChange },
    { source: 'taskService', event: TaskServiceEventNames.OfferTaskChange, kind: Kind.OfferTaskChange },
  ],
});
