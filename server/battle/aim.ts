/*
 * Turns the aim of a deed into the fighters it reaches. The living are split into friends and foes
 * as the actor sees them, and each aim then takes a row, a random few, the weakest or a whole
 * side.
 */
import type { Aim } from '@/config/rows/skillRules';
import type { Combatant } from './Combatant';

/** Those of the living whom a deed of `actor` is done to. */
export function aimAt(
  aim: Exclude<Aim, 'same'>,
  actor: Combatant,
  living: readonly Combatant[],
  random: () => number,
): Combatant[] {
  const friends = living.filter(({ camp }) => camp === actor.camp);
  const foes = living.filter(({ camp }) => camp !== actor.camp);
  // Falls back to all foes when the wanted row is empty, so front-row blows reach the back once
  // the front has fallen.
  const row = (isFront: boolean) =>
    orElse(
      foes.filter(foe => foe.isInFront === isFront),
      foes,
    );
  // Draws without putting back, so nobody is hit twice. The slice only sets the number of draws:
  // three wanted from two foes gives two.
  const some = (count: number, from: Combatant[]) => {
    const left = [...from];
    return from.slice(0, count).map(() => left.splice(Math.floor(random() * left.length), 1)[0]);
  };

  switch (aim) {
    case 'foe':
      return some(1, row(true));
    case 'twoFoes':
      return some(2, foes);
    case 'threeFoes':
      return some(3, foes);
    case 'weakestFoe':
      return weakest(foes);
    case 'frontRow':
      return row(true);
    case 'backRow':
      return row(false);
    case 'foes':
      return foes;
    case 'self':
      return [actor];
    case 'lead':
      // With the lead fallen, the deed falls to the actor.
      return orElse(friends.filter(({ fighter }) => fighter.kind === 'lead').slice(0, 1), [actor]);
    case 'weakestFriend':
      return weakest(friends);
    case 'friends':
      return friends;
  }
}

const orElse = (wanted: Combatant[], others: Combatant[]) => (wanted.length > 0 ? wanted : others);
/**
 * Compares shares, not points: 60 of 1000 is weaker than 50 of 100. Equals keep their order, so
 * the first wins.
 */
const weakest = (among: Combatant[]) => among.toSorted((a, b) => a.life - b.life).slice(0, 1);
