/*
 * Defines the exchange kind, which keeps a dictionary of purchases for each run, and builds the
 * tokens of the open exchanges in an amount the caller chooses.
 */
import { ActType } from '@/core/const/activity/activity';
import type { ItemRef } from '@/core/const/items';
import type { Role } from '../kit/Role';
import { ActivityKind } from './ActivityKind';

export const exchanges = new ActivityKind(ActType.ActType41, {
  start: () => ({ bought: {} as Record<number, number> }),
  record: ({ bought }) => ({ act41: { buyDict: bought } }),
});

/** So many of the token of each exchange that is open. */
export function exchangeTokens(role: Role, n: number): ItemRef[] {
  const { act41Map } = role.tables.activityContainer;
  // Spreading makes a new object, so setting `n` leaves the table's `cost` unchanged.
  return exchanges.openIds(role).map(actid => ({ ...act41Map.first({ actid })!.cfgData.cost!, n }));
}
