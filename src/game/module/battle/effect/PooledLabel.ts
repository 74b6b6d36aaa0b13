import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { Script } from '@/engine';

/** A label over a figure; the figure takes it from the pool and puts it back. */
export class PooledLabel extends Script {
  /** Resets the node and takes it off the screen. */
  recover(): void {
    NodeRecoverUtil.recoverNode(this.node);
  }
}
