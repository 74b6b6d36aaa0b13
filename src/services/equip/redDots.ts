import { EquipServiceEvents } from '@/core/events/EquipServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    { source: 'equipService', event: EquipServiceEvents.NotifyEquipUpdate, kind: Kind.UserEquipPackChange },
  ],
});
