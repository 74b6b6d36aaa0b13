import { calendarDayOf, dayOf } from './calendar';
import type { Role } from './Role';
import { roleState } from './state';

/** When a role came and went, and the last days that it has seen, by the reset and by the calendar. */
export const presence = roleState('presence', role => ({
  loginTime: 0,
  logoutTime: 0,
  day: dayOf(role.now),
  date: 0,
}));

/** Gives the role its midnight and its daily reset when they are due. */
export function catchUpWithDay(role: Role): void {
  const seen = presence(role);
  const { all } = role.turn.world.features;
  const date = calendarDayOf(role.now);
  const daysPassed = dayOf(role.now) - seen.day;
  // A clock that was turned back must not hand out a day twice.
  const isMidnightDue = date > seen.date;
  const isResetDue = daysPassed > 0;
  // Both are noted first, as what the features do then may ask for the day again.
  if (isMidnightDue) seen.date = date;
  if (isResetDue) seen.day += daysPassed;
  if (isMidnightDue) for (const feature of all) feature.onMidnight?.(role);
  if (isResetDue) for (const feature of all) feature.onNewDay?.(role, daysPassed);
}
