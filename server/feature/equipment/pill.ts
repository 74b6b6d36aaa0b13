/*
 * Lets a seat or the pets take pills one per request and keeps how many of each pill were taken.
 * Both requests hand their own dictionary to the same helper, which checks, charges and then
 * raises the count in place. The seat dictionaries also feed the seat's share of power, so every
 * change of a count has to be followed by a recompute.
 */
import { TaskType } from '@/core/const/TaskType';
import { msgPet, msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { pillItem, pillLimit, pillProperties } from '@/services/pill/pills';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { petPills } from '../../ledger/equipment/pills';
import { requireFunction } from '../../ledger/functions';
import { levelOf } from '../../ledger/level';
import { seatState, takenSeats } from '../../ledger/lineup/lineup';
import { addSeatFields, answerSeat } from '../../ledger/lineup/seats';
import { pay } from '../../ledger/pay';
import { addShare, recompute } from '../../ledger/power';
import { did } from '../../ledger/progress';

const [PETS, PILLS] = [2, 2000021];
const PREPARED_TAKEN = { 1: 18, 2: 9, 3: 9, 4: 2, 5: 2, 6: 1 };

const seatPills = seatState('pills', (): Record<number, number> => ({}));

addSeatFields((role, seat) => ({ medicineDict: seatPills(role, seat) }));
addShare({ seat: (role, seat) => pillProperties(role.tables, seatPills(role, seat)) });

/** Pills, taken one by one by a seat or by the pets. */
export default feature({
  requests: [
    answerSeat(msgSeat.CSSeatMedicine, (role, seat, { medicineId }) => {
      requireFunction(role, PILLS);
      take(role, seatPills(role, seat), medicineId);
    }),

    answer(msgPet.CSPetMedicine, (role, { medicineId }) => {
      requireFunction(role, PETS);
      take(role, petPills(role), medicineId);
      return { medicineDict: petPills(role) };
    }),
  ],

  onPrepare(role, account) {
    if (account !== 'rich') return;
    // Writes the counts directly, so no limit is checked and nothing is paid. Ids outside the
    // prepared six keep their counts.
    for (const seat of takenSeats(role)) Object.assign(seatPills(role, seat), PREPARED_TAKEN);
    recompute(role);
  },
});

function take(role: Role, taken: Record<number, number>, pillId: number): void {
  if (!role.tables.growUpContainer.getDanYaoDefine(pillId)) refuse(ResultCode.NotFound);
  const count = taken[pillId] ?? 0;
  // The count is the one before this pill: with a limit of 5, a count of 4 passes and becomes 5,
  // and a count of 5 is refused.
  if (count >= pillLimit(role.tables, levelOf(role), pillId)) refuse(ResultCode.AtTheLimit);
  // Payment comes before the count is raised, so a refused payment leaves the count as it was.
  pay(role, [pillItem(role.tables, pillId)]);
  taken[pillId] = count + 1;
  did(role, TaskType.PillTaken);
  recompute(role);
}
