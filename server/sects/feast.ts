import type { CropsPartyDefine } from '@/config/rows/sect';
import { msgSect } from '@/generated/messages';
import { mailPrizes, type Prizes, prizes } from '../activities/prizes';
import { dayOf } from '../kit/calendar';
import { pushCapped } from '../kit/capped';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';
import type { Turn } from '../kit/Turn';
import { vipOf } from '../ledger/level';
import { addDevote, addWealth, onlineMembersOf, requireSect } from '../ledger/sect/sects';
import type { Sect } from './register';

const MOST_LOGS = 100;
/** Of a dish's contribution, for each VIP level. */
const VIP_BONUS = 0.02;

type Feast = NonNullable<Sect['feast']>;

/** The boxes that a player has claimed on his last day, in whatever sect. */
const claimed = roleState('sectFeast', () => ({ day: 0, partyGotIds: [] as number[] }));

/** Today's feast. As it begins, the guests of the last one are mailed what they have left. */
export function feastOf(turn: Turn, sect: Sect): Feast {
  const day = dayOf(turn.now);
  if (sect.feast && sect.feast.day >= day) return sect.feast;
  const last = sect.feast;
  sect.feast = { day, score: 0, logs: [] };
  for (const { uid } of last?.logs ?? []) {
    const guest = turn.role(uid);
    if (guest && !guest.robot) mailPrizes(guest, '蟠桃会', boxesFor(guest, last!).takeDue());
  }
  return sect.feast;
}

/** All guests of a day fill them together. Whoever has been to a later feast has none left of this one. */
export function boxesFor(role: Role, { day, score }: Feast): Prizes {
  const own = claimedOn(role, day);
  const boxes = own.day === day ? role.tables.sectContainer.sectPartyBoxMap.values() : [];
  return prizes(boxes, own.partyGotIds, ({ id }) => id <= score);
}

export function claimedOn(role: Role, day: number) {
  const own = claimed(role);
  return own.day < day ? Object.assign(own, { day, partyGotIds: [] }) : own;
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
  addDevote(guest, Math.round(dish.contribute * (1 + VIP_BONUS * (guest.robot ? 0 : vipOf(guest)))));
  for (const member of onlineMembersOf(turn, sect)) member.atEnd(pushFeast);
}

function pushFeast(role: Role): void {
  role.push(msgSect.SCSectpartyChange, { party: partyRecordOf(role.turn, requireSect(role)) });
}
