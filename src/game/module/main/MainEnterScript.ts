import { LoadGroup } from '@/core/const/LoadGroup';
import type { Point } from '@/core/util/MathUtil';
import { type Image, Label, type Node, node, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { RedBallScript } from '../core/redball/RedBallScript';
import type { EnterInfo } from './EnterTree';
import { type EnterExtra, extraOf } from './enterExtras';

/** The `mcType` column of entrance rows: when the animation plays. */
export enum EnterMcType {
  Never = 0,
  Always = 1,
  WithRedBall = 2,
  /** With the red dot, which stays lit until the first click. */
  UntilClicked = 3,
}

/** The layers that all entrances share, so that the parts of one kind are drawn together. */
export type EnterLayers = Record<'icon' | 'redBall' | 'label' | 'movieClip', Node>;

/** For the life of the page. */
const clickedIds = new Set<number>();

/** One entrance of the main screen. It stands on the icon. */
export class MainEnterScript extends Script {
  declare node: Image;

  imageRedBall = node(RedBallScript);
  labelName = node(Label);
  spriteMC = node(MovieClipScript);

  #enter!: EnterInfo;
  /** The four parts, each with its place in the prefab. */
  readonly #offsets = new Map<Node, Point>();
  #extra: EnterExtra | undefined;
  #redBallForced = false;

  initEnter(enter: EnterInfo, layers: EnterLayers): void {
    const { cfgData, iconRes, mcRes = '' } = enter.cfg;
    const shell = this.node.parent;
    this.#enter = enter;
    this.node.name = `enter${cfgData.id}`;
    this.node.skin = iconRes;
    this.imageRedBall.redId = cfgData.redBall ?? 0;
    this.changeName(cfgData.name ?? '');
    Object.assign(this.spriteMC, { skin: mcRes, group: LoadGroup.CommonEffect, loop: true });
    this.spriteMC.node.active = false;

    this.#moveInto(layers.icon, this.node);
    this.#moveInto(layers.redBall, this.imageRedBall.node);
    this.#moveInto(layers.label, this.labelName);
    this.#moveInto(layers.movieClip, this.spriteMC.node);
    shell?.destroy();

    this.onClick(this.node, this.open);
    this.#extra = extraOf(cfgData.id, this);
    this.updatePos();
  }

  updateEnterInfo(enter: EnterInfo): void {
    this.#enter = enter;
    this.updatePos();
  }

  getEnterInfo(): EnterInfo {
    return this.#enter;
  }

  updatePos(): void {
    const { x, y, cfg } = this.#enter;
    for (const [part, offset] of this.#offsets) part.position.set(offset.x + x, offset.y + y);
    this.spriteMC.node.x += cfg.cfgData.mcPos?.x ?? 0;
    this.spriteMC.node.y += cfg.cfgData.mcPos?.y ?? 0;
    this.#extra?.update();
    this.visible = this.node.visible;
  }

  set visible(shown: boolean) {
    for (const part of [this.node, this.labelName, ...(this.#extra?.nodes ?? [])]) part.visible = shown;
    // Whether the dot is visible is the red-dot tree's to say.
    this.imageRedBall.node.active = shown;
    if (!shown) this.spriteMC.node.active = false;
  }

  changeName(text: string): void {
    this.labelName.text = text;
  }

  /** Takes the player where the entrance leads. */
  open(): void {
    const { cfgData, openParam } = this.#enter.cfg;
    if (openParam.loc) LocationUtil.shared.showLocationView(openParam.loc);
    if (openParam.act) ServiceCenter.activityService.actEnter({ act: openParam.act }, cfgData);
    clickedIds.add(cfgData.id);
  }

  clear(): void {
    for (const part of [...(this.#extra?.nodes ?? []), ...this.#offsets.keys()]) part.destroy();
  }

  override onUpdate(): void {
    if (!this.node.visible) return;
    const { id, mcType = EnterMcType.Never } = this.#enter.cfg.cfgData;
    if (mcType === EnterMcType.UntilClicked) this.#forceRedBall(!clickedIds.has(id));
    const isLit = this.imageRedBall.node.visible;
    this.spriteMC.node.active = mcType === EnterMcType.Always || (mcType !== EnterMcType.Never && isLit);
  }

  #forceRedBall(forced: boolean): void {
    if (!forced && !this.#redBallForced) return;
    this.#redBallForced = forced;
    this.imageRedBall.showRedBall(forced);
    if (!forced) this.imageRedBall.refreshRedBall();
  }

  #moveInto(layer: Node, part: Node): void {
    this.#offsets.set(part, { x: part.x, y: part.y });
    layer.addChild(part);
  }
}
