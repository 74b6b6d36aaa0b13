/*
 * Runs the daily feast of a sect: a dish raises the score, is logged, and pays both the sect and
 * the guest. No timer starts a new day; the first access after the date changes replaces the old
 * record, so reach the feast through feastOf and not through the sect's field.
 */
import type { CropsPartyDefine } from '@/config/rows/sect';
import { msgSect } from '@/generated/messages';
import { dayOf } from '../kit/calendar';
import { pushCapped } from '../kit/capped';
import type { Role } from '../kit/Role';
import type { Turn } from '../kit/Turn';
import { vipOf } from '../ledger/level';
import { addDevote, addWealth, onlineMembersOf, requireSect } from '../ledger/sect/sects';
import type { Sect } from './register';

const MOST_LOGS = 100;
/** Of a dish's contribution, for each VIP level. */
const VIP_BONUS = 0.02;

/** Today's feast. */
export function feastOf(turn: Turn, sect: Sect) {
  const day = dayOf(turn.now);
  if (!sect.feast || sect.feast.day < day) sect.feast = { day, score: 0, logs: [] };
  return sect.feast;
}

export function partyRecordOf(turn: Turn, sect: Sect) {
  const { score, logs } = feastOf(turn, sect);
  return { score, logs };
}

/** All that a dish gives, to a player or a robot. */
export function serve(guest: Role, { cfgData: dish }: CropsPartyDefine, time = guest.now): void {
  const { turn } = guest;
  const sect = requireSect(guest);
  const feast = feastOf(turn, sect);
  feast.score += dish.party;
  pushCapped(feast.logs, { uid: guest.uid, partyId: dish.id, time }, MOST_LOGS);
  addWealth(turn, sect, dish.money);
  // A dish worth 100 gives a VIP 5 player 100 × 1.1 = 110; robots get the plain 100.
  addDevote(guest, Math.round(dish.contribute * (1 + VIP_BONUS * (guest.robot ? 0 : vipOf(guest)))));
  // The message is built when pushFeast runs, not here, so it carries the feast as it stands then.
  for (const member of onlineMembersOf(turn, sect)) member.atEnd(pushFeast);
}

function pushFeast(role: Role): void {
  role.push(msgSect.SCSectpartyChange, { party: partyRecordOf(role.turn, requireSect(role)) });
}
