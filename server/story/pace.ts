import { ResultCode } from '@/net/ResultCode';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState } from '../kit/state';

/** No fight is found and shown in less time; so many may come early all the same. */
export const PACE = { fightMs: 3000, ahead: 1000 };

/** The time up to which the role's fights are accounted for. */
const pace = roleState('storyPace', () => ({ until: 0 }));

/** Idle fights cost nothing but time, so a client that doesn't wait for them is refused. */
export function keepPace(role: Role): void {
  const earliest = role.now - PACE.ahead * PACE.fightMs;
  // The clock may have been turned back.
  const from = Math.min(Math.max(pace(role).until, earliest), role.now);
  if (from + PACE.fightMs > role.now) refuse(ResultCode.AtTheLimit);
  pace(role).until = from + PACE.fightMs;
}
