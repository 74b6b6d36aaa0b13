import { EQUIP_PARTS } from '@/core/const/items';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceCenter } from '../ServiceCenter';
import { PartSet, SET_FUN_IDS, type SetKind, SetStep } from './PartSet';

const STEPS = [SetStep.Activate, SetStep.Quench, SetStep.Advance];

/** A set of one of the player's seats, as the last reply told it. */
export function setOfSeat(kind: SetKind, seat: number): PartSet {
  const record = ServiceCenter.battleListService.getFighterInfoByIndex(seat);
  return new PartSet(kind, ServiceCenter.cfgService, part => {
    const piece = kind === 'lingxiao' ? record?.getLingxiao(part) : record?.getLeiming(part);
    return piece?.id ? piece : undefined;
  });
}

/** Whether the player can pay for a step of that kind on a part; by default on any. */
export function canAfford(set: PartSet, step: SetStep, parts: readonly number[] = EQUIP_PARTS): boolean {
  return parts.some(part => set.costsOf(step, part).some(cost => MaterialUtil.hasMaterialCount([cost])));
}

export function checkSetRed(kind: SetKind, seat: number): boolean {
  const { functionOpenService, battleListService } = ServiceCenter;
  if (!functionOpenService.isOpen(SET_FUN_IDS[kind]) || !battleListService.isHaveHeroBySeatId(seat))
    return false;
  const set = setOfSeat(kind, seat);
  return STEPS.some(step => canAfford(set, step));
}
