import type { GuideDefine } from '@/config/rows/task';
import { GuidePointer, GuideType } from '@/core/const/adventure/task';
import { MainLocId } from '@/core/const/LocationIds';
import { LayerType, LocationType } from '@/core/const/views';
import { type Area, Node, node, pointer, prefab, Script, type Template, taps, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { TweenUtil } from '@/game/view/TweenUtil';
import { guideSourceOf, rectIn } from '@/services/guide/guideNodes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../GameLayerScript';
import { TabsScript } from '../kit/TabsScript';
import { GuideArrawTipsScript } from './GuideArrawTipsScript';
import { Reach, reachOf, scrollIntoSight } from './reach';

/** The hand lies to the right of its fingertip, or to the left where the screen ends. */
const HAND_WIDTH = 100;
const BOB = 20;
const BOB_LEG = { legMs: 300 };

/** Where on its target a pointer stands, as shares of the target's size. */
const ANCHORS: Record<number, [x: number, y: number] | undefined> = {
  [GuidePointer.Up]: [0.5, 0],
  [GuidePointer.Down]: [0.5, 1],
  [GuidePointer.Left]: [0, 0.5],
  [GuidePointer.Right]: [1, 0.5],
  [GuidePointer.Bubble]: [0.5, 0],
  [GuidePointer.Finger]: [0.5, 0.5],
};

/**
 * Draws the guide's step. It follows the target, or the tab that leads to it, frame by frame, and blocks the rest of the
 * screen only while a tap would reach that and none has yet: a step that can't be finished must not hold the player.
 */
export class GuideMainScript extends Script {
  boxMain = node(Node);
  boxTop = node(Node);
  boxLeft = node(Node);
  boxRight = node(Node);
  boxBottom = node(Node);
  /** Stands on the target's anchor, with the pointer in it. */
  boxAnchor = node(Node);
  boxPoint = node(Node);
  prefabArrawUp = prefab();
  prefabArrawDown = prefab();
  prefabArrawLeft = prefab();
  prefabArrawRight = prefab();
  prefabArrawCenter = prefab();

  /** The step that was drawn last, also when it has been cleared. */
  #define: GuideDefine | undefined;
  #arrow: GuideArrawTipsScript | undefined;
  #target: Node | undefined;
  #mayBlock = false;
  /** What the panels leave free. */
  #hole: Area | undefined;

  /** What the player is shown at present. */
  get pointedAt(): Node | undefined {
    return this.boxAnchor.isShown ? this.#target : undefined;
  }

  /** The words beside the arrow, while there are any to be read. */
  get words(): Node | undefined {
    return this.pointedAt && this.#arrow?.imageTips;
  }

  override onEnable(): void {
    pointer.on('release', this.#onRelease, this);
  }

  override onDisable(): void {
    pointer.off('release', this.#onRelease, this);
  }

  getMainNode(): Node {
    return this.boxMain;
  }

  excultGuide(define: GuideDefine): void {
    const { id, des, type, show, locId = 0 } = define.cfgData;
    const { arraw, loc, locParam } = define.param;
    console.log('执行新引导', id, des);
    this.#define = define;
    this.clearGuide();
    if (arraw === GuidePointer.OpenLocation) {
      if (loc) void LocationUtil.shared.visit(loc, locParam);
      return;
    }
    this.#mayBlock = type !== GuideType.Free;
    this.#createPointer(arraw, define.param.des ?? '');
    this.#moveTo(layerFor(locId));
    if (show) this.showGuideView();
    timers.everyFrames(this, 1, this.#follow);
    this.#follow();
  }

  clearGuide(): void {
    console.log('清空当前引导');
    timers.clear(this, this.#follow);
    this.#arrow?.clear();
    this.#arrow?.node.destroy();
    this.#arrow = undefined;
    this.#target = undefined;
    this.boxPoint.active = false;
    this.boxAnchor.visible = false;
    this.#block(undefined);
  }

  showGuideView(): void {
    showMapGuide(true);
  }

  /** For battles, which cover what the guide points at on the map. */
  hideGuideView(): void {
    if (!this.#define?.cfgData.show) showMapGuide(false);
  }

  #createPointer(kind: GuidePointer | undefined, text: string): void {
    this.boxPoint.active = kind === GuidePointer.Finger;
    const prefabs: Record<number, Template | undefined> = {
      [GuidePointer.Up]: this.prefabArrawUp,
      [GuidePointer.Down]: this.prefabArrawDown,
      [GuidePointer.Left]: this.prefabArrawLeft,
      [GuidePointer.Right]: this.prefabArrawRight,
      [GuidePointer.Bubble]: this.prefabArrawCenter,
    };
    const arrow = kind && prefabs[kind]?.create();
    if (!arrow) return;
    this.#arrow = this.boxAnchor.addChild(arrow).getComponent(GuideArrawTipsScript)!;
    this.#arrow.setGuideDes(text);
    const tail = this.#arrow.imageArraw;
    if (tail) TweenUtil.upAndDown(tail, -BOB, 0, { ...BOB_LEG, origin: { x: 0, y: tail.y } });
    if (kind === GuidePointer.Up) TweenUtil.upAndDown(arrow, -BOB, 0, BOB_LEG);
    if (kind === GuidePointer.Down) TweenUtil.upAndDown(arrow, 0, BOB, BOB_LEG);
    if (kind === GuidePointer.Left) TweenUtil.leftAndRight(arrow, -BOB, 0, BOB_LEG);
    if (kind === GuidePointer.Right) TweenUtil.leftAndRight(arrow, 0, BOB, BOB_LEG);
  }

  #follow(): void {
    const { cfgData, param } = this.#define!;
    const source = guideSourceOf(cfgData.locId ?? 0);
    // Who has left a window before the way out of it began goes on to the task box.
    const target = source || !cfgData.skip ? source?.getGuideNode(param.nIdx ?? 0) : taskBox();
    const next = target?.isShown ? target : target && TabsScript.leadingTo(target);
    const shown = next?.isShown ? next : undefined;
    if (shown && shown !== this.#target) scrollIntoSight(shown);
    this.#target = shown;
    const reach = shown ? reachOf(shown, this.node) : Reach.OutOfSight;
    const anchor = ANCHORS[param.arraw ?? 0];
    const rect = shown && reach !== Reach.OutOfSight ? rectIn(this.boxMain, shown) : undefined;
    this.boxAnchor.visible = Boolean(rect && anchor);
    this.#block(this.#mayBlock && reach === Reach.Tappable ? rect : undefined);
    if (!rect || !anchor) return;
    const x = rect.x + rect.width * anchor[0] + (param.pos?.x ?? 0);
    this.boxAnchor.position.set(x, rect.y + rect.height * anchor[1] + (param.pos?.y ?? 0));
    this.boxPoint.scaleX = x + HAND_WIDTH > this.boxMain.width ? -1 : 1;
    this.#arrow?.keepWithin(-x, this.boxMain.width - x);
  }

  #block(hole: Area | undefined): void {
    this.#hole = hole;
    const { boxTop, boxLeft, boxRight, boxBottom } = this;
    for (const panel of [boxTop, boxLeft, boxRight, boxBottom]) panel.visible = hole !== undefined;
    if (!hole) return;
    const { width, height } = this.boxMain;
    const [left, top] = [Math.round(hole.x), Math.round(hole.y)];
    const [right, bottom] = [Math.round(hole.x + hole.width), Math.round(hole.y + hole.height)];
    span(boxTop, 0, 0, width, top);
    span(boxLeft, 0, top, left, bottom);
    span(boxRight, right, top, width, bottom);
    span(boxBottom, 0, bottom, width, height);
  }

  #onRelease(): void {
    const target = this.pointedAt;
    // Whoever taps where he is told to has meant it, however lately that has come.
    if (target && this.#isTouched(rectIn(this.boxMain, target))) taps.trust();
    if (this.#hole && this.#isTouched(this.#hole)) this.#mayBlock = false;
  }

  #isTouched({ x: left, y: top, width, height }: Area): boolean {
    const { x, y } = this.boxMain.pointerPosition;
    return x >= left && x <= left + width && y >= top && y <= top + height;
  }

  #moveTo(type: LayerType): void {
    const layer = GameLayerScript.shared!.getLayer(type);
    if (this.node.parent === layer) return;
    console.log('切换到引导图层', layer.name);
    layer.addChild(this.node);
  }
}

const taskBox = () => guideSourceOf(MainLocId.MainUILocId)?.getGuideNode(0);

function span(panel: Node, left: number, top: number, right: number, bottom: number): void {
  panel.position.set(left, top);
  panel.setSize(Math.max(right - left, 0), Math.max(bottom - top, 0));
}

/** The guide's layer just above the view that it points into. */
function layerFor(locId: number): LayerType {
  const type = ServiceCenter.cfgService.funcContainer.getLocationDefine(locId)?.cfgData.type;
  if (type === undefined)
    return [MainLocId.ControlBarLocId, MainLocId.MainTitleLocId].includes(locId)
      ? LayerType.Guide1
      : LayerType.Guide0;
  if (type <= LocationType.BattleUI) return LayerType.Guide0;
  return type < LocationType.Dialog ? LayerType.Guide1 : LayerType.Guide2;
}

function showMapGuide(shown: boolean): void {
  const layer = GameLayerScript.shared?.getLayer(LayerType.Guide0);
  if (layer) layer.visible = shown;
}
