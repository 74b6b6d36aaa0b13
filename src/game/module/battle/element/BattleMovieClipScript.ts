import { LoadGroup } from '@/core/const/LoadGroup';
import { MovieClip } from '@/core/skeleton/MovieClip';
import type { Point } from '@/core/util/MathUtil';
import { Script, timers } from '@/engine';
import { BattleState } from '@/services/battle/BattleState';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { BattleElementRuntime } from '../runtime/BattleElementRuntime';

/** The buff uid of effects that belong to no buff. */
export const NO_BUFF = 0;
/** The `show` of an effect that is drawn on the field rather than on its fighter. */
const ON_THE_FIELD = 1;

const effectOf = (id: number) => ServiceCenter.cfgService.battleContainer.getEffectDefine(id);

/**
 * The effects on one fighter. Of those that stay there is at most one of each, and what several buffs have started
 * lasts as long as the last. A blow that comes while the one before still fades shows its effect anew.
 */
export class BattleMovieClipScript extends Script {
  declare node: BattleElementRuntime;

  /** The newest of each effect. */
  readonly #clips = new Map<number, MovieClip>();
  readonly #fading = new Set<MovieClip>();
  readonly #idsByBuff = new Map<number, Set<number>>();

  playSkillEffect(buffUid: number, effectId: number, at: Point, delay = 0): void {
    const effect = effectOf(effectId);
    if (!effect) {
      console.warn('找不到效果id', effectId);
      return;
    }
    this.#idsByBuff.set(buffUid, (this.#idsByBuff.get(buffUid) ?? new Set<number>()).add(effectId));
    const before = this.#clips.get(effectId);
    if (before && effect.isLoop) {
      console.warn('有相同的特效', effectId);
      return;
    }
    const url = effect.skeletonFor(this.node.getBattleVo().camp);
    if (!url) return;
    if (before) this.#fading.add(before);

    const clip = MovieClip.create(url, LoadGroup.SkillMoviceClip, effect.pos);
    clip.setPlayRate(BattleState.getInstance().battlePlayRate);
    clip.scale.set(effect.cfgData.scale ?? 1);
    this.#clips.set(effectId, clip);
    if (effect.cfgData.show === ON_THE_FIELD) this.node.addSkillEffect(clip, at);
    else this.node.addBuffEffect(clip, { x: 0, y: 0 });

    const play = () =>
      clip.showAction('mc', effect.isLoop, effect.isLoop ? undefined : () => this.#finish(effectId, clip));
    if (delay > 0) timers.once(clip, delay, play);
    else play();
  }

  removeEffectByUid(buffUid: number): void {
    const ids = this.#idsByBuff.get(buffUid) ?? [];
    this.#idsByBuff.delete(buffUid);
    for (const id of ids) this.removeEffect(id);
  }

  /** Unless a buff still needs it. */
  removeEffect(effectId: number): void {
    if (!effectOf(effectId)) console.warn('removeSkillEffect找不到效果id', effectId);
    else if (![...this.#idsByBuff.values()].some(ids => ids.has(effectId))) this.#end(effectId);
  }

  clear(): void {
    for (const clip of [...this.#clips.values(), ...this.#fading]) clip.recover();
    this.#clips.clear();
    this.#fading.clear();
    this.#idsByBuff.clear();
  }

  #finish(effectId: number, clip: MovieClip): void {
    if (this.#fading.delete(clip)) clip.recover();
    else this.#end(effectId);
  }

  #end(effectId: number): void {
    this.#clips.get(effectId)?.recover();
    this.#clips.delete(effectId);
    for (const ids of this.#idsByBuff.values()) ids.delete(effectId);
  }
}
