import type { BattleResult } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import type { BattleArgs } from '../module/battle/BattleArgs';
import { answerOf } from './answerOf';
import { LocationUtil } from './LocationUtil';

const { Battle, Common } = LocationIds;
const RESULTS = [Common.CommonBattleResultView, Common.CommonBattleFailView];

/**
 * Plays a battle, in the place of another and its result, and answers with its own: with nothing where it was broken
 * off or never came. One that has ended stays on the screen until somebody closes it.
 */
export function playBattle(args: Omit<BattleArgs, 'endHandler'>): Promise<BattleResult | undefined> {
  const locations = LocationUtil.shared;
  for (const popup of RESULTS) locations.removeLocationView(popup);
  return answerOf(endHandler => locations.switchBattleUI(Battle.CoreBattleUI, { ...args, endHandler }));
}
