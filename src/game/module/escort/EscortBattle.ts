import { registerName } from '@/core/byName';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewUtil } from '@/game/view/ViewUtil';
import type { EscortFight } from '@/services/escort/EscortService';
import { showFight } from '../battle/showFight';
import { leaveBattleMap } from '../battle/waysBack';
import { GameLayerScript } from '../GameLayerScript';

/** Shows a robbery, a seize or a replay; all windows close for it. */
export class EscortBattle {
  static async play({ battle, awards }: EscortFight, rivalUid: string | undefined): Promise<void> {
    const scene = GameLayerScript.shared;
    if (!scene) return;
    ViewUtil.shared.removeAllDialog();
    await showFight(scene, {
      battle,
      map: GameConst.common_no_scene_map,
      awards: awards.length > 0 ? awards : undefined,
      // The way back to the map doesn't wait for it: it shows over both.
      showLoss: () =>
        LocationUtil.shared.showLocationView(LocationIds.Sect.EscortBattleFailView, { rivalUid }),
    });
    leaveBattleMap();
  }
}

declare module '@/core/byName' {
  interface NamedClasses {
    EscortBattle: typeof EscortBattle;
  }
}
registerName('EscortBattle', EscortBattle);
