import { HurtType } from '@/core/const/battle/battle';
import { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { BattleElementRuntime } from '../runtime/BattleElementRuntime';

/** Applies one effect of an attack to its fighter. It is taken from the pool for one call, and goes back by itself. */
export class ActivteHandler {
  static take(): ActivteHandler {
    return GamePool.shared.getItemByClass(PoolSign.ActivteHandler, ActivteHandler);
  }

  /** At the moment of the hit: numbers, life and buffs. */
  handler(activte: msgBattle.Activte, element: BattleElementRuntime): void {
    const { hurt, cure, shieldHurt, effectId } = activte;
    const { battleExpressScript: express, battleMovieClipScript: clips } = element;
    for (const value of [shieldHurt, cure > 0 ? cure : hurt]) {
      if (value > 0) express.showHurtLabel(hurtTypeOf(activte), value);
    }
    if (hurt) express.changeHurt(hurt);
    if (cure > 0) express.changeHurt(-cure);

    const effect = ServiceCenter.cfgService.battleContainer.getSkillEffectDefine(effectId);
    for (const buffUid of activte.addBuffs) {
      for (const id of effect?.effectIds ?? []) clips.playSkillEffect(buffUid, id, element);
      express.addBuff(buffUid, effectId);
    }
    for (const buffUid of activte.dedBuffs) {
      clips.removeEffectByUid(buffUid);
      express.removeBuff(buffUid);
    }
    if (effectId) express.showEffectLabel(effectId);
    this.#recover();
  }

  /** When the attack is over: the run and the energy, where the record gives them. */
  handlerAfterAttack(activte: msgBattle.Activte, element: BattleElementRuntime): void {
    const vo = element.getBattleVo();
    if (Object.hasOwn(activte, 'speed')) vo.runSpeed = activte.speed;
    if (Object.hasOwn(activte, 'dist')) vo.runValue = activte.dist;
    if (Object.hasOwn(activte, 'energy')) element.battleExpressScript.changeEnergy(activte.energy);
    this.#recover();
  }

  #recover(): void {
    GamePool.shared.recover(PoolSign.ActivteHandler, this);
  }
}

function hurtTypeOf({ isCrit2, isCrit, isMiss, cure }: msgBattle.Activte): HurtType {
  if (isCrit2) return HurtType.Crit2;
  if (isCrit) return HurtType.Crit;
  if (isMiss) return HurtType.Miss;
  return cure ? HurtType.Cure : HurtType.Nomal;
}
