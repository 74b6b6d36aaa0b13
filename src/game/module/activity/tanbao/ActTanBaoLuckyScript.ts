/*
 * Shows a milestone in the state its caller has worked out, and decides nothing itself. The glow
 * is on only while the state is 'ready'.
 */
import type { Act15LuckyDefine } from '@/config/rows/activityTypes';
import { Label, Node, node, Script } from '@/engine';
import { type ClaimState, itemsIn } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

/** A milestone on the lucky bar. */
export class ActTanBaoLuckyScript extends Script {
  prize = node(MaterialIconSimpleScript);
  boxGlow = node(Node);
  labelNeed = node(Label);

  show({ cfgData: { lucky, reward } }: Act15LuckyDefine, state: ClaimState): void {
    // Only the first item of the reward is shown; a reward without items empties the icon.
    const [item] = itemsIn(reward);
    if (item) this.prize.updataView({ ...item, f: state === 'done' ? 1 : 0 });
    else this.prize.showEmpty();
    this.labelNeed.text = lucky;
    this.boxGlow.active = state === 'ready';
  }
}
