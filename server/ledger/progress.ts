import { catchUpWithDay } from '../kit/presence';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';

/** What the features' `onProgress` hears. */
export interface Progress {
  /** A `TaskType`, or a feature's own number. */
  kind: number;
  /** The count of a task of this kind after this step, given its count before. */
  advance(count: number): number;
}

/** By kind: how often a role has ever done each deed, and what it has of each holding. */
const record = roleState('progress', () => ({
  done: {} as Record<number, number>,
  held: {} as Record<number, number>,
}));

/** Counts travel as int32. */
const HIGHEST_COUNT = 2 ** 31 - 1;

/** Says that a player has done something, `times` over. */
export function did(role: Role, kind: number, times = 1): void {
  if (role.robot || times <= 0) return;
  // Others may do it for a player who is away, and his new day must not wipe it at his next login.
  catchUpWithDay(role);
  const advance = (count: number) => Math.min(count + times, HIGHEST_COUNT);
  record(role).done[kind] = advance(totalOf(role, kind));
  tell(role, { kind, advance });
}

/** Says what a player now has. Nobody hears of a value that is as it was, so it may be said after every recomputation. */
export function has(role: Role, kind: number, value: number): void {
  const held = Math.min(value, HIGHEST_COUNT);
  if (role.robot || held === holdingOf(role, kind)) return;
  record(role).held[kind] = held;
  // A task that was reached stays reached when the holding shrinks.
  tell(role, { kind, advance: count => Math.max(count, held) });
}

/** The count of a task that begins now: the present holding, and 0 for a deed. */
export function holdingOf(role: Role, kind: number): number {
  return record(role).held[kind] ?? 0;
}

/** The count of a task for which the past counts too: the present holding, or all deeds since the role was made. */
export function totalOf(role: Role, kind: number): number {
  return record(role).done[kind] ?? holdingOf(role, kind);
}

function tell(role: Role, progress: Progress): void {
  for (const feature of role.turn.world.features.all) feature.onProgress?.(role, progress);
}
