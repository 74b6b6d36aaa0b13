/*
 * Keeps for each role how many floors of each tower it has cleared, 0 until a number is set, and
 * reports every number set to the tower's task type; a lower one overwrites a higher.
 */
import { TowerTab } from '@/core/const/adventure/tower';
import { TaskType } from '@/core/const/TaskType';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';
import { has } from '../progress';

const HOLDINGS = {
  [TowerTab.TongTian]: TaskType.ImmortalFloor,
  [TowerTab.Star]: TaskType.StartowerFloor,
  [TowerTab.Sumeru]: TaskType.SumeruFloor,
};

const cleared = roleState('towers', (): Partial<Record<TowerTab, number>> => ({}));

export function floorsCleared(role: Role, tower: TowerTab): number {
  return cleared(role)[tower] ?? 0;
}

export function setFloorsCleared(role: Role, tower: TowerTab, floors: number): void {
  cleared(role)[tower] = floors;
  has(role, HOLDINGS[tower], floors);
}
