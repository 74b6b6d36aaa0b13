import { GameConst } from '@/core/const/GameConst';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { BattleElementRuntime, BattleElements } from '../runtime/BattleElementRuntime';
import { ActivteHandler } from './ActivteHandler';

const effectOf = (id: number) => ServiceCenter.cfgService.battleContainer.getSkillEffectDefine(id);

/** Whether it makes its fighter reel. An effect that the tables don't know counts as a plain blow. */
export function strikes({ effectId, hurt, isMiss }: msgBattle.Activte): boolean {
  if (!effectId) return false;
  const effect = effectOf(effectId);
  return effect ? GameConst.skill_hit_action.some(type => type === effect.type) : hurt > 0 || isMiss;
}

/** Applies all that an attack does; `done` runs when the last who was struck has stopped reeling. */
export function landHit(attack: msgBattle.Attack, elements: BattleElements, done: () => void): void {
  const touched = new Set<BattleElementRuntime>();
  const struck = new Set<BattleElementRuntime>();
  for (const activte of attack.activtes) {
    const element = elements[activte.uid];
    if (!element) continue;
    if (activte.effectId && !effectOf(activte.effectId)) console.error('找不到效果ID', activte.effectId);
    if (activte.isDead) element.getBattleVo().isDead = true;
    touched.add(element);
    if (strikes(activte)) struck.add(element);
    ActivteHandler.take().handler(activte, element);
  }

  const end = () => {
    for (const element of touched) dieIfDead(element);
    done();
  };
  let reeling = struck.size;
  if (reeling === 0) end();
  for (const element of struck) {
    const behaviour = element.battleBehaviorScript;
    const vo = element.getBattleVo();
    // The actor is on its own way, and would be put down beside its place.
    if (vo.hasMount() && vo.uid !== attack.uid && !behaviour.hasFallen) behaviour.hitBack();
    behaviour.hit(() => {
      dieIfDead(element);
      behaviour.toStand();
      reeling -= 1;
      if (reeling === 0) end();
    });
  }
}

/** Whoever has wings or a spirit is swept off the field; the others fall where they stand. */
function dieIfDead(element: BattleElementRuntime): void {
  const { battleBehaviorScript: behaviour, battleExpressScript: express } = element;
  if (!element.getBattleVo().isDead || behaviour.hasFallen) return;
  if (element.getAvatarWind() || element.getAvatarSprite()) {
    behaviour.outScene();
    return;
  }
  express.hideHpBarLayer();
  express.hideNameLayer();
  behaviour.toDead(() => element.fadeTo(0));
}
