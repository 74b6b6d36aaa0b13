import { boosted } from '../battle/Fighter';
import { fight, type Outcome } from '../battle/fight';
import { fightersOf, monstersOf } from '../battle/fighters';
import type { Role } from '../kit/Role';
import { seededRandom } from '../kit/random';
import { packOf } from './journey';

/** These fights come by themselves and take the player's screen, so both sides open with their arts. */
const SWIFT = { energy: 100 };
/** Ordinary foes fall to the first blows. What they deal stays, so that whoever is far too weak still loses. */
const FRAIL = { ...SWIFT, hpmax: -75 };

/** The fight against the boss of the present stage, or against those who roam it. The same seed gives the same one. */
export function challenge(
  role: Role,
  isBoss: boolean,
  fighters = fightersOf(role),
  seed = String(Math.random()),
): Outcome {
  const monsters = monstersOf(role.tables, packOf(role, isBoss, seededRandom(seed)));
  return fight(role.tables, boosted(fighters, SWIFT), boosted(monsters, isBoss ? SWIFT : FRAIL), { seed });
}
