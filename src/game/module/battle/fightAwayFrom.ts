import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GameLayerScript } from '../GameLayerScript';
import { type Fight, showFight } from './showFight';

interface FightAway extends Omit<Fight, 'onOver'> {
  /** After a lost fight the window stays closed. */
  endsOnLoss?: boolean;
}

/** A window closes for its fight and opens again after it, so the game scene sees the fight through. */
export function fightAwayFrom(viewId: number, fight: FightAway, args?: object): void {
  const locations = LocationUtil.shared;
  const onOver = (isWon: boolean) => {
    leaveBattleMap();
    if (isWon || !fight.endsOnLoss) locations.showLocationView(viewId, args);
  };
  locations.removeLocationView(viewId);
  showFight(GameLayerScript.shared!, { map: GameConst.common_no_scene_map, ...fight, onOver });
}

/** Goes back from a map that was entered for one battle. */
export function leaveBattleMap(): void {
  const locations = LocationUtil.shared;
  if (locations.isLoctionOpen(LocationIds.Battle.CoreBattleMapUIView)) locations.switchPreMapUI();
}
