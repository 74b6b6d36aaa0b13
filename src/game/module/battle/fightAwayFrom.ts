import { GameConst } from '@/core/const/GameConst';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GameLayerScript } from '../GameLayerScript';
import { type Fight, showFight } from './showFight';
import { goToCity, leaveBattleMap, setOut } from './waysBack';

interface FightAway extends Fight {
  /** After a lost fight the window stays closed. */
  endsOnLoss?: boolean;
  /** The window comes back in the main city, wherever the fight was asked for. */
  endsInCity?: boolean;
}

/** A window closes for its fight and opens again after it, so the game scene sees the fight through. */
export async function fightAwayFrom(viewId: number, fight: FightAway, args?: object): Promise<void> {
  LocationUtil.shared.removeLocationView(viewId);
  const comeBackTo = setOut();
  const isWon = await showFight(GameLayerScript.shared!, { map: GameConst.common_no_scene_map, ...fight });
  if (fight.endsInCity) goToCity();
  else leaveBattleMap();
  if (isWon || !fight.endsOnLoss) void comeBackTo(viewId, args);
}
