import { AvatarPart, AvatarType } from '@/core/const/adventure/map';
import { LoadGroup } from '@/core/const/LoadGroup';
import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import type { AvatarAction, Facing } from '@/core/util/AvatarDirectionUtil';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { clock, Node, Skeleton, type SkeletonTemplate, timers } from '@/engine';
import type { AvatarInfo } from './AvatarInfo';

export type AvatarHandler = (avatar: Avatar) => void;

/** One animated part of a figure, such as its body or its wings. It is pooled, and loads the files it needs by itself. */
export class Avatar extends Node {
  /** `template` stands in until the avatar's own has come. */
  static create(template: SkeletonTemplate | null, info: AvatarInfo): Avatar {
    const avatar = GamePool.shared.getItemByClass(PoolSign.Avatar, Avatar);
    avatar.#createdAt = clock.now;
    avatar.skeleton.template = template ?? undefined;
    // The stand-in has a person's shape, which would not pass for wings or a weapon.
    avatar.skeleton.visible = info.avatarPart === AvatarPart.Body;
    avatar.updateInfo(info);
    return avatar;
  }

  static recover(avatar: Avatar): void {
    avatar.recover();
  }

  readonly skeleton = this.addChild(new Skeleton());

  #info: AvatarInfo | undefined;
  #tryLoadAvatarUrl = '';
  #loading = false;
  #onEnd: AvatarHandler | undefined;
  #onShown: AvatarHandler | undefined;
  #createdAt = 0;

  constructor() {
    super();
    this.skeleton.on('end', this.#ended, this);
  }

  /** None while it rests in the pool. */
  get avatarInfo(): AvatarInfo | undefined {
    return this.#info;
  }

  /** The file that is shown. */
  get avatarUrl(): string {
    return this.skeleton.url;
  }

  updateInfo(info: AvatarInfo): void {
    if (info.equalTo(this.#info)) {
      console.log('相同的AvatarInfo');
      return;
    }
    this.#info = info;
    if (info.avatarRes === this.avatarUrl) console.log('有相同的avatarURL不需要加载');
    else this.#loadAvatar(info);
    this.#tryUpdateMovie();
  }

  /** `onEnd` runs when a movie that doesn't loop is over, unless a later call has replaced it. */
  showAction(action: AvatarAction, loop: boolean, onEnd?: AvatarHandler): void {
    if (!this.#info) return;
    this.#onEnd = onEnd;
    const actionChanged = this.#info.updateActionType(action);
    const loopChanged = this.#info.updateLoop(loop);
    // A movie that is over plays again, or whoever waits for its end would wait for ever.
    if (actionChanged || loopChanged || !this.skeleton.playing) this.#tryUpdateMovie();
  }

  /** Runs once, as soon as its own figure has taken the stand-in's place. */
  whenShown(handler: AvatarHandler): void {
    if (this.#loading) this.#onShown = handler;
    else handler(this);
  }

  /** Answers whether it turned. */
  faceDirection(facing: Facing): boolean {
    if (!this.#info?.updateDirection(facing)) return false;
    this.#tryUpdateMovie();
    return true;
  }

  getCurrentAction(): AvatarAction | undefined {
    return this.#info?.actionType;
  }

  stop(): void {
    this.skeleton.stop();
  }

  paused(): void {
    this.skeleton.pause();
  }

  resume(): void {
    this.skeleton.resume();
  }

  /** Goes back to the pool; a handler that hasn't run is dropped. */
  recover(): void {
    if (this.destroyed) return;
    this.#forget();
    this.skeleton.stop();
    this.skeleton.template = undefined;
    GamePool.shared.recover(PoolSign.Avatar, NodeRecoverUtil.recoverNode(this));
  }

  override destroy(): void {
    this.#forget();
    super.destroy();
  }

  #forget(): void {
    this.#cancelLoad();
    this.#info = undefined;
    this.#onEnd = undefined;
    this.#onShown = undefined;
    this.#tryLoadAvatarUrl = '';
  }

  #cancelLoad(): void {
    DragonBonesRes.shared.cancelLoadCallBack(this);
    this.#loading = false;
  }

  #loadAvatar(info: AvatarInfo): void {
    const url = info.avatarRes;
    this.#cancelLoad();
    this.#tryLoadAvatarUrl = url;
    this.#loading = true;
    // Fighters share their standing files with the map, so those outlive a battle.
    const staysWithMap = info.avatarType === AvatarType.Map || /_stand_(atk|def)_/.test(url);
    DragonBonesRes.shared.loadTemplet(url, staysWithMap ? LoadGroup.Map : LoadGroup.AvatarBattle, {
      owner: this,
      onLoaded: template => this.#arrived(template),
    });
  }

  /** Where a file fails, the figure from before plays on until it comes after all. */
  #arrived(template: SkeletonTemplate | undefined): void {
    this.#loading = false;
    this.#tryUpdateMovie();
    if (!template || template === this.skeleton.template) return;
    this.skeleton.stop();
    this.skeleton.template = template;
    this.skeleton.visible = true;
    this.#onShown?.(this);
    this.#onShown = undefined;
  }

  /** However much changes within a frame, the movie is changed once. */
  #tryUpdateMovie(): void {
    timers.later(this, this.#updateMovie);
  }

  #updateMovie(): void {
    const info = this.#info;
    if (!info) return;
    if (info.avatarRes !== this.#tryLoadAvatarUrl) this.#loadAvatar(info);
    timers.clear(this, this.#updateMovie);

    const { skeleton } = this;
    const movie = this.#movieOf(info);
    skeleton.scaleX = info.flip;
    skeleton.rate = info.speedScale;
    if (this.#loading && !skeleton.template?.has(movie)) return;
    const goesOn = skeleton.playing && skeleton.action === movie;
    skeleton.play(movie, info.isLoop);
    // The parts of a figure are made together and their files come one by one; this keeps the weapon in the hand.
    if (info.isLoop && !goesOn) skeleton.seek((clock.now - this.#createdAt) * info.speedScale);
  }

  #movieOf({ avatarMovieNamed: plain, manner }: AvatarInfo): string {
    return manner && this.skeleton.template?.has(`${plain}_${manner}`) ? `${plain}_${manner}` : plain;
  }

  #ended(): void {
    // The movie from before may run out while the file of the next is on its way.
    if (!this.#info || this.skeleton.action !== this.#movieOf(this.#info)) return;
    const onEnd = this.#onEnd;
    this.#onEnd = undefined;
    onEnd?.(this);
  }
}
