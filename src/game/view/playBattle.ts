import type { BattleResult } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import type { BattleArgs } from '../module/battle/BattleArgs';
import { answerOf } from './answerOf';
import { LocationUtil } from './LocationUtil';

const { CoreBattleUI } = LocationIds.Battle;

/**
 * Plays a battle and answers with its result: with nothing where it was broken off or never came. One that has ended
 * stays on the screen until somebody closes it.
 */
export function playBattle(args: Omit<BattleArgs, 'endHandler'>): Promise<BattleResult | undefined> {
  return answerOf(endHandler => LocationUtil.shared.switchBattleUI(CoreBattleUI, { ...args, endHandler }));
}
