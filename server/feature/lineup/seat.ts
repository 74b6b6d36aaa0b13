/*
 * Seats partner heroes beside the lead. A put-on request describes the whole arrangement: it is
 * checked in full before the line-up is written, then power is recomputed and the seats are
 * returned.
 */
import { TaskType } from '@/core/const/TaskType';
import { msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HeroCode } from '@/services/hero/HeroCode';
import { PARTNER_SEATS, vipOfSeat } from '@/services/seat/seats';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { vipOf } from '../../ledger/level';
import { askedPartner, formOf } from '../../ledger/lineup/heroes';
import { lineup } from '../../ledger/lineup/lineup';
import { seatRecord } from '../../ledger/lineup/seats';
import { recompute } from '../../ledger/power';
import { did } from '../../ledger/progress';

/** The four seats, and who sits on them. */
export default feature({
  requests: [
    answer(msgSeat.CSSeatQuery, allSeats),

    answer(msgSeat.CSSeatPutOnHero, (role, { putOnDict }) => {
      const filled = PARTNER_SEATS.filter(seat => Object.hasOwn(putOnDict, seat));
      // Seats must be filled from the first on without gaps: the second partner seat alone is
      // refused, as it stands in the first place of filled.
      if (filled.some((seat, place) => seat !== PARTNER_SEATS[place])) refuse(ResultCode.BadRequest);
      if (filled.some(seat => vipOf(role) < vipOfSeat(seat))) refuse(HeroCode.HERO_SEAT_LOCKED);
      const families = filled.map(seat => formOf(role, askedPartner(role, putOnDict[seat])).cfgData.same);
      // Heroes of one family share the same value, so a set smaller than the list means a
      // duplicate.
      if (new Set(families).size < families.length) refuse(HeroCode.HERO_SAME_SEATED);
      const before = lineup(role).map(seat => seat.heroUid);
      // Must be worked out before the seats are written. A hero who only changes seats is no
      // newcomer and adds no progress.
      const newcomers = filled.filter(seat => !before.includes(putOnDict[seat]));
      if (newcomers.length > 0) did(role, TaskType.HeroSeat, newcomers.length);
      // A seat left out of the request gets undefined and is thereby emptied.
      for (const seat of PARTNER_SEATS) lineup(role)[seat].heroUid = putOnDict[seat];
      recompute(role);
      return allSeats(role);
    }),
  ],
});

function allSeats(role: Role) {
  return { seats: lineup(role).map(seat => seatRecord(role, seat)) };
}
