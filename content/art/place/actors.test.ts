/*
 * Paints heroes, a winged player and treasures into one scene and checks that no gradient or clip
 * id stands for two different definitions, which would let one figure take another's colours.
 */
import { expect, it } from 'vitest';
import { GOD_WEAPONS } from '../figure/treasure/treasures';
import { actor, hero, player, treasure } from './actors';

it('lets several figures keep their own colours in one picture', () => {
  const scene =
    actor(hero(2003), { does: 'strikes' }) +
    actor(hero(2003)) +
    actor(player(1022, { wings: 7008 })) +
    treasure(GOD_WEAPONS.shenbing1, 0, 0) +
    treasure(GOD_WEAPONS.shenbing2, 0, 0);
  const meanings = new Map<string, Set<string>>();
  for (const [definition, id] of scene.matchAll(
    /<(?:linearGradient|radialGradient|clipPath) id="([^"]+)".*?<\/\w+>/g,
  ))
    meanings.set(id, (meanings.get(id) ?? new Set()).add(definition));
  // Exact repeats collapse in the set, so only clashing ids remain.
  expect([...meanings].filter(([, { size }]) => size > 1)).toEqual([]);
});
