/*
 * Plays one turn of a fight as a list of moves. The fighter's states and regeneration work on it
 * first. If it still lives and isn't barred, it then uses an art or makes a normal attack, which
 * may bring a combo and a counter. What happens is written into the moves, and the last one told
 * also carries the fighter's closing state.
 */
import { SkillEffectId } from '@/config/rows/skillRules';
import { BattleCamp } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import type { Combatant } from './Combatant';
import { type Field, Move } from './Move';

const ENERGY_OF_AN_ATTACK = 350;
/** A healer keeps its energy until a friend has less life than this. */
const WORTH_HEALING = 0.85;

/** The moves of one fighter's turn. Afterwards it stands at the start of the run bar. */
export function takeTurn(field: Field, actor: Combatant): Move[] {
  // Copied before anything happens, so that a buff gained during this turn doesn't already lose
  // one of its turns at the end.
  const older = [...actor.buffs];
  const moves = [suffer(field, actor)];
  if (actor.isAlive && !actor.isBarredFrom('turn')) moves.push(...act(field, actor));
  // Moves that tell nothing are dropped. If none is left, an empty one is made to carry the
  // closing note.
  const told = moves.filter(move => move.skillId || move.activtes.length > 0);
  const last = told.at(-1) ?? new Move(field, actor);

  actor.dist = 0;
  if (actor.isAlive) {
    // The test itself counts down, so it must run once for each buff: 2 turns left become 1 and
    // the buff stays, 1 becomes 0 and it ends.
    const dedBuffs = actor.endBuffs(buff => older.includes(buff) && --buff.turnsLeft <= 0);
    last.note(actor, { dedBuffs, dist: 0, speed: actor.speed, energy: actor.energy });
  }
  return told.length > 0 ? told : [last];
}

/** The first defender's blow that no attacker outlives, whatever shields or revives him. */
export function doom(field: Field): Move {
  const actor = field.living.find(({ camp }) => camp === BattleCamp.Definder)!;
  const art = actor.arts.find(({ deeds }) => deeds![0].effect === SkillEffectId.Strike);
  const move = new Move(field, actor, (art ?? actor.attack).id);
  move.targets = field.living.filter(({ camp }) => camp !== actor.camp);
  for (const target of move.targets) {
    // Revival is marked as spent and the buffs are ended before the wound, or they could still
    // save him from it.
    target.hasRevived = true;
    move.note(target, { dedBuffs: target.endBuffs(() => true) });
    move.wound(actor, target, target.hpmax, { effectId: SkillEffectId.Strike, isCrit: true });
  }
  return move;
}

/** What its states and its own vigour do to a fighter before it acts. */
function suffer(field: Field, actor: Combatant): Move {
  const move = new Move(field, actor);
  for (const buff of actor.buffs) {
    // A wound earlier in this loop may have ended a buff that is still to come; such a buff has no
    // more effect.
    if (!actor.buffs.includes(buff)) continue;
    if (buff.rule.eachTurn === 'hurts') move.wound(buff.from, actor, buff.amount);
    if (buff.rule.eachTurn === 'heals') move.cure(actor, buff.amount);
  }
  if (actor.isAlive) move.cure(actor, actor.hpmax * actor.rate('regen'));
  return move;
}

function act(field: Field, actor: Combatant): Move[] {
  const art = nextArt(field, actor);
  if (art) {
    // The used art goes to the end, so that arts take turns: A, B, C becomes B, C, A.
    actor.arts.push(...actor.arts.splice(actor.arts.indexOf(art), 1));
    actor.gainEnergy(-(art.cost ?? GameConst.common_max_fire));
    const move = new Move(field, actor, art.id);
    move.perform(art.deeds!);
    return [move];
  }

  actor.gainEnergy(ENERGY_OF_AN_ATTACK);
  const moves = [attack(field, actor)];
  const [target] = moves[0].targets;
  if (target.isAlive && field.random() < actor.rate('combo'))
    moves.push(attack(field, actor, target, SkillEffectId.Combo));
  // Only the first target can counter, and only if it outlived the combo too. Neither extra blow
  // leads to another, since both call attack directly.
  if (target.isAlive && !target.isBarredFrom('turn') && field.random() < target.rate('counter'))
    moves.push(attack(field, target, actor, SkillEffectId.Counter));
  return moves;
}

function nextArt({ living }: Field, actor: Combatant) {
  if (actor.energy < GameConst.common_max_fire || actor.isBarredFrom('skills')) return undefined;
  // The actor counts among its own friends. If nobody is hurt and it has only healing arts, it
  // makes a normal attack instead.
  const isAnyoneHurt = living.some(({ camp, life }) => camp === actor.camp && life < WORTH_HEALING);
  return actor.arts.find(({ deeds }) => isAnyoneHurt || deeds![0].effect !== SkillEffectId.Heal);
}

function attack(field: Field, actor: Combatant, target?: Combatant, word?: SkillEffectId): Move {
  const move = new Move(field, actor, actor.attack.id);
  if (word) move.note(actor, { effectId: word });
  move.perform(actor.attack.deeds!, target);
  return move;
}
