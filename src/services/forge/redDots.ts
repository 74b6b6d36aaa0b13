/*
 * Declares on import which forge checks stand behind which red dot ids, and which forge events
 * count as changes. One family asks per kind whether some seat can take a step; the other asks per
 * seat about the chosen tab, so its answers shift when the tab does.
 */
import { ForgeServiceEvents } from '@/core/events/equipment/ForgeServiceEvents';
import { declareRedDots, family } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';
import { KIND_OF_TAB } from './ForgeService';

const forge = () => ServiceCenter.forgeService;

declareRedDots({
  checks: {
    ...family(100102, KIND_OF_TAB, (_, kind) =>
      SEATS.some(seat => forge().checkForgetEquipRedInfo(seat, kind)),
    ),
    ...family(100107, SEATS, (_, seat) => forge().checkHeroHeadListRedInfo(seat)),
    // Depends on both the chosen tab and the lineup's currentListIndex.
    100111: () => forge().checkOneKeyForgeRedInfo(),
  },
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
