/*
 * Works out the chances and sizes of blows, healing and states from the current values of both
 * fighters. It changes no fighter: Move asks here first and then applies the result. Chance comes
 * only from the random function passed in, so adding, dropping or reordering a draw changes what a
 * given seed plays out.
 */
import type { Deed } from '@/config/rows/skillRules';
import type { Combatant } from './Combatant';

/** Equals fell each other in about five plain blows. */
const FORCE = 1.5;
/**
 * The full width of the luck: a blow varies by 5 percent either way.
 */
const SPREAD = 0.1;
const DODGE = 0.03;
const CRIT = { chance: 0.1, factor: 1.5 };
const FATAL = { chance: 0.02, factor: 2 };

const between = (least: number, value: number, most: number) => Math.max(least, Math.min(most, value));

export function dodges(target: Combatant, random: () => number): boolean {
  // Whoever is barred from taking turns cannot dodge, and no number is drawn for him.
  return !target.isBarredFrom('turn') && random() < between(0, DODGE + target.rate('dodge'), 0.6);
}

/** One blow of a strike, before shields. */
export function rollBlow(actor: Combatant, target: Combatant, deed: Deed, random: () => number) {
  const { percent = 100, blows = 1, pierce = 0 } = deed;
  const att = actor.value('att');
  // Piercing stops at 1, so defence falls to 0 at the lowest and never turns negative.
  const def = target.value('def') * (1 - between(0, pierce / 100 + actor.rate('pierce'), 1));
  const mode = [actor, target].some(({ fighter }) => fighter.kind === 'monster') ? 'pve' : 'pvp';
  const bonus =
    actor.rate('hurt') + actor.rate(`${mode}hurt`) - target.rate('ahurt') - target.rate(`${mode}ahurt`);

  // Rolled first, and it rules out the plain crit, so the two never multiply.
  const isCrit2 = random() < FATAL.chance + actor.rate('crit2') - target.rate('acrit2');
  const isCrit = !isCrit2 && random() < CRIT.chance + actor.rate('crit') - target.rate('acrit');
  let factor = 1;
  if (isCrit) factor = CRIT.factor + actor.rate('crithurt') - target.rate('acrithurt');
  if (isCrit2) factor = FATAL.factor + actor.rate('crithurt2') - target.rate('acrithurt2');

  // With attack 100, defence 50 and 100 percent this is 15000 / 150 = 100. Two blows share it, 50
  // each.
  const plain = ((FORCE * att * att) / (att + def)) * (percent / 100 / blows);
  const luck = 1 + SPREAD * (random() - 0.5);
  const damage = plain * between(0.25, 1 + bonus, 5) * between(1, factor, 5) * luck;
  return { damage: Math.max(1, Math.round(damage)), isCrit, isCrit2 };
}

export function healingOf(actor: Combatant, percent: number): number {
  return Math.round(actor.value('att') * (percent / 100) * between(0.25, 1 + actor.rate('cure'), 5));
}

/** Whether a state takes hold: only foes resist. */
export function takesHold(actor: Combatant, target: Combatant, { chance = 100 }: Deed, random: () => number) {
  // A chance of 50 with an edge of 0.9 becomes 0.5 * 1.9 = 0.95. Resistance leaves at least a
  // quarter of the chance.
  const edge = actor.camp === target.camp ? 0 : actor.rate('hit') - target.rate('ahit');
  return random() < (chance / 100) * between(0.25, 1 + edge, 2);
}
