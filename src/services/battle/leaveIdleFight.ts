import { LocationIds } from '@/core/const/LocationIds';
import { windows } from '../windows';
import { BattleState } from './BattleState';

/** For the way to a map that doesn't open during a battle: a fight of the story that has come by itself makes way. */
export function leaveIdleFight(): void {
  if (BattleState.getInstance().isIdleFight) windows()?.removeLocationView(LocationIds.Battle.CoreBattleUI);
}
