import { ease, Node, node, Script, tweens } from '@/engine';
import { device } from '@/framework/adapter/platform/device';

const PARTING_MS = 600;
const DESKTOP_SCALE = 4;

/** Two banks of cloud that cover the screen and part. They do so once. */
export class OpenCloudEffect extends Script {
  boxLeft = node(Node);
  boxRight = node(Node);
  cloudLeft = node(Node);
  cloudRight = node(Node);

  override onAwake(): void {
    this.node.touch = 'catch';
  }

  override onEnable(): void {
    this.#reset();
  }

  playEffect(): void {
    this.#reset();
    if (!this.node.parent) return;
    this.node.visible = true;
    const way = this.cloudLeft.width / 2 + this.node.width / 4;
    tweens.to(this.boxRight, { x: this.boxRight.x + way }, PARTING_MS, { ease: ease.circIn });
    tweens.to(this.boxLeft, { x: -way }, PARTING_MS, {
      ease: ease.circIn,
      done: () => this.node.removeFromParent(),
    });
  }

  #reset(): void {
    if (!device.isMobile()) {
      this.cloudLeft.scale.set(DESKTOP_SCALE);
      this.cloudRight.scale.set(-DESKTOP_SCALE, DESKTOP_SCALE);
    }
    const half = this.node.width / 2;
    for (const [index, box] of [this.boxLeft, this.boxRight].entries()) {
      tweens.clear(box);
      box.x = index * half;
      box.width = half;
    }
    this.node.visible = false;
  }
}
