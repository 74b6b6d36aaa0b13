import type { msgBattle } from '@/generated/messages';
import type { BattleElements } from '../runtime/BattleElementRuntime';

/** Puts the fighters where the record has them on the run bar when a round begins. */
export class BattleRunHandler {
  static handler(entries: readonly msgBattle.RoundProperty[], elements: BattleElements): void {
    for (const { uid, speed, dist, energy } of entries) {
      const element = elements[uid];
      if (!element) continue;
      const unit = element.getBattleVo();
      unit.runSpeed = speed;
      unit.runValue = dist;
      element.battleExpressScript.changeEnergy(energy);
    }
  }
}
