/*
 * Ties red dot ids to checks of the treasure service as a side effect of being imported, and maps
 * one event of that service to a change kind. The checks are closures, so the service is looked up
 * when a check runs, not at import.
 */
import { FabaoServiceEvents } from '@/core/events/equipment/FabaoServiceEvents';
import { declareRedDots, family } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';
import { FABAO_SLOTS } from './fabaoRules';

const fabao = () => ServiceCenter.fabaoService;
/**
 * Asked again by each check that needs it, so a dot follows a change of seat without being
 * declared anew.
 */
const seat = () => fabao().getSeatId();

declareRedDots({
  checks: {
    100215: () => fabao().checkFabaoRedInfo(),
    ...family(100401, SEATS, (_, each) => fabao().checkFabaoRedInfoBySeatId(each)),
    ...family(100311, FABAO_SLOTS, (_, slot) => fabao().checkFabaoRedInfoByStype(seat(), slot, true)),
    ...family(100601, FABAO_SLOTS, (_, slot) => fabao().checkFabaoRedInfoByStype(seat(), slot, false)),
    100607: () => fabao().checkFabaoEquipIsCanChange(),
    100405: () => fabao().checkFabaoIsActivateRedInfo(seat()),
    100318: () => fabao().checkFaboUpgradeRedInfo(fabao().getFabaoSeatInfoBySeatId(seat())),
    100323: () => fabao().checkFabaoEquipComposeRedInfo(fabao().getNowSelectFabaoEquipInfo()),
  },
  changes: [
    {
      source: 'fabaoService',
      event: FabaoServiceEvents.FabaogEquipIdxChangedEvent,
      kind: Kind.FabaogEquipIdxChanged,
    },
  ],
});
