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
  // The next one may have to wait for a map of its own.
  const ground = Battle.CoreBattleMapUIView;
  const isNextComing =
    locations.isComing(Battle.CoreBattleUI) ||
    (locations.isComing(ground) && !locations.isLoctionOpen(ground));
  return isNextComing ? 'replaced' : 'over';
}
