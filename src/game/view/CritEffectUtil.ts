/*
 * Plays a short pop-up of critical-hit text on a node: a pooled effect leaps up, settles, rises
 * and fades, then goes back to the pool.
 */
import { PoolSign } from '@/core/const/PoolSign';
import { PrefabUrl } from '@/core/const/ResPath';
import { GamePool } from '@/core/GamePool';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { loader, type Node, type Template, tweens } from '@/engine';
import { CritEffectScript } from '../module/core/effect/CritEffectScript';

export class CritEffectUtil {
  /** Lets a critical rate leap up at the origin of `parent` and fade. */
  static async showCritEffect(parent: Node, critText: string, addText = ''): Promise<void> {
    const url = PrefabUrl.CritEffctPrefabUrl;
    const prefab = loader.get<Template>(url) ?? (await loader.load<Template>(url));
    // The load may have been awaited, so the parent can be gone by now; the check has to follow
    // it.
    if (!prefab || parent.destroyed) return;
    const effect = GamePool.shared.getItemByCreateFun(PoolSign.CritEffectPrefab, prefab.create, prefab);
    effect.getComponent(CritEffectScript)?.setText(critText, addText);
    parent.addChild(effect);
    effect.scale.set(0.5);
    tweens.to(effect, { scaleX: 1.3, scaleY: 1.3 }, 100);
    // Delays count from the call: growth ends at 100, shrinking runs from 200 to 350, and the last
    // tween takes over there.
    tweens.to(effect, { scaleX: 1, scaleY: 1 }, 150, { delay: 200 });
    const done = () =>
      GamePool.shared.recover(PoolSign.CritEffectPrefab, NodeRecoverUtil.recoverNode(effect));
    tweens.to(effect, { y: -50, alpha: 0.2 }, 200, { delay: 350, done });
  }
}
