import { ForgeServiceEvents } from '@/core/events/ForgeServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    { source: 'forgeService', event: ForgeServiceEvents.ForgeTypeChangedEvent, kind: Kind.ForgeTypeChanged },
    {
      source: 'forgeService',
      event: ForgeServiceEvents.ForgeWashPartChangeEvent,
      kind: Kind.ForgeWashPartChanged,
    },
    {
      source: 'forgeService',
      event: ForgeServiceEvents.ForgeWashLockCostChangedEvent,
      kind: Kind.ForgeWashLockCostChanged,
    },
  ],
});
