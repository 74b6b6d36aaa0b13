import { BattleResult, BattleResultViewType, type BattleType } from '@/core/const/battle/battle';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import type { Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { followUp } from '@/game/view/followUp';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgBattle } from '@/generated/messages';

const { Battle, Common } = LocationIds;
export const RESULT_SECONDS = 3;

/** A fight that the server has already settled. */
export interface Fight {
  battle: msgBattle.Battle;
  battleFrom?: BattleType;
  /** Takes the place of the main city for this fight. */
  map?: number;
  /** For the popup of a win. Without them no popup follows, neither a win nor a loss. */
  awards?: readonly ItemRef[];
  /** Takes the place of that popup. It calls `finish` exactly once. */
  showWin?(finish: () => void): void;
  /** Takes the place of the popup of a loss, likewise. */
  showLoss?(finish: () => void): void;
  /** The popup of a loss follows even without awards. */
  showsDefeat?: boolean;
  /** Runs once the battle and its popup have gone, also if they were broken off or never came. */
  onOver(isWon: boolean): void;
}

/** Plays a fight and shows how it ended. Nothing more happens once `owner` has gone. */
export function showFight(owner: Script, fight: Fight): void {
  const { battle, battleFrom, map, awards, showWin, showLoss, showsDefeat, onOver } = fight;
  const locations = LocationUtil.shared;
  const isWon = battle.result === BattleResult.Win;
  const endHandler = followUp(owner, Battle.CoreBattleUI, () => {
    const view = locations.getLocationView(Battle.CoreBattleUI);
    const finish = () => {
      // Behind the popup another battle may have taken its place.
      if (view && !view.destroyed) locations.removeLocationView(Battle.CoreBattleUI);
      onOver(isWon);
    };
    if (!isWon && showLoss) showLoss(finish);
    else if (!isWon && (awards || showsDefeat))
      CommonViewUtil.showBattleFailView(followUp(owner, Common.CommonBattleFailView, finish));
    else if (!awards) finish();
    else if (showWin) showWin(finish);
    else showVictory(awards, followUp(owner, Common.CommonBattleResultView, finish));
  });
  if (map) CommonViewUtil.showBattleMapUIView({ battle, battleFrom, map, endHandler });
  else locations.switchBattleUI(Battle.CoreBattleUI, { battle, battleFrom, endHandler });
}

/** The popup of a won challenge, which closes by itself. */
export function showVictory(materials: readonly ItemRef[], cb: () => void): void {
  CommonViewUtil.showBattleResoutView({
    type: BattleResultViewType.TiaoZhanChengGong,
    label: `${LANG('Common.Reward')}({p0}s)`,
    second: RESULT_SECONDS,
    materials,
    cb,
  });
}
