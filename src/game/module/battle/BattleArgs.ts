import type { BattleResult, BattleType } from '@/core/const/battle/battle';
import type { LocationIds } from '@/core/const/LocationIds';
import type { OpeningArgs } from '@/game/view/ViewArgs';
import type { msgBattle } from '@/generated/messages';

export interface BattleArgs extends OpeningArgs {
  battle: msgBattle.Battle;
  /** Runs once, a moment after the end or the skip; never if the battle is closed before. It closes the battle. */
  endHandler?: (result: BattleResult) => void;
  battleFrom?: BattleType;
  /** A boss makes its entrance first. */
  isBoss?: boolean;
  /** The fight's music plays unless this is given and neither 1 nor true. */
  isPlayMusic?: boolean | number | null;
  /** The opening story, whose talks come between the rounds. */
  isCG?: boolean;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Battle.CoreBattleUI]: BattleArgs;
    [LocationIds.Battle.BattleMain]: BattleArgs;
    [LocationIds.Battle.CGBattleMain]: BattleArgs;
  }
}
