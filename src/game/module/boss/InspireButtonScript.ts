/*
 * Shows how far the player is inspired against one boss, as a bar and a percentage, and opens the
 * inspire popup on a tap. Its owner calls show, which draws from the rules of the boss type and
 * keeps the boss for the tap.
 */
import { LocationIds } from '@/core/const/LocationIds';
import type { WhichBoss } from '@/core/events/contest/BossServiceEvents';
import { Label, node, Script } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { LocationUtil } from '@/game/view/LocationUtil';
import { canInspire, inspiringOf, percentOf } from './inspiring';

/** The kit's `InspireButton`: it shows how far the player is inspired, and opens the popup. */
export class InspireButtonScript extends Script {
  inspireProgress = node(CustomProgressBar);
  inspireLabel = node(Label);

  show({ bossType, bossId }: WhichBoss): void {
    // The rules of this type must have been added before, or the next line fails on undefined.
    const rules = inspiringOf(bossType)!;
    this.inspireProgress.value = rules.count(bossId) / rules.max;
    this.inspireLabel.text = `${percentOf(rules, bossId)}%`;
    this.#boss = { bossType, bossId };
  }

  /**
   * Undefined until the first show, so an earlier tap does nothing.
   */
  #boss: WhichBoss | undefined;

  override onAwake(): void {
    this.onClick(this.node, this.#open);
  }

  /** The popup has no meaning beyond the field. */
  override onDisable(): void {
    LocationUtil.shared.removeLocationView(LocationIds.Boss.BossInspireView);
  }

  #open(): void {
    const boss = this.#boss;
    if (boss && canInspire(inspiringOf(boss.bossType)!, boss.bossId))
      LocationUtil.shared.showLocationView(LocationIds.Boss.BossInspireView, boss);
  }
}
