import type { BattleType } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { followUp } from '@/game/view/followUp';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgBattle } from '@/generated/messages';
import { MapUIBase } from '../map/MapUIBase';

export interface BattleMapArgs {
  battleInfo: msgBattle.Battle;
  /** Told that the map screen was switched, whatever the result; it closes the battle and switches back. */
  endHandler?: (switchedMap: true) => void;
  map?: number;
  battleFrom?: BattleType;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Battle.CoreBattleMapUIView]: BattleMapArgs;
  }
}

/** The map screen of a battle that brings its own map. */
export class CoreBattleMapUIScript extends MapUIBase<BattleMapArgs> {
  #hasBattle = false;

  /** It has no button to leave by, so a battle that is broken off or never comes counts as ended. */
  override onEnable(): void {
    const onEnd = followUp(this, LocationIds.Battle.CoreBattleUI, () => this.args.endHandler?.(true));
    this.openMap(this.args.map || GameConst.common_no_scene_map, () => this.#fight(onEnd));
  }

  /** Its battle doesn't outlive it. */
  override onDisable(): void {
    if (this.#hasBattle) LocationUtil.shared.removeLocationView(LocationIds.Battle.CoreBattleUI);
  }

  #fight(endHandler: () => void): void {
    if (this.destroyed) return;
    const { battleInfo: battle, battleFrom } = this.args;
    this.#hasBattle = true;
    LocationUtil.shared.switchBattleUI(LocationIds.Battle.CoreBattleUI, {
      battle,
      battleFrom,
      endHandler,
    });
  }
}
