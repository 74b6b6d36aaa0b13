/*
 * Covers the view with two half-width boxes of cloud and slides them outward, then takes its own
 * node out of the parent. Enabling and playing share one reset, which stops running tweens and
 * puts the boxes edge to edge, so a replay starts from the closed position.
 */
import { ResPath } from '@/core/const/ResPath';
import { ease, Image, Node, node, Script, tweens } from '@/engine';
import { device } from '@/framework/adapter/platform/device';

/** Fetched only when it is played: the overlay lies hidden in every game scene. */
const CLOUD = `${ResPath.BigImageBase}cloud.png`;
const PARTING_MS = 600;
const DESKTOP_SCALE = 4;

/** Two banks of cloud that cover the screen and part. They do so once. */
export class OpenCloudEffect extends Script {
  boxLeft = node(Node);
  boxRight = node(Node);
  cloudLeft = node(Image);
  cloudRight = node(Image);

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
    for (const cloud of [this.cloudLeft, this.cloudRight]) cloud.skin = CLOUD;
    // Half a cloud plus half a box: with a cloud 600 wide and a node 800 wide it is 300 + 200 =
    // 500, so the left box ends at -500 and the right one goes from 400 to 900.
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
      // The negative x scale mirrors the right cloud.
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
