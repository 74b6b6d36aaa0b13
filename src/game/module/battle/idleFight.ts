import { BattleType } from '@/core/const/battle/battle';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { GuideManager } from '@/services/guide/GuideManager';
import type { BattleArgs } from './BattleArgs';

const KEPT_AREAS = [1, 1, 1, 1, 1, 1, 1, null, 1, 1];

/** Whether a battle goes on behind the main interface, as the story's idle fights do unless the guide shows one. */
export function staysInBackground({ battleFrom, isBoss }: BattleArgs): boolean {
  return battleFrom === BattleType.MainCopy && !isBoss && !GuideManager.getInstance().getLockAutoFight();
}

/** Shows the main interface although the battle's windows hide it, or leaves it to them again. */
export function keepMainUI(kept: boolean): void {
  mainScreen()?.mainUI?.forceShowButtons(KEPT_AREAS.map(force => (kept ? force : null)));
  // A window that is being enabled isn't counted as open yet, and has the areas worked out afterwards anyway.
  if (!kept) LocationUtil.shared.updateMainUIShowArea();
}
