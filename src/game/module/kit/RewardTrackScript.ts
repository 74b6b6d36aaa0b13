import { node, nodes, Script } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { type Chest, ChestScript } from './ChestScript';

/** A bar with chests at even steps, however uneven their needs: the filling reaches each just as it opens. */
export class RewardTrackScript extends Script {
  bar = node(CustomProgressBar);
  chests = nodes(ChestScript);

  /** The chests come in rising order. */
  show(value: number, chests: readonly Chest[]): void {
    this.chests.forEach((script, index) => {
      script.node.visible = index < chests.length;
      if (!script.node.visible) return;
      script.show(chests[index]);
      script.node.x = (this.bar.width * (index + 1)) / chests.length - script.node.width / 2;
    });
    const steps = chests.map(({ need }, index) => {
      const from = chests[index - 1]?.need ?? 0;
      return value >= need ? 1 : Math.max(0, (value - from) / (need - from));
    });
    this.bar.value = steps.reduce((sum, step) => sum + step, 0) / chests.length;
  }
}
