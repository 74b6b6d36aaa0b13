/*
 * Picks the ViewUtil call for a window by the type of its location row. The row's parameter m
 * decides about the mask, and for dialogs it is also the mask's alpha.
 */
import type { LocationDefine } from '@/config/rows/func';
import { LocationType } from '@/core/const/views';
import type { Node } from '@/engine';
import { ViewUtil } from './ViewUtil';

/** Puts a window on the layer of its row's type, closing the one that holds its group. */
export function placeWindow(view: Node, row: LocationDefine): void {
  const views = ViewUtil.shared;
  // An empty or zero group counts as none.
  const group = row.cfgData.group || undefined;
  const { m } = row.getTypeParam();
  // An m of 0 still asks for a mask; only a missing one goes without.
  const withMask = m !== undefined;
  const ways: Record<number, () => void> = {
    [LocationType.Map]: () => views.showMapView(view, group),
    [LocationType.MapUI]: () => views.showMapUIView(view, group),
    [LocationType.Battle]: () => views.showBattleView(view, group),
    [LocationType.BattleUI]: () => views.showBattleUIView(view),
    [LocationType.View]: () => views.showView(view, undefined, withMask),
    [LocationType.Dialog]: () => views.showDialog(view, undefined, { withMask, alpha: m }),
    [LocationType.Alert]: () => views.showAlert(view, group, withMask),
  };
  // A row without a type is shown as a dialog.
  ways[row.cfgData.type ?? LocationType.Dialog]();
}
