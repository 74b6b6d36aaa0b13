import type { ItemRef } from '@/core/const/items';

/** A level for one part of a set: of a seat's equipment, a ride's or the pets'. */
export interface Step {
  part: number;
  cost: ItemRef;
}

/** The position of the next part to raise: the one after the last of the highest. */
export function cursorOf(levels: readonly number[]): number {
  return (levels.lastIndexOf(Math.max(...levels)) + 1) % levels.length;
}

/**
 * What one press takes of the steps that lie ahead: as many as the purse allows. One too small for the first is told its
 * price, and without a step there is nothing to press for.
 */
export function pressOf(steps: Iterable<Step>, owned: (item: ItemRef) => number) {
  const parts: number[] = [];
  let cost: ItemRef | undefined;
  for (const step of steps) {
    const sum = { ...step.cost, n: step.cost.n + (cost?.n ?? 0) };
    if (cost && sum.n > owned(sum)) break;
    parts.push(step.part);
    cost = sum;
  }
  return cost && { parts, cost };
}
