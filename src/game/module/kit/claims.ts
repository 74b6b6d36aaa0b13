import type { ItemRef } from '@/core/const/items';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Still to be earned, waiting to be claimed, claimed. */
export type ClaimState = 'open' | 'ready' | 'done';

/** The items themselves, or a row of the reward table. */
export type Reward = readonly ItemRef[] | number;

export const ROW_SKINS: Record<ClaimState, string> = {
  open: 'atlas/common/panel-row.png',
  ready: 'atlas/common/panel-row-ready.png',
  done: 'atlas/common/panel-row-done.png',
};

const ORDER: ClaimState[] = ['ready', 'open', 'done'];

export function claimState(reached: boolean, claimed: boolean): ClaimState {
  if (claimed) return 'done';
  return reached ? 'ready' : 'open';
}

/** What can be claimed first and what has been last; equals keep their order. */
export function readyFirst<T>(entries: readonly T[], stateOf: (entry: T) => ClaimState): T[] {
  return entries.toSorted((a, b) => ORDER.indexOf(stateOf(a)) - ORDER.indexOf(stateOf(b)));
}

export function itemsIn(reward: Reward): readonly ItemRef[] {
  return typeof reward === 'number'
    ? ServiceCenter.cfgService.recoveryContainer.getShownItems(reward)
    : reward;
}
