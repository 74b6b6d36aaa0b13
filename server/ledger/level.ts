import type { UserrebornDefine } from '@/config/rows/user';
import { MaterialType, ResourceId } from '@/core/const/items';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';
import { playerChanges } from './playerChanges';
import { recompute } from './power';
import { setStack, stackCount } from './stacks';

const rank = roleState('rank', () => ({ level: 1, vip: 0 }));

export function levelOf(role: Role): number {
  return rank(role).level;
}

export function vipOf(role: Role): number {
  return rank(role).vip;
}

/** It sends no notice: as a rule the reply of a VIP task tells the new level. */
export function setVip(role: Role, vip: number): void {
  rank(role).vip = vip;
  recompute(role);
}

export function setLevel(role: Role, level: number): void {
  rank(role).level = level;
  // In this order the new power travels in the same notice.
  recompute(role);
  playerChanges(role).level = level;
}

/** The rebirths behind a player are told by the range of levels that holds the present one. */
export function rebirthOf(role: Role): UserrebornDefine['cfgData'] | undefined {
  return role.tables.userContainer.getRebornOfLevel(levelOf(role))?.cfgData;
}

/** The experience held beyond what completes the present level; below 0 while that is short. */
export function surplusExp(role: Role): number {
  const needed = role.tables.userContainer.getUserLvInfo(levelOf(role))?.cfgData.exp;
  return stackCount(role, ResourceId.Exp) - (needed ?? Number.POSITIVE_INFINITY);
}

/** Spends experience on levels, up to the last before the next rebirth. What is over stays in the bag. */
export function raiseLevel(role: Role): void {
  const cap = rebirthOf(role)?.maxlv ?? levelOf(role);
  while (levelOf(role) < cap && canCompleteLevel(role)) completeLevel(role);
}

export function canCompleteLevel(role: Role): boolean {
  return surplusExp(role) >= 0 && role.tables.userContainer.getUserLvInfo(levelOf(role) + 1) !== undefined;
}

export function completeLevel(role: Role): void {
  setStack(role, { t: MaterialType.Resource, id: ResourceId.Exp, n: surplusExp(role) });
  setLevel(role, levelOf(role) + 1);
}
