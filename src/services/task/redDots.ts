import { TaskServiceEventNames } from '@/core/events/TaskServiceEventNames';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    { source: 'taskService', event: TaskServiceEventNames.TargetTaskChange, kind: Kind.TargetTaskChange },
    { source: 'taskService', event: TaskServiceEventNames.OfferTaskChange, kind: Kind.OfferTaskChange },
  ],
});
