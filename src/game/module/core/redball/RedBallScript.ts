import { type Node, Script } from '@/engine';
import type { RedBallNode } from '@/services/redball/RedBallNode';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A red dot that shows the state of one node of the red-dot tree. */
export class RedBallScript extends Script {
  /** 0 is a dot that its window lights by itself. */
  redId = 0;
  /** By default the node this script stands on. */
  imageRed: Node | undefined;
  /** A node whose script some checks consult. */
  paramNode: Node | undefined;

  #dot: RedBallNode | undefined;

  showRedBall(lit: boolean): void {
    (this.imageRed ?? this.node).visible = lit;
  }

  /** Shows the tree's state again, at the service's next tick. */
  refreshRedBall(): void {
    this.#unbind();
    if (this.redId <= 0) return;
    this.#dot = RedBallTree.shared.createCoreNode(this.redId);
    this.#dot?.bind(this);
    ServiceCenter.redBallService.refreshBall(this.redId);
  }

  override onEnable(): void {
    if (this.redId > 0) this.showRedBall(false);
    this.refreshRedBall();
  }

  override onDisable(): void {
    this.#unbind();
  }

  #unbind(): void {
    this.#dot?.unbind(this);
    this.#dot = undefined;
  }
}
