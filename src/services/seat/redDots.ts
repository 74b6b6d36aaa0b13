/*
 * Ties four events of `battleListService` to the kinds of change that the red dots know, one kind
 * for each event. It declares no checks, and the call runs as the module loads, so importing the
 * module is what puts the declarations in place.
 */
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    {
      source: 'battleListService',
      event: BattleListServiceEvents.EventListSelectedChange,
      kind: Kind.BattleListChanged,
    },
    {
      source: 'battleListService',
      event: BattleListServiceEvents.BattleListInfoChangedEvent,
      kind: Kind.BattleListInfoChanged,
    },
    {
      source: 'battleListService',
      event: BattleListServiceEvents.GenerJingmaiTypeChangedEvent,
      kind: Kind.JingmaiTypeChanged,
    },
    {
      source: 'battleListService',
      event: BattleListServiceEvents.GenerXinfaIdxChangedEvent,
      kind: Kind.XinfaIdxChanged,
    },
  ],
});
