import { MINUTE } from '../kit/calendar';
import { always, daily, serverDays, type Timetable, together, weekly } from '../kit/timetable';

const PREVIEW_TIME = 10 * MINUTE;

/** One timetable each, for ids that follow each other. */
const from = (firstId: number, timetables: Timetable[]) =>
  Object.fromEntries(timetables.map((timetable, index) => [firstId + index, timetable]));

const each = (count: number, timetableOf: (index: number) => Timetable) =>
  Array.from({ length: count }, (_, index) => timetableOf(index));

const evenings = (weekdays: number[]) => weekdays.map(day => weekly([day], '20:00', '20:20'));

/** So many days from the server's `first` on, and from then on one week in four. */
const monthly = (first: number, days = 7) => serverDays(first, days, 28);

const fromDay = (first: number) => serverDays(first, 10_000);

/**
 * When each activity runs: a new server begins with a handful, and the others come as its days pass, no more at a
 * time than two rows of entrances can hold.
 * The first charge and the limited packs are missing, as they open for each player in his own time.
 */
export const CALENDAR: Partial<Record<number, Timetable>> = {
  // The events of the day
  ...from(
    10001,
    each(6, index => daily(`${5 + 4 * index}:00`, `${9 + 4 * index}:00`)),
  ),
  10101: always,
  ...from(10201, evenings([1, 3, 5, 0])),
  ...from(10301, evenings([2, 4, 6])),
  10401: daily('06:00', '24:00'),
  10501: daily('12:00', '12:20'),
  ...from(10601, [daily('12:30', '12:50'), daily('19:30', '19:50'), daily('21:05', '21:25')]),

  // What is always there
  20201: always,
  20301: always,
  20401: always,
  21201: always,
  21401: always,
  21501: always,
  22301: always,
  ...from(24001, [always, always, always]),
  20501: fromDay(2),
  20601: fromDay(2),
  21701: fromDay(9),
  21001: fromDay(2),

  // A server's first weeks
  ...from(20101, [serverDays(1, 28, 56), serverDays(29, 28, 56)]),
  ...from(20103, [serverDays(15, 28, 56), serverDays(43, 28, 56)]),
  20701: serverDays(1, 7),
  20801: serverDays(2, 7),
  20901: serverDays(1, 14),
  21101: serverDays(1, 14),
  ...from(
    21301,
    each(10, index => serverDays(18 + index, 1)),
  ),
  21601: serverDays(2, 7),
  21602: serverDays(5, 56),
  21901: serverDays(28, 14),
  22101: serverDays(11, 7),
  22201: serverDays(11, 7),
  ...from(
    22401,
    each(9, index => serverDays(1 + index, index === 8 ? 2 : 1)),
  ),
  ...from(
    22501,
    each(10, index => serverDays(1 + index, 1)),
  ),

  // What comes round again
  ...from(
    21603,
    each(4, index => monthly(9 + 7 * index)),
  ),
  22001: monthly(6),
  23001: weekly([5], '00:00', '72:00'),
  25001: monthly(20, 5),
  26001: together(monthly(8, 3), monthly(22, 3)),
  ...from(
    30001,
    each(6, () => monthly(18)),
  ),
  ...from(
    30101,
    each(6, () => monthly(25)),
  ),
};

/** A preview ends as its event begins. */
export function previewOf(event: Timetable): Timetable {
  return serverOpenTime =>
    event(serverOpenTime).map(run => ({
      ...run,
      openTime: run.openTime - PREVIEW_TIME,
      endTime: run.openTime,
    }));
}
