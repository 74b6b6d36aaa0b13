/*
 * Ties red dots to the checks that light them, for dressing and raising seats, and maps the
 * equipment update event to one kind of change. The checks fetch their services when they run, so
 * loading this module needs none of them ready.
 */
import { PartCheck } from '@/core/const/equipment/equip';
import { EQUIP_PARTS } from '@/core/const/items';
import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { declareRedDots, family } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';

const { Bare, Better } = PartCheck;

const lineup = () => ServiceCenter.battleListService;
/**
 * Names no check, unlike the two families by part below, and stops at the first part that
 * qualifies.
 */
const canDress = (seat: number) => EQUIP_PARTS.some(part => lineup().checkEquipPartRed(seat, part));
/**
 * Seat 0 has its own check, which takes no seat.
 */
const canGrow = (seat: number) =>
  seat === 0
    ? ServiceCenter.playerService.checkZhuanShengRed()
    : ServiceCenter.playerService.checkUpgradeViewRed(seat);

declareRedDots({
  checks: {
    ...family(100220, SEATS, (_, seat) => canDress(seat) || canGrow(seat)),
    ...family(100230, EQUIP_PARTS, (_, part) =>
      lineup().checkEquipPartRed(lineup().currentListIndex, part, Better),
    ),
    ...family(101230, EQUIP_PARTS, (_, part) =>
      lineup().checkEquipPartRed(lineup().currentListIndex, part, Bare),
    ),
    101238: () => canDress(lineup().currentListIndex),
    200135: dot => dot.ask('checkChangeRed'),
  },
  changes: [
    { source: 'equipService', event: EquipServiceEvents.NotifyEquipUpdate, kind: Kind.UserEquipPackChange },
  ],
});
