import { LocationIds } from '@/core/const/LocationIds';
import { untilGone } from '@/engine';
import { LocationUtil } from './LocationUtil';
import { ViewUtil } from './ViewUtil';

/**
 * For what shall not interrupt the player: the function that it gives back waits until he is done with the windows that
 * he has opened since, and answers whether none of them has led him into another copy or event.
 */
export function rememberPlace(): () => Promise<boolean> {
  const windows = [...ViewUtil.shared.currentDialogs];
  const places = [LocationUtil.shared.getMainPanelLocId(), LocationIds.Battle.CoreBattleMapUIView];
  const other = () => ViewUtil.shared.currentDialogs.find(view => !windows.includes(view));
  return async () => {
    for (let view = other(); view; view = other()) await untilGone(view);
    return !LocationUtil.shared.isInCopy || places.includes(LocationUtil.shared.getMainPanelLocId());
  };
}
