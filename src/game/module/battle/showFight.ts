import { BattleResult, BattleResultViewType, type BattleType } from '@/core/const/battle/battle';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import type { Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { playBattle, untilBattlesEnd } from '@/game/view/playBattle';
import { showGain } from '@/game/view/showGain';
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
  /** Takes the place of that popup, and answers once its own has gone. */
  showWin?(): Promise<unknown>;
  /** Takes the place of the popup of a loss, likewise. */
  showLoss?(): Promise<unknown>;
  /** The popup of a loss follows even without awards. */
  showsDefeat?: boolean;
}

/**
 * Plays a fight and shows how it ended. The answer, whether it was won, comes once the battle and its popup have gone,
 * also if they were broken off or never came; nothing more happens once `owner` has gone. Where another battle pushes
 * this one aside no popup follows, and the answer waits for that one's end.
 */
export async function showFight(owner: Script, fight: Fight): Promise<boolean> {
  const { battle, battleFrom, map, awards = [] } = fight;
  const locations = LocationUtil.shared;
  const isWon = battle.result === BattleResult.Win;
  const start = { battle, battleFrom };
  const playing = map ? CommonViewUtil.showBattleMapUIView({ ...start, map }) : playBattle(start);
  if ((await owner.whileEnabled(playing)) === 'replaced') {
    Tips.shared.showMaterials(awards);
    await owner.whileEnabled(untilBattlesEnd());
    return isWon;
  }
  const view = locations.getLocationView(Battle.CoreBattleUI);
  await owner.whileEnabled(Promise.resolve(isWon ? celebrate(fight) : mourn(fight)));
  // Behind the popup another battle may have taken its place.
  if (view && !view.destroyed) locations.removeLocationView(Battle.CoreBattleUI);
  return isWon;
}

function celebrate({ awards, showWin }: Fight): Promise<unknown> | undefined {
  return awards && (showWin?.() ?? showVictory(awards));
}

function mourn({ awards, showLoss, showsDefeat }: Fight): Promise<unknown> | undefined {
  if (showLoss) return showLoss();
  return awards || showsDefeat ? LocationUtil.shared.visit(Common.CommonBattleFailView) : undefined;
}

/** The popup of a won challenge, which closes by itself. */
export function showVictory(materials: readonly ItemRef[]): Promise<boolean> {
  const args = {
    type: BattleResultViewType.TiaoZhanChengGong,
    label: `${LANG('Common.Reward')}({p0}s)`,
    second: RESULT_SECONDS,
    materials,
  };
  return showGain(Common.CommonBattleResultView, args, materials);
}
