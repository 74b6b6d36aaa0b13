/*
 * Handles jewels in the holes of seats and pets through one shared shape, a map from part to
 * holes. Each hole carries its rule, its index and the live record its jewel is stored in, so the
 * ledger functions need not know who the wearer is. Requests first build that map, which also
 * checks that the function is open, then find the named hole and act on it. Changes to pets end in
 * changedPets, which recomputes before answering.
 */
import { GameConst } from '@/core/const/GameConst';
import { TaskType } from '@/core/const/TaskType';
import { msgPet, msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { CYCLE } from '@/services/forge/forgeRules';
import { JEWEL_FUN_ID } from '@/services/jewel/jewelRules';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import {
  type Hole,
  isOpen,
  type JewelDict,
  jewelsIn,
  mergeInBag,
  mergeInHole,
  putOn,
  putOnBest,
  takeOff,
} from '../../ledger/equipment/jewels';
import { requireFunction } from '../../ledger/functions';
import { lineup, type Seat, seatState, takenSeats } from '../../ledger/lineup/lineup';
import { petParts } from '../../ledger/lineup/petEquips';
import { addPartFields, answerSeat, askedSeat, seatRecord } from '../../ledger/lineup/seats';
import { addSeatShare, addShare, recompute } from '../../ledger/power';
import { has } from '../../ledger/progress';

/** The holes of a wearer, by part. */
type Holes = Map<number, Hole[]>;

/**
 * The index counts from zero within the holes of the named part.
 */
interface HoleName {
  partsId: number;
  jewelIdx: number;
}

/** By part. */
const jewels = seatState(
  'jewels',
  (): Record<number, JewelDict> => Object.fromEntries(CYCLE.map(part => [part, {}])),
);

const jewelsOfSeat = (role: Role, seat: Seat) =>
  Object.values(jewels(role, seat)).flatMap(ofPart => jewelsIn(role, ofPart));

addPartFields((role, seat, part) => ({ jewelDict: jewels(role, seat)[part] }));
addSeatShare(jewelsOfSeat);
addShare({
  onRecomputed(role) {
    const all = lineup(role).flatMap(seat => jewelsOfSeat(role, seat));
    has(
      role,
      TaskType.JewelLevels,
      all.reduce((sum, jewel) => sum + jewel.level, 0),
    );
  },
});

/** Setting, taking out and merging jewels, for the seats, the pets and the bag. */
export default feature({
  requests: [
    answerSeat(msgSeat.CSSeatJewelPutOn, (role, seat, request) => set(role, seatHoles(role, seat), request)),

    answerSeat(msgSeat.CSSeatJewelTakeOff, (role, seat, request) =>
      takeOff(role, askedHole(seatHoles(role, seat), request)),
    ),

    answer(msgSeat.CSSeatJewelCompose, (role, request) => {
      // A jewel id sent with the request means a merge in the bag, which needs no seat and returns
      // before one is looked up. hasOwn counts only a field set on the request itself, not a
      // default inherited from a prototype.
      if (Object.hasOwn(request, 'jewelId')) return mergeInBag(role, request.jewelId, request);
      const seat = askedSeat(role, request.seatId);
      const outcome = mergeInHole(role, askedHole(seatHoles(role, seat), request), request);
      recompute(role);
      return { ...outcome, seat: seatRecord(role, seat) };
    }),

    answer(msgPet.CSPetequipJewelPuton, (role, request) => {
      set(role, petHoles(role), request);
      return changedPets(role);
    }),

    answer(msgPet.CSPetequipJewelTakeoff, (role, request) => {
      takeOff(role, askedHole(petHoles(role), request));
      return changedPets(role);
    }),

    answer(msgPet.CSPetequipJewelCompose, (role, request) => ({
      ...mergeInHole(role, askedHole(petHoles(role), request), request),
      ...changedPets(role),
    })),
  ],

  onPrepare(role, account) {
    if (account !== 'rich') return;
    for (const seat of takenSeats(role)) {
      for (const [part, holes] of holesOfSeat(role, seat)) {
        // Fills at most the first two holes of a part, and of those only the open ones.
        for (const hole of holes.slice(0, 2).filter(hole => isOpen(role, hole))) {
          // On seat 0, part 2 gets 5 + 2 - 0 = 7 in its first hole and 5 in its second. On another
          // seat, part 3 gets 3 and then 1, the lowest this can give, because the index stops at
          // 1.
          const level = (seat.id === 0 ? 5 : 3) + (part % 3) - 2 * hole.index;
          // The table must have a jewel of the hole's type at this level, since the result is used
          // unchecked.
          const jewel = role.tables.materialContainer.jewelMap.first({ stype: hole.rule.type, level })!;
          hole.jewels[hole.index] = jewel.cfgData.id;
        }
      }
    }
    recompute(role);
  },
});

/** A request that names no jewel asks for the best in every hole. */
function set(role: Role, holes: Holes, request: HoleName & { jewelId: number }): void {
  if (Object.hasOwn(request, 'jewelId')) putOn(role, askedHole(holes, request), request.jewelId);
  else putOnBest(role, [...holes.values()].flat());
}

/**
 * An unknown part and an index beyond the part's holes both end in the same refusal.
 */
function askedHole(holes: Holes, { partsId, jewelIdx }: HoleName): Hole {
  return holes.get(partsId)?.[jewelIdx] ?? refuse(ResultCode.BadRequest);
}

/**
 * Every hole of a part points at the same stored dictionary, not at a copy. Writing to hole.jewels
 * under hole.index therefore changes the seat itself, and onPrepare depends on that.
 */
function holesOfSeat(role: Role, seat: Seat): Holes {
  const ofPart = (part: number) =>
    role.tables.forgetContainer
      .getEquipJewelById(part)!
      .cfgData.jewel.map((rule, index) => ({ rule, index, jewels: jewels(role, seat)[part] }));
  return new Map(CYCLE.map(part => [part, ofPart(part)]));
}

/**
 * Requests come through here for the function check; preparation calls holesOfSeat directly and so
 * isn't held up by a closed function.
 */
function seatHoles(role: Role, seat: Seat): Holes {
  requireFunction(role, JEWEL_FUN_ID);
  return holesOfSeat(role, seat);
}

function petHoles(role: Role): Holes {
  requireFunction(role, JEWEL_FUN_ID);
  const ofPart = (part: number) => {
    const record = petParts(role)[part];
    // The dictionary is attached to the pet's record before the holes are built, so that a jewel
    // put into a hole lands in the stored record and not in a passing object.
    record.jewelDict ??= {};
    const rules = role.tables.materialContainer.getPetEquipJewel(part)!.cfgData.jewel;
    return rules.map((rule, index) => ({ rule, index, jewels: record.jewelDict! }));
  };
  return new Map(GameConst.pet_equip_streng_order.map(part => [part, ofPart(part)]));
}

/**
 * Call this after the change, as it recomputes and then hands out the parts. The merge answer
 * relies on its spreads being evaluated in order, with the merge first.
 */
function changedPets(role: Role) {
  recompute(role);
  return { partsDict: petParts(role) };
}
