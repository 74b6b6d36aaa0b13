export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The world keeps China's time wherever it runs. Counted positive to the west, as devices do. */
export const ZONE_OFFSET = -8 * HOUR;

const RESET_HOUR = 5;

/** The number of the game day that a time lies in; it rises at the daily reset. */
export function dayOf(time: number): number {
  return calendarDayOf(time - RESET_HOUR * HOUR);
}

/** The time of the reset with which a game day begins. */
export function startOfDay(day: number): number {
  return day * DAY + RESET_HOUR * HOUR + ZONE_OFFSET;
}

/** The number of the day by the calendar, which rises at midnight. Day 0 was a Thursday. */
export function calendarDayOf(time: number): number {
  return Math.floor((time - ZONE_OFFSET) / DAY);
}

/** By the calendar, Sunday being 0. */
export function weekdayOf(time: number): number {
  return (calendarDayOf(time) + 4) % 7;
}

/** As "2030-01-02 12:00:00". */
export function clockText(time: number): string {
  return new Date(time - ZONE_OFFSET).toISOString().slice(0, 19).replace('T', ' ');
}

/** The number of the week, which begins with Monday's reset. */
export function weekOf(time: number): number {
  return Math.floor((dayOf(time) + 3) / 7);
}

export function startOfWeek(week: number): number {
  return startOfDay(7 * week - 3);
}

/** The number of the month, which begins with the reset of its first day. */
export function monthOf(time: number): number {
  const date = new Date(dayOf(time) * DAY);
  return date.getUTCFullYear() * 12 + date.getUTCMonth();
}
