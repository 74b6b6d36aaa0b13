import type { BattleResult } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import type { BattleArgs } from '../module/battle/BattleArgs';
import { answerOf } from './answerOf';
import { LocationUtil } from './LocationUtil';

const { Battle, Common } = LocationIds;
const RESULTS = [Common.CommonBattleResultView, Common.CommonBattleFailView];

/**
 * Plays a battle, in the place of another and its result. The answer comes once it has ended, was broken off or isn't
 * coming: no where another battle has taken its place. One that has ended stays on the screen until somebody closes it.
 */
export async function playBattle(args: Omit<BattleArgs, 'endHandler'>): Promise<boolean> {
  const locations = LocationUtil.shared;
  for (const popup of RESULTS) locations.removeLocationView(popup);
  const result = await answerOf<BattleResult>(endHandler =>
    locations.switchBattleUI(Battle.CoreBattleUI, { ...args, endHandler }),
  );
  return result !== undefined || !locations.isComing(Battle.CoreBattleUI);
}
