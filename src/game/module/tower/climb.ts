/** The way up a tower: fight after fight, until one is lost, the top is reached or the player turns back. */

import { TOWER_WINDOW, TowerMap, TowerTab } from '@/core/const/adventure/tower';
import { BattleResultViewType, BattleType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { answerOf } from '@/game/view/answerOf';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { FloorFight } from '@/services/tower/TowerServiceBase';
import { RESULT_SECONDS, showFight } from '../battle/showFight';
import { goToCity, setOut } from '../battle/waysBack';
import { TowerChoice } from '../common/CommonBattleResultViewScript2';
import { GameLayerScript } from '../GameLayerScript';

interface Face {
  map: TowerMap;
  battleFrom?: BattleType;
  ask(): Promise<FloorFight | undefined>;
  stopAuto?(): void;
}

const FACES: Record<TowerTab, Face> = {
  [TowerTab.TongTian]: {
    map: TowerMap.TongTian,
    battleFrom: BattleType.TongTianTower,
    ask: () => ServiceCenter.tongTianTowerService.battle(),
    stopAuto() {
      ServiceCenter.tongTianTowerService.isAutoFight = false;
    },
  },
  [TowerTab.Star]: {
    map: TowerMap.Star,
    battleFrom: BattleType.StartTower,
    ask: () => ServiceCenter.starTowerService.starTowerBattle(),
    stopAuto() {
      ServiceCenter.starTowerService.autoBattle = false;
    },
  },
  [TowerTab.Sumeru]: {
    map: TowerMap.TongTian,
    ask: () => ServiceCenter.sumeruTowerService.sumeruTowerBattle(),
  },
};

/** The countdown and the button may have asked for the same fight. */
let latest: FloorFight | undefined;

/** Fights floor after floor. Where the first is refused, the window stays as it is. */
export async function climb(tab: TowerTab): Promise<void> {
  let fight = await FACES[tab].ask();
  if (!fight || fight === latest) return;
  LocationUtil.shared.removeLocationView(TOWER_WINDOW);
  const comeBackTo = setOut();
  let isEnd = false;
  while (fight) {
    latest = fight;
    isEnd = fight.isEnd;
    fight = (await showFloor(tab, fight)) ? await FACES[tab].ask() : undefined;
  }
  goToCity();
  if (!isEnd || tab === TowerTab.Star) void comeBackTo(TOWER_WINDOW, { tab });
}

/** Whether the player goes on. The window has closed for the fight, so the game scene sees it through. */
async function showFloor(tab: TowerTab, { battle, awards, id, isEnd }: FloorFight): Promise<boolean> {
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

  const showWin = isEnd ? undefined : offerNextFloor;
  const isWon = await showFight(GameLayerScript.shared!, { battle, awards, map, battleFrom, showWin });
  if (!isWon || isEnd) stopAuto?.();
  return choice === TowerChoice.Next;
}
