import type { Containers } from '@/config/Containers';
import { type Deed, SkillEffectId } from '@/config/rows/skillRules';
import type { msgBattle } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { aimAt } from './aim';
import type { Combatant } from './Combatant';
import { dodges, healingOf, rollBlow, takesHold } from './damage';

type Activte = Fields<msgBattle.Activte>;

/** What a move needs of the fight around it. */
export interface Field {
  readonly tables: Containers;
  readonly living: Combatant[];
  random(): number;
  newBuffUid(): number;
}

const ENERGY_WHEN_STRUCK = 100;

/** One attack of the record: every change of a fighter is made and written down in the same breath. */
export class Move {
  readonly activtes: Activte[] = [];
  /** Those whom the first deed was aimed at, who show the skill's effects. */
  targets: Combatant[] = [];

  constructor(
    readonly field: Field,
    readonly actor: Combatant,
    readonly skillId = 0,
  ) {}

  get record(): Fields<msgBattle.Attack> {
    const { actor, skillId, activtes, targets } = this;
    return { uid: actor.uid, skillId, activtes, defUids: targets.map(({ uid }) => uid) };
  }

  note(whom: Combatant, what: Activte): void {
    this.activtes.push({ uid: whom.uid, ...what });
  }

  /** `forced` takes the place of every aim: a second blow and a blow in return go to the one who is meant. */
  perform(deeds: readonly Deed[], forced?: Combatant): void {
    const { actor, field } = this;
    const dealtBefore = actor.dealt;
    let reached: Combatant[] = [];
    for (const deed of deeds) {
      let aimed = reached.filter(({ isAlive }) => isAlive);
      if (deed.aim !== 'same') aimed = forced ? [forced] : aimAt(deed.aim, actor, field.living, field.random);
      if (deed === deeds[0]) this.targets = aimed;
      reached = aimed.filter(target => this.#reach(target, deed));
    }
    this.cure(actor, (actor.dealt - dealtBefore) * actor.rate('leech'), SkillEffectId.Leech);
  }

  /** Shields take what they can, and life the rest. */
  wound(from: Combatant, target: Combatant, damage: number, look: Activte = {}): void {
    const left = target.isBarredFrom('damage') ? 0 : damage;
    const shield = target.buffs.find(({ rule }) => rule.absorbs);
    const shieldHurt = Math.min(left, shield?.amount ?? 0);
    if (shield) shield.amount -= shieldHurt;
    // The record shows the whole blow, also where less life was left.
    const hurt = left - shieldHurt;
    const lost = Math.min(hurt, target.hp);
    target.hp -= lost;
    from.dealt += lost;

    const revives = !target.isAlive && !target.hasRevived && target.rate('revive') > 0;
    const dedBuffs = target.endBuffs(buff => !target.isAlive || (buff === shield && buff.amount === 0));
    const death = target.isAlive || revives ? {} : { isDead: true, speed: 0, dist: 0 };
    this.note(target, { ...look, hurt, shieldHurt: shieldHurt || undefined, dedBuffs, ...death });
    if (!revives) return;
    target.hasRevived = true;
    this.cure(target, Math.max(1, target.hpmax * target.rate('revive')), SkillEffectId.Revival);
    this.note(target, { speed: target.speed });
  }

  cure(target: Combatant, amount: number, effectId = SkillEffectId.Heal): void {
    const cure = Math.min(Math.round(amount), target.hpmax - target.hp);
    if (cure <= 0) return;
    target.hp += cure;
    this.note(target, { cure, effectId });
  }

  #reach(target: Combatant, deed: Deed): boolean {
    if (deed.effect === SkillEffectId.Strike) return this.#strike(target, deed);
    if (deed.effect !== SkillEffectId.Heal) return this.#lay(target, deed);
    this.cure(target, healingOf(this.actor, deed.percent ?? 100));
    return true;
  }

  #strike(target: Combatant, deed: Deed): boolean {
    const { actor, field } = this;
    if (dodges(target, field.random)) {
      this.note(target, { effectId: SkillEffectId.Dodge, isMiss: true });
      return false;
    }
    target.gainEnergy(ENERGY_WHEN_STRUCK);
    for (let blow = 0; blow < (deed.blows ?? 1) && target.isAlive; blow++) {
      const { damage, isCrit, isCrit2 } = rollBlow(actor, target, deed, field.random);
      const luck = { isCrit: isCrit || undefined, isCrit2: isCrit2 || undefined };
      this.wound(actor, target, damage, {
        effectId: SkillEffectId.Strike,
        energy: target.energy,
        ...luck,
      });
    }
    return true;
  }

  /** A state that already lies on the target begins anew. */
  #lay(target: Combatant, deed: Deed): boolean {
    const { actor, field } = this;
    const { effect, percent = 0, turns = 1 } = deed;
    const rule = field.tables.battleContainer.getSkillEffectDefine(effect)?.cfgData.state;
    if (!rule || !takesHold(actor, target, deed, field.random)) return false;
    const amount = rule.raises || rule.lowers ? percent : Math.ceil((actor.value('att') * percent) / 100);
    const dedBuffs = target.endBuffs(buff => buff.effect === effect);
    const uid = field.newBuffUid();
    target.buffs.push({ uid, effect, rule, amount, from: actor, turnsLeft: turns });
    this.note(target, { effectId: effect, addBuffs: [uid], dedBuffs, speed: target.speed });
    return true;
  }
}
