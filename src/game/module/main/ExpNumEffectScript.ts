import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { Digits, node, Script, tweens } from '@/engine';

/** A gain of experience that floats up from the bar. */
export class ExpNumEffectScript extends Script {
  clipNum = node(Digits);

  setGain(gain: number): void {
    this.clipNum.value = `+${gain}`;
    this.node.layOut();
  }

  /** Rises from where it stands, fades and goes back to the pool. */
  float(): void {
    const done = () =>
      GamePool.shared.recover(PoolSign.ExpChangePrefab, NodeRecoverUtil.recoverNode(this.node));
    tweens.to(this.node, { y: this.node.y - 50 }, 500);
    tweens.to(this.node, { alpha: 0.7 }, 300, { delay: 400, done });
  }
}
