import { AvatarPart } from '@/core/const/adventure/map';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { Node, tweens } from '@/engine';
import type { Avatar } from './Avatar';

/** How much higher a companion spirit floats while its owner rides, in pixels. */
export const MountSpriteLift = 50;

/**
 * A figure of up to six avatars in seven layers: what the elements of maps and of battles have in common.
 * Its prefab has the layers as children, in the order of the getters below. While it is shown they stand in containers
 * that all figures of the scene share, so that every shadow lies below every body and every name above.
 */
export abstract class AvatarElement extends Node {
  #layers: readonly Node[] | undefined;
  readonly #parts = new Map<AvatarPart, Avatar>();

  /** Found on first use, which comes before any of them leaves the element. */
  protected get layers(): readonly Node[] {
    this.#layers ??= this.nodes;
    return this.#layers;
  }

  get shadow(): Node {
    return this.layers[0];
  }
  get avatarDown(): Node {
    return this.layers[1];
  }
  get avatarMiddle(): Node {
    return this.layers[2];
  }
  get avatarUp(): Node {
    return this.layers[3];
  }
  get avatarEffect(): Node {
    return this.layers[4];
  }
  get avatarHp(): Node {
    return this.layers[5];
  }
  get avatarName(): Node {
    return this.layers[6];
  }

  get avatarBodyLayerDown(): Node {
    return this.avatarMiddle.nodes[0];
  }
  get avatarBodyLayerMiddle(): Node {
    return this.avatarMiddle.nodes[1];
  }
  get avatarBodyLayerUp(): Node {
    return this.avatarMiddle.nodes[2];
  }

  getAvatarBody(): Avatar | undefined {
    return this.#parts.get(AvatarPart.Body);
  }
  getAvatarWind(): Avatar | undefined {
    return this.#parts.get(AvatarPart.Wind);
  }
  getAvatarMountHead(): Avatar | undefined {
    return this.#parts.get(AvatarPart.MountHead);
  }
  getAvatarMountBody(): Avatar | undefined {
    return this.#parts.get(AvatarPart.MountBody);
  }
  getAvatarSprite(): Avatar | undefined {
    return this.#parts.get(AvatarPart.Sprite);
  }
  getAvatarWeapon(): Avatar | undefined {
    return this.#parts.get(AvatarPart.Weapon);
  }

  setAvatarBody(avatar: Avatar): void {
    this.#setPart(AvatarPart.Body, avatar, this.avatarBodyLayerMiddle);
  }
  setAvatarWind(avatar: Avatar): void {
    this.#setPart(AvatarPart.Wind, avatar, this.avatarBodyLayerDown);
  }
  setAvatarMountHead(avatar: Avatar): void {
    this.#setPart(AvatarPart.MountHead, avatar, this.avatarBodyLayerDown);
  }
  setAvatarMountBody(avatar: Avatar): void {
    this.#setPart(AvatarPart.MountBody, avatar, this.avatarBodyLayerDown);
  }
  setAvatarSprite(avatar: Avatar): void {
    this.#setPart(AvatarPart.Sprite, avatar, this.avatarEffect);
  }
  setAvatarWeapon(avatar: Avatar): void {
    this.#setPart(AvatarPart.Weapon, avatar, this.avatarBodyLayerUp);
  }

  /** The parts that it has. */
  get avatars(): Avatar[] {
    return [...this.#parts.values()];
  }

  /** Without a duration the alpha is taken at once, and `done` is not called. */
  fadeTo(alpha: number, ms = 0, done?: () => void): void {
    for (const layer of this.layers) {
      if (ms > 0) tweens.to(layer, { alpha }, ms, { done: layer === this.shadow ? done : undefined });
      else layer.alpha = alpha;
    }
  }

  override destroy(): void {
    for (const layer of this.#layers ?? []) layer.destroy();
    super.destroy();
  }

  /** Returns the avatars to their pool and fetches the layers home, as the prefab had them. */
  protected disband(): void {
    for (const avatar of this.#parts.values()) avatar.recover();
    this.#parts.clear();
    NodeRecoverUtil.recoverNode(this);
    for (const layer of this.layers) this.addChild(NodeRecoverUtil.recoverNode(layer));
  }

  #setPart(part: AvatarPart, avatar: Avatar, layer: Node): void {
    this.#parts.get(part)?.recover();
    this.#parts.set(part, layer.addChild(avatar));
  }
}
