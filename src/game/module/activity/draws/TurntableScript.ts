import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { clock, Node, node, nodes, Script, timers } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { DrawPanelArgs } from '../../common/CommonRewardTipSprite2';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

const { RewardPanel2 } = LocationIds.Common;
const [FAST_MS, SLOW_MS] = [50, 200];
const FAST_LAPS = 2;
const LIGHT_OFFSET = { x: -5, y: -4 };

export interface Draw
  extends Required<Pick<DrawPanelArgs, 'costMaterial' | 'againBtnDes'>>,
    Pick<DrawPanelArgs, 'isSynEffect'> {
  /** Asks for the draw, and answers with the slot, counted from 0, on which the light stops. */
  send(): Promise<{ slot: number; awards: readonly ItemRef[] } | undefined>;
  /** What the reward panel's second button does. */
  again(): void;
  /** The result may be shown now. */
  settled(): void;
}

/** The slots of a draw, however many: a light runs over them, stops on what was won, and the reward panel opens. */
export class TurntableScript extends Script {
  slots = nodes(MaterialIconSimpleScript);
  boxLight = node(Node);

  /** From the request until the light has stopped. */
  isDrawing = false;

  #unshown: readonly ItemRef[] = [];

  show(items: readonly (ItemRef | undefined)[]): void {
    this.boxLight.visible = false;
    this.slots.forEach((slot, index) => {
      const item = items[index];
      if (item) slot.updataView(item);
      else slot.showEmpty();
    });
  }

  setGrey(index: number, isGrey: boolean): void {
    const { bg, bgDi, icon, effect } = this.slots[index];
    for (const image of [bg, bgDi, icon]) image.grey = isGrey;
    if (effect) effect.node.visible = !isGrey;
  }

  async draw(draw: Draw): Promise<void> {
    if (this.isDrawing) return;
    this.isDrawing = true;
    const drawn = await draw.send();
    if (drawn) this.#onDrawn(draw, drawn.slot, drawn.awards);
    else this.isDrawing = false;
  }

  /** What is won while the window closes is still shown. */
  override onDisable(): void {
    timers.clearAll(this);
    if (this.#unshown.length > 0) Tips.shared.showMaterials(this.#unshown);
    this.#unshown = [];
  }

  #onDrawn({ send, again, settled, ...panel }: Draw, slot: number, awards: readonly ItemRef[]): void {
    const settle = () => {
      this.isDrawing = false;
      this.#unshown = [];
      if (!this.destroyed) settled();
    };
    // An open panel shows the new awards by itself.
    if (LocationUtil.shared.isLoctionOpen(RewardPanel2)) settle();
    else if (this.destroyed) Tips.shared.showMaterials(awards);
    else {
      this.#unshown = awards;
      this.#spin(slot, () => {
        settle();
        const cb = () => (this.destroyed ? LocationUtil.shared.removeLocationView(RewardPanel2) : again());
        CommonViewUtil.showRewardPanel2({ ...panel, materials: awards, isShowEffect: true, cb });
      });
    }
  }

  /** Two fast laps and one step more, then slowly onto the target: the first slot takes another whole lap. */
  #spin(target: number, done: () => void): void {
    const count = this.slots.length;
    const fastSteps = FAST_LAPS * count + 1;
    const allSteps = fastSteps + (target > 0 && target < count ? target : count);
    let [steps, gathered] = [0, 0];
    const run = () => {
      gathered += clock.elapsed;
      if (gathered < (steps < fastSteps ? FAST_MS : SLOW_MS)) return;
      gathered = 0;
      this.#light(steps++ % count);
      if (steps < allSteps) return;
      timers.clear(this, run);
      done();
    };
    this.#light(0);
    timers.everyFrames(this, 1, run);
  }

  #light(index: number): void {
    const { x, y } = this.slots[index].node;
    Object.assign(this.boxLight, { visible: true, x: x + LIGHT_OFFSET.x, y: y + LIGHT_OFFSET.y });
  }
}
