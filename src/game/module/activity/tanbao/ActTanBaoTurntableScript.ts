/*
 * Lays out the prizes of one hunt on the turntable, greys those used up and lists the logs.
 * updateView stores the activity and hunt ids and must come first, because the two refresh methods
 * look everything up by them.
 */
import { node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import type { msgActivity } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { itemsIn } from '../../kit/claims';
import { TurntableScript } from '../draws/TurntableScript';
import { huntOf } from './hunts';

/** What lies on one hunt's turntable, and who has won what of it. */
export class ActTanBaoTurntableScript extends Script {
  turntable = node(TurntableScript);
  logs = node(CustomListScript<msgActivity.DrawLog>);

  #actId = 0;
  #huntId = 0;

  updateView(actId: number, huntId: number): void {
    this.#actId = actId;
    this.#huntId = huntId;
    this.turntable.show(this.#slots().map(({ slot }) => slot && itemsIn(slot.awardId)[0]));
    this.refreshRewardState();
    this.refreshLogs();
  }

  refreshRewardState(): void {
    // A times of 0 means no limit, so such a prize is never greyed. With a times of 2 it turns
    // grey once gotNum is 2.
    for (const [index, { slot, times }] of this.#slots().entries())
      this.turntable.setGrey(index, times > 0 && (slot?.gotNum ?? 0) >= times);
  }

  refreshLogs(): void {
    // Reversed into a copy, so the order of the stored logs is untouched.
    this.logs.updateView(huntOf(this.#actId, this.#huntId)?.logs.toReversed());
  }

  #slots() {
    const { getAct15RewardDefine } = ServiceCenter.cfgService.activityContainer;
    return this.turntable.slots.map((_, index) => {
      // Slots are numbered from 1 in the key: hunt 3 and index 0 give '3-1'. The same key finds
      // both the player's slot and its table row.
      const key = `${this.#huntId}-${index + 1}`;
      return {
        slot: huntOf(this.#actId, this.#huntId)?.turntable[key],
        times: getAct15RewardDefine(key)?.cfgData.times ?? 0,
      };
    });
  }
}
