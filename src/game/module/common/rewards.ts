import type { ItemRef } from '@/core/const/items';
import type { Node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

export const ICONS_IN_A_ROW = 5;

/** How a popup is told what to show: by a row of the reward table, or by the items themselves. */
export interface RewardArgs {
  rewardId?: number;
  materials?: ItemRef | readonly ItemRef[];
}

/** The items to show; where both are given, those that `winner` names. */
export function itemsOf({ rewardId, materials }: RewardArgs, winner: keyof RewardArgs): readonly ItemRef[] {
  if (materials && (winner === 'materials' || !rewardId)) return [materials].flat();
  return ServiceCenter.cfgService.recoveryContainer.getShownItems(rewardId);
}

/** Popups are laid out for two rows of icons; all their parts hang on edges and follow the root. */
export function shortenForOneRow(root: Node, items: readonly ItemRef[], by = 140): void {
  if (items.length <= ICONS_IN_A_ROW) root.height -= by;
}
