import { ActivityState } from '@/core/const/activity/activity';
import { msgActivity } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import type { Role } from '../kit/Role';
import { lastRunOf, nextRunOf, runOf } from '../kit/schedule';
import { roleState } from '../kit/state';
import type { Span } from '../kit/timetable';
import { gathered } from '../ledger/gathered';

export type ActivityRecord = Fields<msgActivity.Activity>;

const personal = roleState('activityRuns', () => ({
  /** The runs that are open for this player alone. */
  own: {} as Record<number, Span>,
  /** The last run that ended for this player alone. */
  ended: {} as Record<number, Span>,
}));

const changed = gathered(
  () => new Set<number>(),
  (role, actIds) => role.push(msgActivity.SCActivityChange, { activityDict: recordsOf(role, [...actIds]) }),
);

/** An activity's name on the schedule. */
export const eventOf = (actId: number) => `act${actId}`;

/** The run that is open for this player. */
export function runFor(role: Role, actId: number): Span | undefined {
  const { own, ended } = personal(role);
  if (own[actId]?.endTime > role.now) return own[actId];
  const shared = runOf(role, eventOf(actId));
  return shared?.openTime === ended[actId]?.openTime ? undefined : shared;
}

/** Opens an activity for one player, for whom it is not open yet. */
export function openFor(role: Role, actId: number, endTime: number): void {
  if (runFor(role, actId)) return;
  personal(role).own[actId] = { openTime: role.now, endTime };
  announce(role, actId);
}

/** Ends the present run for one player, who has had all it offers. */
export function finishFor(role: Role, actId: number): void {
  const { own, ended } = personal(role);
  const run = own[actId] ?? runFor(role, actId);
  if (!run) return;
  kindOf(role, actId)?.endFor(role, actId, run);
  ended[actId] = { openTime: run.openTime, endTime: Math.min(run.endTime, role.now) };
  delete own[actId];
  announce(role, actId);
}

/** Takes the finish of a shared run back, for a player to whom it owes something after all. */
export function resumeFor(role: Role, actId: number): void {
  delete personal(role).ended[actId];
  announce(role, actId);
}

/** Whether a run has ever ended for this player alone: for what is offered once in a life. */
export function hasFinished(role: Role, actId: number): boolean {
  return actId in personal(role).ended;
}

export function expireOwnRuns(role: Role): void {
  for (const [actId, run] of Object.entries(personal(role).own)) {
    if (run.endTime <= role.now) finishFor(role, Number(actId));
  }
}

/** Has the client told of an activity's record at the turn's end. */
export function announce(role: Role, actId: number): void {
  if (role.isOnline) changed(role).add(actId);
}

/** An activity that isn't open tells its next run, or else its last; none where it has neither. */
export function recordOf(role: Role, actId: number): ActivityRecord | undefined {
  const run = runFor(role, actId);
  if (run) return { ...kindOf(role, actId)?.record(role, actId), ...run, status: ActivityState.Open };
  const event = eventOf(actId);
  const next = !runOf(role, event) && nextRunOf(role, event);
  if (next) return { ...next, status: ActivityState.Close };
  const last = personal(role).ended[actId] ?? lastRunOf(role, event);
  return last && { ...last, status: ActivityState.End };
}

export function recordsOf(role: Role, actIds: readonly number[]): Record<number, ActivityRecord> {
  const records = actIds.map(actId => [actId, recordOf(role, actId)]);
  return Object.fromEntries(records.filter(([, record]) => record));
}

export function kindOf({ turn: { world } }: Pick<Role, 'turn'>, actId: number) {
  const type = world.tables.activityContainer.getActivityDefine(actId)?.cfgData.type;
  return world.features.activityKinds.get(type ?? 0);
}
