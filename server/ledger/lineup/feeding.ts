import type { ItemRef } from '@/core/const/items';
import type { Role } from '../../kit/Role';
import { payOrBuy } from '../pay';

/** A feeding counts so many times over when a roll from 0 to 1 stays below the figure. */
const CRITS = [
  { below: 0.02, rate: 5 },
  { below: 0.12, rate: 2 },
];

/** One step of a mount, wings or a spirit towards its next grade; with `isBuy` ingots pay for what is missing. Returns the critical rate. */
export function feed(
  role: Role,
  growth: { level: number; exp: number },
  { max, streng, cost }: { max: number; streng: number; cost: readonly ItemRef[] },
  isBuy: boolean,
): number {
  for (const item of cost) payOrBuy(role, item, isBuy);
  const roll = Math.random();
  const critRate = CRITS.find(({ below }) => roll < below)?.rate ?? 1;
  growth.exp += streng * critRate;
  if (growth.exp >= max) Object.assign(growth, { level: growth.level + 1, exp: 0 });
  return critRate;
}
