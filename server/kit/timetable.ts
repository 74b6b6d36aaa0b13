import { DAY, HOUR, MINUTE, ZONE_OFFSET } from './calendar';

/** One run of something timed. It is over at `endTime`. */
export interface Span {
  openTime: number;
  endTime: number;
}

/** A first run, repeated for ever where `every` is given. */
interface Series extends Span {
  every?: number;
}

/** When something runs on a server that opened at this time. Its runs must not overlap. */
export type Timetable = (serverOpenTime: number) => Series[];

const WEEK = 7 * DAY;
/** The first Sunday that the clock knows. */
const FIRST_SUNDAY = 3 * DAY + ZONE_OFFSET;
export const END_OF_TIME = Date.UTC(2100, 0);

/** From the server's opening on. */
export const always: Timetable = openTime => [{ openTime, endTime: END_OF_TIME }];

/** Every day from "12:00" to "12:20"; without an end it is a moment, like that of a settlement. */
export function daily(from: string, to = from): Timetable {
  return () => [{ ...hoursAfter(ZONE_OFFSET, from, to), every: DAY }];
}

/** The same on some days of the week, Sunday being 0. Hours past 24 reach into the following days. */
export function weekly(weekdays: readonly number[], from: string, to = from): Timetable {
  return () => weekdays.map(day => ({ ...hoursAfter(FIRST_SUNDAY + day * DAY, from, to), every: WEEK }));
}

/** So many game days from the server's `first` on, its opening day being 1; again and again where `everyDays` says so. */
export function serverDays(first: number, days: number, everyDays?: number): Timetable {
  return serverOpenTime => {
    const openTime = serverOpenTime + (first - 1) * DAY;
    return [{ openTime, endTime: openTime + days * DAY, every: everyDays && everyDays * DAY }];
  };
}

export function together(...timetables: Timetable[]): Timetable {
  return serverOpenTime => timetables.flatMap(timetable => timetable(serverOpenTime));
}

/** The run that began last, be it over or not, and the one that begins next. */
export function runsAround(timetable: Timetable, serverOpenTime: number, now: number) {
  const runs = timetable(serverOpenTime)
    .flatMap(({ openTime, endTime, every }) => {
      if (!every || now < openTime) return { openTime, endTime };
      const passed = now - openTime - ((now - openTime) % every);
      return [passed, passed + every].map(shift => ({
        openTime: openTime + shift,
        endTime: endTime + shift,
      }));
    })
    .sort((a, b) => a.openTime - b.openTime);
  return { latest: runs.findLast(run => run.openTime <= now), next: runs.find(run => run.openTime > now) };
}

function hoursAfter(midnight: number, from: string, to: string): Span {
  const timeAt = (clock: string) => {
    const [hours, minutes] = clock.split(':').map(Number);
    return midnight + hours * HOUR + minutes * MINUTE;
  };
  return { openTime: timeAt(from), endTime: timeAt(to) };
}
