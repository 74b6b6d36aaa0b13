/** The way up a tower: fight after fight, until one is lost, the top is reached or the player turns back. */

import { TOWER_WINDOW, TowerMap, TowerTab } from '@/core/const/adventure/tower';
import { BattleResultViewType, BattleType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { answerOf } from '@/game/view/answerOf';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { FloorFight, FloorFightHandler } from '@/services/tower/TowerServiceBase';
import { RESULT_SECONDS, showFight } from '../battle/showFight';
import { TowerChoice } from '../common/CommonBattleResultViewScript2';
import { GameLayerScript } from '../GameLayerScript';

interface Face {
  map: TowerMap;
  battleFrom?: BattleType;
  ask(show: FloorFightHandler, onFailed: () => void): void;
  stopAuto?(): void;
}

const FACES: Record<TowerTab, Face> = {
  [TowerTab.TongTian]: {
    map: TowerMap.TongTian,
    battleFrom: BattleType.TongTianTower,
    ask: (show, onFailed) => ServiceCenter.tongTianTowerService.battle(show, onFailed),
    stopAuto() {
      ServiceCenter.tongTianTowerService.isAutoFight = false;
    },
  },
  [TowerTab.Star]: {
    map: TowerMap.Star,
    battleFrom: BattleType.StartTower,
    ask: (show, onFailed) => ServiceCenter.starTowerService.starTowerBattle(show, onFailed),
    stopAuto() {
      ServiceCenter.starTowerService.autoBattle = false;
    },
  },
  [TowerTab.Sumeru]: {
    map: TowerMap.TongTian,
    ask: (show, onFailed) => ServiceCenter.sumeruTowerService.sumeruTowerBattle(show, onFailed),
  },
};

/** Fights the next floor. A refusal leaves the window as it is, unless `onFailed` says otherwise. */
export function climb(tab: TowerTab, onFailed = () => {}): void {
  FACES[tab].ask(reply => showFloor(tab, reply), onFailed);
}

/** The window closes for the fight, so the game scene sees it through. */
async function showFloor(tab: TowerTab, { battle, awards, id, isEnd }: FloorFight): Promise<void> {
  const { map, battleFrom, stopAuto } = FACES[tab];
  let choice: TowerChoice | undefined;

  const offerNextFloor = async () => {
    const popup = {
      type: BattleResultViewType.TiaoZhanChengGong,
      materials: awards,
      rewardsDes: LANG('common.towerFloorDes', id - 1),
      label: `${LANG('common.nestFloor')}({p0}s)`,
      second: RESULT_SECONDS,
    };
    choice = await answerOf(cb =>
      LocationUtil.shared.showLocationView(LocationIds.Common.CommonBattleResultView2, { ...popup, cb }),
    );
  };

  LocationUtil.shared.removeLocationView(TOWER_WINDOW);
  const showWin = isEnd ? undefined : offerNextFloor;
  const isWon = await showFight(GameLayerScript.shared!, { battle, awards, map, battleFrom, showWin });
  if (!isWon || isEnd) stopAuto?.();
  if (choice === TowerChoice.Next) climb(tab, () => descend(tab));
  else descend(isEnd && tab !== TowerTab.Star ? undefined : tab);
}

/** The window is asked for at once, so that one which the fail popup opens next comes to lie over it. */
function descend(tab: TowerTab | undefined): void {
  LocationUtil.shared.switchMapUI(LocationIds.MainCity.MainCityMapView);
  if (tab !== undefined) LocationUtil.shared.showLocationView(TOWER_WINDOW, { tab });
}
