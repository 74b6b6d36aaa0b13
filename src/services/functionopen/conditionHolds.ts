import type { FunOpenDefine } from '@/config/rows/func';

export type OpenCondition = NonNullable<FunOpenDefine['cfgData']['condition']>;

/** Where a player stands, as far as the gates of functions ask. */
export interface Standing {
  level: number;
  vip: number;
  /** 0 without a sect. */
  sectLevel(): number;
  /** Whether the experience that completes the present level is held. */
  isExpFull(): boolean;
  /** How many target tasks are to be done before one is reached, or complete. */
  tasksToGo(taskId: number, mustComplete: boolean): number;
  /** The midnights since the server opened. */
  serverDays(): number;
}

/** The gate of a function: every member of the condition must hold. The local world asks it too. */
export function conditionHolds(condition: OpenCondition, player: Standing): boolean {
  const { level = 0, maxExp, vip = 0, taskId, taskAct = 0, serverOpenDelay, sectLevel } = condition;
  if (player.level < level || player.vip < vip) return false;
  if (maxExp && player.level === level && !player.isExpFull()) return false;
  if (taskId && player.tasksToGo(taskId, taskAct > 0) > 0) return false;
  if (serverOpenDelay && player.serverDays() < serverOpenDelay) return false;
  return !sectLevel || player.sectLevel() >= sectLevel;
}
