/*
 * Works through a queue of function ids, one banner at a time. #next fills and widens the banner,
 * #wait holds it until a touch or a timeout, #fly sends a copy of the icon to the function's
 * button, and #arrive plays the effect there and calls #next after a pause. An empty queue closes
 * the popup. #waiting is set only between #wait and #fly, and so decides whether a touch counts.
 */
import type { FunOpenDefine } from '@/config/rows/func';
import { commonSkeleton } from '@/config/rows/paths';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { FunctionOpenEvents } from '@/core/events/FunctionOpenEvents';
import { Box, Image, Label, Node, node, taps, timers, tweens } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GuideManager } from '@/services/guide/GuideManager';
import { rectIn } from '@/services/guide/guideNodes';
import { ServiceCenter } from '@/services/ServiceCenter';

interface FunctionOpenArgs {
  funcOpenIds: readonly number[];
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Function.FunctionOpenView]: FunctionOpenArgs;
  }
}

type Row = FunOpenDefine['cfgData'];

const BANNER = { narrow: 100, wide: 320, ms: 300 };
const SCALE_MS = 200;
const WAIT_MS = 5000;
const FLIGHT_MS = 600;
const PAUSE_MS = 1000;

/** Shows newly opened functions one after another, and flies each icon to its button. */
export class FunctionOpenScript extends ViewScriptBase<FunctionOpenArgs> {
  boxMask = node(Node);
  boxMain = node(Node);
  imageIcon = node(Image);
  imageWz = node(Node);
  labelName = node(Label);
  imageMove = node(Image);

  #queue: number[] = [];
  /** The function whose banner waits for a touch. */
  #waiting: Row | undefined;

  override onAwake(): void {
    this.onClick(this.boxMask, this.#fly);
  }

  override onEnable(): void {
    const functions = ServiceCenter.functionOpenService;
    // Asked for [4, 7] while the service holds [4, 7, 9], the queue becomes 4, 7, 9 and shows
    // nothing twice.
    const { funcOpenIds } = this.args;
    // The service's queue begins with what the popup was asked for; the rest was announced while it loaded.
    this.#queue = [...funcOpenIds, ...functions.takeAnnounced().slice(funcOpenIds.length)];
    console.log('播放功能开放', this.#queue);
    // Later arrivals only join the end of the queue; the banner on show is not disturbed, and
    // #next finds them in their turn.
    this.listen(functions, FunctionOpenEvents.AddFunctionOpen, ({ data }) => {
      console.log('添加播放功能开放', data);
      this.#queue.push(...functions.takeAnnounced());
    });
    this.#next();
  }

  #next(): void {
    if (this.#queue.length === 0) {
      console.log('功能开放效果播放结束');
      this.close();
      return;
    }
    const { getFunOpenDefine, getFunDesDefine } = ServiceCenter.cfgService.funcContainer;
    const row = getFunOpenDefine(this.#queue.shift())!.cfgData;
    this.imageIcon.skin = row.icon ?? '';
    this.labelName.text = getFunDesDefine(row.id)?.cfgData.name ?? row.name ?? '';
    this.imageMove.visible = false;
    this.boxMask.visible = true;
    // Without a target #fly comes here at once, while the old banner still shrinks. Left running,
    // that tween would hide the new banner when it ends.
    tweens.clear(this.boxMain);
    Object.assign(this.boxMain, { visible: true, scaleX: 1, scaleY: 1, width: BANNER.narrow });
    this.imageWz.scale.set(0.7);
    tweens.to(this.imageWz, { scaleX: 1, scaleY: 1 }, SCALE_MS);
    // Touches are ignored until the banner is wide, because #waiting is still undefined.
    tweens.to(this.boxMain, { width: BANNER.wide }, BANNER.ms, { done: () => this.#wait(row) });
  }

  #wait(row: Row): void {
    this.#waiting = row;
    timers.once(this, WAIT_MS, this.#fly);
  }

  /**
   * Reached by touch and by timer. Whichever comes first empties #waiting and clears the timer, so
   * a banner flies once and an old timer cannot cut the next one short.
   */
  #fly(): void {
    const row = this.#waiting;
    if (!row) return;
    this.#waiting = undefined;
    timers.clear(this, this.#fly);
    taps.went(this.boxMask);
    this.boxMask.visible = false;
    // The place is taken before the banner begins to shrink, so the copy starts exactly over the
    // icon.
    Object.assign(this.imageMove, {
      skin: this.imageIcon.skin,
      visible: true,
      ...this.#middleOf(this.imageIcon),
    });
    const hide = () => {
      this.boxMain.visible = false;
    };
    tweens.to(this.boxMain, { scaleX: 0.3, scaleY: 0.3 }, SCALE_MS, { done: hide });

    const target = row.loc && GuideManager.getInstance().getTargetNode(row.loc.locId, row.loc.nIdx);
    if (!target) {
      this.#next();
      return;
    }
    const { x, y } = this.#middleOf(target);
    // The row may shift the goal from the middle of the button: a middle of (300, 80) with a pos
    // of x 10, y 0 gives (310, 80).
    const end = { x: x + (row.pos?.x ?? 0), y: y + (row.pos?.y ?? 0) };
    tweens.to(this.imageMove, end, FLIGHT_MS, { done: () => this.#arrive(row, target) });
  }

  #arrive({ mc }: Row, target: Node): void {
    this.imageMove.visible = false;
    // Set before the check below, so the queue goes on even if there is no effect to play or the
    // button vanished during the flight.
    timers.once(this, PAUSE_MS, this.#next);
    if (!mc || target.destroyed) return;
    const box = Object.assign(new Box(), { x: target.width / 2 + mc.x, y: target.height / 2 + mc.y });
    const effect = box.addScript(new MovieClipScript(), {
      skin: commonSkeleton(mc.res),
      group: LoadGroup.CommonEffect,
    });
    target.addChild(box);
    effect.setPlayCompleteHandler(() => box.destroy());
  }

  /**
   * Measured in this popup's own coordinates, since the target may lie in another window.
   */
  #middleOf(part: Node): { x: number; y: number } {
    const { x, y, width, height } = rectIn(this.node, part);
    return { x: x + width / 2, y: y + height / 2 };
  }
}
