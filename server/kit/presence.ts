import { dayOf } from './calendar';
import type { Role } from './Role';
import { roleState } from './state';

/** When a role came and went, and the last game day that it has seen. */
export const presence = roleState('presence', role => ({
  loginTime: 0,
  logoutTime: 0,
  day: dayOf(role.now),
}));

/** Gives the role its daily reset when one is due. */
export function catchUpWithDay(role: Role): void {
  const seen = presence(role);
  const daysPassed = dayOf(role.now) - seen.day;
  // A clock that was turned back must not hand out a day twice.
  if (daysPassed <= 0) return;
  seen.day += daysPassed;
  for (const feature of role.turn.world.features.all) feature.onNewDay?.(role, daysPassed);
}
