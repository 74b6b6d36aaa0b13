/*
 * Gives items to a role. A list is first unpacked from reward packages, summed by item and
 * checked, and only then handed to the keeper of each kind, so a bad entry throws before anything
 * is added. hindranceOf goes through the same steps without giving, to learn beforehand whether
 * there is room.
 */
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import type { Role } from '../kit/Role';
import { keeperOf } from './itemKinds';
import { raiseLevel } from './level';

/** Gives items of any kind and returns them as the `awards` of a reply, with reward packages unpacked. */
export function grant(role: Role, items: readonly ItemRef[], times = 1): ItemRef[] {
  const awards = awardsOf(role, items, times);
  for (const { t, id, n } of awards) keeperOf(t).add(role, id, n);
  // The level is raised once, after all items are in, so it sees the whole sum of experience.
  if (awards.some(({ id }) => id === ResourceId.Exp)) raiseLevel(role);
  return awards;
}

/** The code with which `grant` would refuse these; none where there is room for all. */
export function hindranceOf(role: Role, items: readonly ItemRef[]): number | undefined {
  const counts = new Map<number, number>();
  // Room is judged by kind, so different items of one kind are added up before their keeper is
  // asked.
  for (const { t, n } of awardsOf(role, items)) counts.set(t, n + (counts.get(t) ?? 0));
  for (const [t, n] of counts) {
    const code = keeperOf(t).hindrance?.(role, n);
    if (code) return code;
  }
  return undefined;
}

/** What `grant` would give. */
export function awardsOf(role: Role, items: readonly ItemRef[], times = 1): ItemRef[] {
  // Zeros are dropped after summing, so a count of 0 is neither granted nor shown.
  const awards = summed(unpacked(role, items, times)).filter(({ n }) => n !== 0);
  for (const { t, id, n } of awards) {
    // Also stops a fractional or negative `times`.
    if (!Number.isSafeInteger(n) || n < 0) throw new Error(`${n} of item ${id} can't be given`);
    if (!role.tables.materialContainer.getItemOfAnyKind(t, id))
      throw new Error(`item ${id} of kind ${t} has no row`);
  }
  return awards;
}

/** Gives a reward package. */
export function grantReward(role: Role, rewardId: number, times = 1): ItemRef[] {
  return grant(role, rewardItems(role, rewardId), times);
}

/** What a reward package holds. */
export function rewardItems(role: Role, rewardId: number): ItemRef[] {
  const row = role.tables.recoveryContainer.getRewardDefine(rewardId)?.cfgData;
  if (!row) throw new Error(`reward ${rewardId} has no row`);
  // `show` stands in only where `reward` is missing; an empty `reward` gives nothing.
  return row.reward ?? row.show ?? [];
}

export function resource(id: ResourceId, n: number): ItemRef {
  return { t: MaterialType.Resource, id, n };
}

/**
 * The multiplier is passed down through nested packages: 2 packages at times 3, each holding 5 of
 * an item, give 30. A package must not contain itself, or this would never end.
 */
function unpacked(role: Role, items: readonly ItemRef[], times: number): ItemRef[] {
  return items.flatMap(({ t, id, n }) =>
    t === MaterialType.Award ? unpacked(role, rewardItems(role, id), n * times) : { t, id, n: n * times },
  );
}

function summed(items: ItemRef[]): ItemRef[] {
  const sums = new Map<string, ItemRef>();
  for (const item of items) {
    const key = `${item.t} ${item.id}`;
    // An item keeps the place of its first appearance, as setting an existing key does not move
    // it.
    sums.set(key, { ...item, n: item.n + (sums.get(key)?.n ?? 0) });
  }
  return [...sums.values()];
}
