import { clock, FrameStage } from '../clock';
import { guarded } from '../guarded';

interface Flowing {
  readonly destroyed: boolean;
  layOut(): void;
}

/** Boxes within boxes settle in one frame; two that keep upsetting each other must not hang it. */
const MOST_ROUNDS = 12;

let waiting = new Set<Flowing>();

/** Has a node laid out before the frame is drawn, once however often it is asked for. */
export function reflow(node: Flowing): void {
  waiting.add(node);
}

clock.own(FrameStage.Layout, () => {
  for (let round = 0; round < MOST_ROUNDS && waiting.size > 0; round++) {
    const nodes = waiting;
    waiting = new Set();
    for (const node of nodes) {
      if (!node.destroyed) guarded(() => node.layOut());
    }
  }
});
