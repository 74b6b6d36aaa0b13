import { MountLookType } from '@/core/const/adventure/map';
import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import type { MovieClip } from '@/core/skeleton/MovieClip';
import { AvatarAction, AvatarDirectionUtil, Facing } from '@/core/util/AvatarDirectionUtil';
import type { Point } from '@/core/util/MathUtil';
import { type Node, type Rectangle, tweens } from '@/engine';
import type { Avatar, AvatarHandler } from '@/game/avatar/Avatar';
import { AvatarElement, MountSpriteLift } from '@/game/avatar/AvatarElement';
import { facesUp } from '@/game/avatar/AvatarInfo';
import { ElementBehaviorScript } from '../element/ElementBehaviorScript';
import { ElementExpressScript } from '../element/ElementExpressScript';
import type { SceneElementVo } from '../element/SceneElementVo';
import { SynchroPosScript } from '../element/SynchroPosScript';

/** The containers that all elements of a map share, one for each kind of layer. */
export type ElementContainers = Record<'shadow' | 'down' | 'middle' | 'up' | 'effect' | 'name', Node>;

/** A spirit floats behind its owner. */
const SPIRIT_PLACES: Record<Facing, Point> = {
  [Facing.UpRight]: { x: -60, y: 20 },
  [Facing.DownRight]: { x: -60, y: -20 },
  [Facing.DownLeft]: { x: 60, y: -20 },
  [Facing.UpLeft]: { x: 60, y: 20 },
};
const SPIRIT_GLIDE_MS = 1000;

/** The pooled node that shows a player, an NPC or a pet on the map: give it its record, then its containers. */
export class SceneElementRuntime extends AvatarElement {
  #vo: SceneElementVo | undefined;
  #status: MovieClip | undefined;
  readonly #track: Point[] = [];
  #joyStickCtr = false;
  #autoMovePos: Point | undefined;

  get elementExpressScript(): ElementExpressScript {
    return this.getComponent(ElementExpressScript)!;
  }
  get elementBehaviorScript(): ElementBehaviorScript {
    return this.getComponent(ElementBehaviorScript)!;
  }
  get synchroPosScript(): SynchroPosScript {
    return this.getComponent(SynchroPosScript)!;
  }

  /** It has a record from `setElementVo` until `recover`. */
  getElementVo(): SceneElementVo {
    return this.#vo!;
  }
  setElementVo(vo: SceneElementVo): void {
    this.#vo = vo;
  }

  /** Joins the map and builds what the record says. The node itself keeps the life bar and the name. */
  initContainer({ shadow, down, middle, up, effect, name }: ElementContainers): void {
    shadow.addChild(this.shadow);
    down.addChild(this.avatarDown);
    middle.addChild(this.avatarMiddle);
    up.addChild(this.avatarUp);
    // Below whatever the others are saying.
    effect.addChildAt(this.avatarEffect, 0);
    name.addChild(this);
    this.elementExpressScript.initScript();
    this.elementBehaviorScript.initScript();
    this.synchroPosScript.initScript();
  }

