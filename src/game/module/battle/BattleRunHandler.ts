import type { msgBattle } from '@/generated/messages';

/** What the run bar knows of a fighter. */
export interface RunningElement {
  getBattleVo(): { runSpeed: number; runValue: number };
  changeEnergy(energy: number): void;
}

/** Puts the fighters where the record has them on the run bar when a round begins. */
export class BattleRunHandler {
  static handler(
    entries: readonly msgBattle.RoundProperty[],
    elements: Readonly<Record<number, RunningElement>>,
  ): void {
    for (const { uid, speed, dist, energy } of entries) {
      const element = elements[uid];
      const unit = element.getBattleVo();
      unit.runSpeed = speed;
      unit.runValue = dist;
      element.changeEnergy(energy);
    }
  }
}
