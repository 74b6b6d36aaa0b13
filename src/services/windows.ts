import { byName } from '@/core/byName';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';

/** How services reach the windows, which stand above them. Nothing opens where those aren't loaded. */
export const windows = {
  show(id: number, args?: object, shown?: () => void): void {
    byName('LocationUtil')?.shared.showLocationView(id, args, shown);
  },

  close(id: number): void {
    const view = byName('LocationUtil')?.shared.getLocationView(id);
    if (view) byName('ViewUtil')?.shared.removeView(view);
  },

  /** Whether the game scene is up, on whose layers all windows lie. */
  haveScene(): boolean {
    return byName('LocationUtil')?.shared.hasScene ?? false;
  },

  isOpen(id: number): boolean {
    return byName('LocationUtil')?.shared.isLoctionOpen(id) ?? false;
  },

  isOpenOrLoading(id: number): boolean {
    return windows.isOpen(id) || (byName('LocationUtil')?.shared.isLocationLoading(id) ?? false);
  },

  /** For what several may ask for at once: it is asked for only while it is neither open nor on its way. */
  showOnce(id: number): void {
    if (!windows.isOpenOrLoading(id) && !byName('LocationUtil')?.shared.isWaiting(id)) windows.show(id);
  },

  /** Prompts wait while this holds. */
  isBattleShown(): boolean {
    return windows.isOpen(LocationIds.Battle.BattleMain) || windows.isOpen(LocationIds.Battle.CatchMain);
  },

  /** Whether the player is on the map screen of a copy, a boss or an event. */
  isInCopy(): boolean {
    const panel = byName('LocationUtil')?.shared.getMainPanelLocId() ?? 0;
    return panel !== 0 && !GameConst.common_jump_license.some(id => id === panel);
  },

  showRewards(materials: readonly ItemRef[]): void {
    byName('CommonViewUtil')?.showRewardPanel({ materials });
  },
};
