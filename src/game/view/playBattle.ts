import type { BattleResult } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import type { BattleArgs } from '../module/battle/BattleArgs';
import { answerOf } from './answerOf';
import { LocationUtil } from './LocationUtil';

const { Battle, Common } = LocationIds;
/** What another battle takes the place of, also where that still loads. */
const REPLACED = [Battle.CoreBattleUI, Common.CommonBattleResultView, Common.CommonBattleFailView];

/** How a battle went: one that was broken off or never came is over, too, unless another has taken its place. */
export type BattleEnd = 'over' | 'replaced';

/** Plays a battle, in the place of another and its result. One that has ended stays until somebody closes it. */
export async function playBattle(args: Omit<BattleArgs, 'endHandler'>): Promise<BattleEnd> {
  const locations = LocationUtil.shared;
  for (const id of REPLACED) locations.removeLocationView(id);
  const result = await answerOf<BattleResult>(endHandler =>
    locations.switchBattleUI(Battle.CoreBattleUI, { ...args, endHandler }),
  );
  if (result !== undefined) return 'over';
  return currentBattle() ? 'replaced' : 'over';
}

/** For what follows a battle: answers once no other lies over the map, or is on its way there. */
export async function untilBattlesEnd(): Promise<void> {
  for (let id = currentBattle(); id; id = currentBattle()) await LocationUtil.shared.untilClosed(id);
}

/** The view that goes as the battle does: one that has to wait for a map of its own ends with that. */
function currentBattle(): number | undefined {
  const locations = LocationUtil.shared;
  const ground = Battle.CoreBattleMapUIView;
  if (locations.isComing(ground) && !locations.isLoctionOpen(ground)) return ground;
  return locations.isComing(Battle.CoreBattleUI) ? Battle.CoreBattleUI : undefined;
}
