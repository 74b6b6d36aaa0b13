import { TaskServiceEventNames } from '@/core/events/TaskServiceEventNames';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'taskService',
      event: TaskServiceEventNames.TargetTaskChange,
      kind: RedBallChangeType.TargetTaskChange,
    },
  ],
});
