import { serverOf } from '../gate/servers';
import { type Server, serverState } from './state';
import { runsAround, type Span, type Timetable } from './timetable';

/** Something that opens and closes on each server by the world's clock. Every opening is followed by its closing. */
export interface TimedEvent {
  /** One word, unique in the world: the GM command takes it. */
  name: string;
  /** Without one it runs only when it is opened by hand. */
  when?: Timetable;
  /** It pays those who are away too, so of the runs that nobody was there for each counts, not only the last. */
  paysAbsent?: true;
  onOpen?(server: Server, run: Span): void;
  onClose?(server: Server, run: Span): void;
}

interface Entry {
  /** The opening time of the last run of the timetable that was dealt with; 0 before the first. */
  planned: number;
  /** The run that is open. */
  run?: Span;
  /** The run that was closed last. */
  last?: Span;
}

const entries = serverState('schedule', (): Record<string, Entry> => ({}));

/** The run of this event that is open now. */
export function runOf(server: Server, name: string): Span | undefined {
  const run = entries(server)[name]?.run;
  return run && !isOver(run, server.turn.now) ? run : undefined;
}

/** The run that was closed last. */
export function lastRunOf(server: Server, name: string): Span | undefined {
  return entries(server)[name]?.last;
}

/** The run that its timetable opens next. */
export function nextRunOf(server: Server, name: string): Span | undefined {
  return plannedRuns(server, eventNamed(server, name)).next;
}

/** Opens an event by hand; one that is open stays so, at least until that time. */
export function openEvent(server: Server, name: string, endTime: number): void {
  const event = eventNamed(server, name);
  catchUpWith(server, event);
  const { run } = entries(server)[name];
  if (run) run.endTime = Math.max(run.endTime, endTime);
  else open(server, event, { openTime: server.turn.now, endTime });
}

/** Ends the present run before its time. */
export function closeEvent(server: Server, name: string): void {
  const event = eventNamed(server, name);
  catchUpWith(server, event);
  close(server, event);
}

/** Opens and closes what is due. Runs that came and went while nobody was there are made up for. */
export function catchUpWithSchedule(server: Server): void {
  for (const event of eventsOf(server).values()) catchUpWith(server, event);
}

function catchUpWith(server: Server, event: TimedEvent): void {
  const { now } = server.turn;
  entries(server)[event.name] ??= { planned: startOf(server, event) };
  const entry = entries(server)[event.name];
  if (entry.run && isOver(entry.run, now)) close(server, event);
  if (entry.run) return;
  for (const run of dueRuns(server, event, entry.planned)) {
    entry.planned = run.openTime;
    open(server, event, run);
    if (run.endTime <= now) close(server, event);
  }
}

/** What was over when the event was first looked at has never been missed. */
function startOf(server: Server, event: TimedEvent): number {
  const { latest } = plannedRuns(server, event);
  if (!latest) return 0;
  return latest.endTime <= server.turn.now ? latest.openTime : latest.openTime - 1;
}

/** The runs to be opened now, after the one that was planned last. */
function dueRuns(server: Server, event: TimedEvent, planned: number): Span[] {
  const { latest } = plannedRuns(server, event);
  if (!latest || latest.openTime === planned) return [];
  // A clock that was turned back must not settle a run twice.
  if (latest.openTime < planned) return latest.endTime <= server.turn.now ? [] : [latest];
  if (!event.paysAbsent) return [latest];
  const runs: Span[] = [];
  for (let time = planned; time < latest.openTime; time = runs.at(-1)!.openTime)
    runs.push(plannedRuns(server, event, time).next!);
  return runs;
}

function open(server: Server, event: TimedEvent, run: Span): void {
  entries(server)[event.name].run = run;
  event.onOpen?.(server, run);
}

function close(server: Server, event: TimedEvent): void {
  const entry = entries(server)[event.name];
  const { run } = entry;
  if (!run) return;
  entry.run = undefined;
  entry.last = { ...run, endTime: Math.min(run.endTime, server.turn.now) };
  event.onClose?.(server, entry.last);
}

/** A run that lies ahead is one from before the clock was turned back. */
function isOver(run: Span, now: number): boolean {
  return run.endTime <= now || now < run.openTime;
}

function plannedRuns({ turn, sid }: Server, { when = () => [] }: TimedEvent, time = turn.now) {
  return runsAround(when, serverOf(turn, sid)!.openTime, time);
}

export function eventsOf({ turn: { world } }: Server): ReadonlyMap<string, TimedEvent> {
  return world.features.events(world.tables);
}

function eventNamed(server: Server, name: string): TimedEvent {
  const event = eventsOf(server).get(name);
  if (!event) throw new Error(`no feature has the event "${name}"`);
  return event;
}
