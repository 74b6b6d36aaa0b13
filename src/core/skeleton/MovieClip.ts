import { clock, Node, pool, Skeleton, type SkeletonTemplate, timers } from '@/engine';
import { PoolSign } from '../const/PoolSign';
import { GamePool } from '../GamePool';
import type { Point } from '../util/MathUtil';
import { NodeRecoverUtil } from '../util/NodeRecoverUtil';
import { DragonBonesRes } from './DragonBonesRes';

type Completion = (clip: MovieClip) => void;

/** A pooled node that plays one skeleton. It may be told what to play before its template has come. */
export class MovieClip extends Node {
  static create(url: string, group: string, offset?: Point): MovieClip {
    const clip = GamePool.shared.getItemByClass(PoolSign.MoviceClip, MovieClip);
    clip.loadAvatar(url, group);
    clip.setPos(offset);
    return clip;
  }

  static recover(clip: MovieClip): void {
    clip.recover();
  }

  /** Its loops follow the game's clock, so that the parts of one figure move together whenever their files came. */
  inStep = false;

  #url = '';
  #skeleton?: Skeleton;
  #failed = false;
  #action?: string;
  #loop = false;
  #rate = 1;
  #flip = 1;
  #offset: Point = { x: 0, y: 0 };
  #onComplete?: Completion;
  #onShown?: Completion;

  get url(): string {
    return this.#url;
  }

  /** None until the template has come. */
  get skeleton(): Skeleton | undefined {
    return this.#skeleton;
  }

  loadAvatar(url: string, group: string): void {
    this.#url = url;
    this.#failed = false;
    DragonBonesRes.shared.cancelLoadCallBack(this);
    DragonBonesRes.shared.loadTemplet(url, group, {
      owner: this,
      onLoaded: template => {
        if (template) this.initTemplet(template);
        else this.#dropSkeleton();
        this.#failed = !template;
        this.#askToPlay();
      },
    });
  }

  initTemplet(template: SkeletonTemplate): void {
    if (this.#skeleton?.template === template) return;
    this.#dropSkeleton();
    const skeleton = new Skeleton();
    skeleton.template = template;
    skeleton.position.copyFrom(this.#offset);
    skeleton.on('end', this.#complete, this);
    this.#skeleton = this.addChild(skeleton);
  }

  /** `onComplete` runs once, when the action ends or is stopped; also when there is no such template or action. */
  showAction(action: string, loop = false, onComplete?: Completion): void {
    this.#action = action;
    this.#loop = loop;
    this.#onComplete = onComplete;
    this.#askToPlay();
  }

  /** Runs once, as soon as its figure shows. */
  whenShown(handler: Completion): void {
    this.#onShown = handler;
    this.#askToPlay();
  }

  /** Where the skeleton stands inside the clip. */
  setPos(offset?: Point): void {
    if (!offset) return;
    this.#offset = { x: offset.x, y: offset.y };
    this.#skeleton?.position.copyFrom(offset);
  }

  /** Takes effect with the next action, like the rate. */
  setFlipX(factor: number): void {
    this.#flip = factor;
  }

  setPlayRate(rate: number): void {
    this.#rate = rate;
  }

  getPlayRate(): number {
    return this.#rate;
  }

  stop(): void {
    if (!this.#skeleton) return;
    timers.clear(this, this.#play);
    this.#skeleton.stop();
    this.#complete();
  }

  paused(): void {
    this.#skeleton?.pause();
  }

  resume(): void {
    this.#skeleton?.resume();
  }

  /** Goes back to the pool. A completion handler that hasn't run is dropped. */
  recover(): void {
    if (this.destroyed) return;
    DragonBonesRes.shared.cancelLoadCallBack(this);
    this.#dropSkeleton();
    this.#onComplete = undefined;
    this.#onShown = undefined;
    this.#action = undefined;
    this.#loop = false;
    this.inStep = false;
    this.#flip = 1;
    this.#rate = 1;
    this.#offset = { x: 0, y: 0 };
    pool.put(PoolSign.MoviceClip, NodeRecoverUtil.recoverNode(this));
  }

  override destroy(): void {
    DragonBonesRes.shared.cancelLoadCallBack(this);
    super.destroy();
  }

  #askToPlay(): void {
    timers.later(this, this.#play);
  }

  #play(): void {
    if (!this.#action) return;
    if (this.#failed) {
      this.#complete();
      return;
    }
    if (!this.#skeleton) return;
    this.#skeleton.scaleX = this.#flip;
    this.#skeleton.rate = this.#rate;
    this.#skeleton.play(this.#action, this.#loop, true);
    if (this.inStep && this.#loop) this.#skeleton.seek(clock.now * this.#rate);
    const onShown = this.#onShown;
    this.#onShown = undefined;
    onShown?.(this);
  }

  #complete(): void {
    const onComplete = this.#onComplete;
    this.#onComplete = undefined;
    onComplete?.(this);
  }

  #dropSkeleton(): void {
    this.#skeleton?.destroy();
    this.#skeleton = undefined;
  }
}
