import { MountLookType } from '@/core/const/adventure/map';
import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { AvatarAction } from '@/core/util/AvatarDirectionUtil';
import type { Point } from '@/core/util/MathUtil';
import type { Node } from '@/engine';
import { AvatarElement } from '@/game/avatar/AvatarElement';
import { SynchroPosScript } from '../../map/element/SynchroPosScript';
import { BattleBehaviorScript } from '../element/BattleBehaviorScript';
import type { BattleElementVo } from '../element/BattleElementVo';
import { BattleExpressScript } from '../element/BattleExpressScript';
import { BattleMovieClipScript } from '../element/BattleMovieClipScript';

/** The layers that all fighters of a battle share. */
export type BattleContainers = Record<
  'shadow' | 'down' | 'middle' | 'up' | 'effect' | 'hpBar' | 'name' | 'skillEffect' | 'air',
  Node
>;

/** The fighters of a battle by uid; a damaged record may name others. */
export type BattleElements = Readonly<Record<number, BattleElementRuntime>>;

/** The pooled node that shows one unit of a battle: give it its record and its place, then its containers. */
export class BattleElementRuntime extends AvatarElement {
  #vo: BattleElementVo | undefined;
  #containers: BattleContainers | undefined;
  #stature = 1;

  get battleBehaviorScript(): BattleBehaviorScript {
    return this.getComponent(BattleBehaviorScript)!;
  }
  get battleExpressScript(): BattleExpressScript {
    return this.getComponent(BattleExpressScript)!;
  }
  get battleMovieClipScript(): BattleMovieClipScript {
    return this.getComponent(BattleMovieClipScript)!;
  }
  get synchroPosScript(): SynchroPosScript {
    return this.getComponent(SynchroPosScript)!;
  }
  get avatarHpBar(): Node {
    return this.avatarHp;
  }

  /** It has a record from `setBattleVo` until `recover`. */
  getBattleVo(): BattleElementVo {
    return this.#vo!;
  }
  setBattleVo(vo: BattleElementVo): void {
    this.#vo = vo;
  }

  /** How large it is drawn, beside the scale of its record. */
  get stature(): number {
    return this.#stature;
  }

  /** Joins the field and builds what the record says. */
  initContainer(containers: BattleContainers, stature = 1): void {
    this.#containers = containers;
    this.#stature = stature;
    for (const layer of [this.shadow, this.avatarDown, this.avatarMiddle, this.avatarUp, this.avatarEffect])
      layer.scale.set(stature);
    containers.hpBar.addChild(this);
    containers.shadow.addChild(this.shadow);
    containers.down.addChild(this.avatarDown);
    containers.middle.addChild(this.avatarMiddle);
    containers.up.addChild(this.avatarUp);
    containers.effect.addChild(this.avatarEffect);
    containers.hpBar.addChild(this.avatarHp);
    containers.name.addChild(this.avatarName);
    this.battleExpressScript.initScript();
    this.synchroPosScript.initScript();
  }

  /** A rider leaves the walking to its mount, and the spirit keeps its own movie. Only the body reports the end. */
  showAction(action: AvatarAction, loop: boolean, onEnd?: () => void): void {
    const isCarried = action === AvatarAction.Move && this.getBattleVo().mountLookType !== MountLookType.None;
    const own = isCarried ? AvatarAction.Stand : action;
    this.getAvatarBody()?.showAction(own, loop, onEnd);
    this.getAvatarWeapon()?.showAction(own, loop);
    this.getAvatarWind()?.showAction(own, loop);
    this.getAvatarMountBody()?.showAction(action, loop);
    this.getAvatarMountHead()?.showAction(action, loop);
  }

  /** At a point of the field, above everything. */
  addPendHurtLabel(label: Node, at: Point): void {
    put(label, this.#containers?.air, at);
  }

  /** Skill names, buff names and talk go with the fighter. */
  addPendLabel(label: Node, offset: Point): void {
    put(label, this.avatarName, offset);
  }

  /** At a point of the field, where it stays. */
  addSkillEffect(clip: Node, at: Point): void {
    put(clip, this.#containers?.skillEffect, at);
  }

  addBuffEffect(clip: Node, offset: Point): void {
    put(clip, this.avatarEffect, offset);
  }

  /** Goes back to the pool with all its parts. Whatever it was doing ends without its handler. */
  recover(): void {
    if (this.destroyed || !this.#vo) return;
    this.battleBehaviorScript.clear();
    this.battleExpressScript.clear();
    this.battleMovieClipScript.clear();
    this.disband();
    this.#vo = undefined;
    this.#containers = undefined;
    GamePool.shared.recover(PoolSign.BattleElement, this);
  }
}

function put(node: Node, layer: Node | undefined, { x, y }: Point): void {
  node.position.set(x, y);
  layer?.addChild(node);
}
