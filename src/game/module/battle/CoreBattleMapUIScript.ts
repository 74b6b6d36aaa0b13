import type { BattleType } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { type BattleEnd, playBattle } from '@/game/view/playBattle';
import type { msgBattle } from '@/generated/messages';
import { MapUIBase } from '../map/MapUIBase';

export interface BattleMapArgs {
  battleInfo: msgBattle.Battle;
  /** Told that the map screen was switched, whatever the result; it closes the battle and switches back. */
  endHandler?: (switchedMap: true, end: BattleEnd) => void;
  map?: number;
  battleFrom?: BattleType;
  fromLocId?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Battle.CoreBattleMapUIView]: BattleMapArgs;
  }
}

/** The map screen of a battle that brings its own map. */
export class CoreBattleMapUIScript extends MapUIBase<BattleMapArgs> {
  #hasBattle = false;

  override onEnable(): void {
    void this.#fight();
  }

  /** Leads on, as there is no button to leave by. */
  leave(way = () => LocationUtil.shared.switchPreMapUI(this.args.fromLocId)): void {
    void this.insist(way);
  }

  /** Its battle doesn't outlive it. */
  override onDisable(): void {
    if (this.#hasBattle) LocationUtil.shared.removeLocationView(LocationIds.Battle.CoreBattleUI);
  }

  /** It has no button to leave by, so a battle that is broken off or never comes counts as ended. */
  async #fight(): Promise<void> {
    const { battleInfo: battle, battleFrom, map, endHandler } = this.args;
    let end: BattleEnd = 'over';
    if (await this.whileEnabled(this.openMap(map || GameConst.common_no_scene_map))) {
      this.#hasBattle = true;
      end = await this.whileEnabled(playBattle({ battle, battleFrom }));
    }
    endHandler?.(true, end);
  }
}