  /** Goes back to the pool with all its parts. A walk under way ends without its handler. */
  recover(): void {
    if (this.destroyed || !this.#vo) return;
    this.elementBehaviorScript.clear();
    this.elementExpressScript.clear();
    this.setAvatarStatus(undefined);
    this.disband();
    this.avatarBodyLayerDown.removeChildren();
    this.avatarEffect.removeChildren();
    this.#vo = undefined;
    this.#track.length = 0;
    this.#joyStickCtr = false;
    this.#autoMovePos = undefined;
    GamePool.shared.recover(PoolSign.SceneElement, this);
  }

  // ---- walking

  /** The cells it last walked through, newest first; the map fills it, and a pet follows it. */
  getTrackArray(): Point[] {
    return this.#track;
  }

  getJoyStickCtr(): boolean {
    return this.#joyStickCtr;
  }
  setJoyStickCtr(driven: boolean): void {
    const released = this.#joyStickCtr && !driven;
    this.#joyStickCtr = driven;
    // Let go in front of a wall, it would tread on the spot for ever.
    if (released && !this.isElementMove()) this.showAction(AvatarAction.Stand, true);
  }

  /** The cell it is wandering to. */
  getAutoMovePos(): Point | undefined {
    return this.#autoMovePos;
  }
  setAutoMovePos(cell: Point | undefined): void {
    this.#autoMovePos = cell;
  }

  isElementMove(): boolean {
    return this.elementBehaviorScript.isMoving();
  }

  /** The body's, which stands while its mount walks. */
  getCurrentAction(): AvatarAction | undefined {
    return this.getAvatarBody()?.getCurrentAction();
  }

  isStandMount(): boolean {
    return this.#vo?.mountLookType === MountLookType.Stand;
  }
  hasMount(): boolean {
    return this.#vo !== undefined && this.#vo.mountLookType !== MountLookType.None;
  }

  /** Riders and wings leave the walking to the legs below them; the spirit keeps its own movie. */
  showAction(action: AvatarAction, loop: boolean, onEnd?: AvatarHandler): void {
    const carried = action === AvatarAction.Move ? AvatarAction.Stand : action;
    const own = this.hasMount() ? carried : action;
    this.getAvatarBody()?.showAction(own, loop, onEnd);
    this.getAvatarWeapon()?.showAction(own, loop);
    this.getAvatarWind()?.showAction(carried, loop);
    this.getAvatarMountBody()?.showAction(action, loop);
    this.getAvatarMountHead()?.showAction(action, loop);
  }

  /** Seen from behind, the wings come before the body and a mount's head goes behind everything. */
  faceDirection(facing: Facing): void {
    const vo = this.#vo;
    if (!vo) return;
    for (const avatar of this.avatars) avatar.faceDirection(facing);
    const { avatarBodyLayerDown: behind, avatarBodyLayerUp: before } = this;
    const fromBehind = facesUp(facing);

    const wings = this.getAvatarWind();
    const wingLayer = fromBehind ? before : behind;
    if (wings && wings.parent !== wingLayer) wingLayer.addChild(wings);
    const head = this.getAvatarMountHead();
    if (head && fromBehind && behind.children[0] !== head) behind.addChildAt(head, 0);
    if (head && !fromBehind && head.parent !== before) before.addChild(head);

    this.#seat(wings, vo.wingMountPos, facing);
    this.#seat(this.getAvatarWeapon(), vo.weaponMountPos, facing);
    this.#leadSpirit(facing);
  }

  #seat(gear: Avatar | undefined, [up, down]: readonly Point[], facing: Facing): void {
    const place = facesUp(facing) ? up : down;
    if (!place || !this.hasMount()) return;
    gear?.position.set(place.x * AvatarDirectionUtil.getFlipModulus(facing), place.y);
  }

  #leadSpirit(facing: Facing): void {
    const spirit = this.getAvatarSprite();
    if (!spirit) return;
    const { x, y } = SPIRIT_PLACES[facing];
    tweens.clear(spirit);
    tweens.to(spirit, { x, y: this.hasMount() ? y - MountSpriteLift : y }, SPIRIT_GLIDE_MS);
  }

  // ---- clicks

  canClick(): boolean {
    return !this.getElementVo().isEffect();
  }

  /** What the figure covers, in pixels of the map. */
  getClickRect(): Rectangle {
    const figure = this.avatarMiddle.boundsInParent;
    return figure.isEmpty() ? this.avatarDown.boundsInParent : figure;
  }

  /** From the feet up to the name and the life bar, in pixels of the map. */
  getElementRect(): Rectangle {
    return this.boundsInParent;
  }

  // ---- the mark of a fight

  showBattleStatus(): void {
    this.elementExpressScript.showBattleStatus();
  }

  getAvatarStatus(): MovieClip | undefined {
    return this.#status;
  }
  setAvatarStatus(mark: MovieClip | undefined): void {
    this.#status?.recover();
    this.#status = mark && this.avatarEffect.addChild(mark);
    this.layout();
  }

  /** Sets the mark down at the figure's lower edge. */
  layout(): void {
    this.#status?.position.set(0, this.getClickRect().bottom - this.avatarMiddle.y);
  }
}
