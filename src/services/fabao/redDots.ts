import { FabaoServiceEvents } from '@/core/events/FabaoServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'fabaoService',
      event: FabaoServiceEvents.FabaogEquipIdxChangedEvent,
      kind: Kind.FabaogEquipIdxChanged,
    },
  ],
});
