import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from './LocationUtil';

/**
 * For what shall not interrupt the player: the function that it gives back waits until he is done with the windows that
 * he has opened since, and answers whether none of them has led him into another copy or event.
 */
export function rememberPlace(): () => Promise<boolean> {
  const locations = LocationUtil.shared;
  const windows = locations.dialogIds;
  const places = [locations.getMainPanelLocId(), LocationIds.Battle.CoreBattleMapUIView];
  const other = () => locations.dialogIds.find(id => !windows.includes(id));
  return async () => {
    for (let id = other(); id; id = other()) await locations.untilClosed(id);
    return !locations.isInCopy || places.includes(locations.getMainPanelLocId());
  };
}
