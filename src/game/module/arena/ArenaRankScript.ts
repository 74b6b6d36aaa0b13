/*
 * Opens the window on its first tab and keeps the dot in step with `rewardRedState`.
 */
import { ArenaServiceEvents } from '@/core/events/contest/ArenaServiceEvents';
import { Node, node } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';

const ACHIEVEMENTS = 1;

/** The ladder with its daily rewards, and the rewards for ranks reached. */
export class ArenaRankScript extends ViewScriptBase {
  tabs = node(TabsScript);
  dotAchievements = node(Node);

  override onEnable(): void {
    const { arenaService } = ServiceCenter;
    this.listen(arenaService, ArenaServiceEvents.rewardRedStateChangeEvent, this.#drawDot);
    // The event tells of changes, so the state at opening is drawn by hand.
    this.#drawDot();
    this.tabs.open(0, tab => {
      // A look at the achievements counts as having seen them, which clears the state for the
      // arena's page too.
      if (tab === ACHIEVEMENTS) arenaService.rewardRedState = false;
    });
  }

  #drawDot(): void {
    this.dotAchievements.visible = ServiceCenter.arenaService.rewardRedState;
  }
}
