/*
 * Activates both sets on every part of one seat, then pits that fighter against a copy of itself
 * without the set skills. It checks that the skills arrive, that their effects show up in the
 * rounds, and that they shift the results.
 */
import { expect, test } from 'vitest';
import { SkillEffectId } from '@/config/rows/skillRules';
import { EQUIP_PARTS } from '@/core/const/items';
import { msgSeat } from '@/generated/messages';
import { fight } from '../../battle/fight';
import { fightersOf } from '../../battle/fighters';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const SET_SKILLS = [9006001, 9006011, 9006101, 9006111, 9007001, 9007011, 9007101, 9007111];

test('two whole sets bring their eight skills into a fight, where they show and tell', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'new');
  const { gm } = client;
  await gm('time', '+21d');
  for (const partsId of EQUIP_PARTS) {
    // Each item id is a base plus the part, so part 3 needs 120600003 and 120700003.
    for (const item of [120600000, 120700000]) await gm('give', `${item + partsId} 1`);
    await client.ask(msgSeat.CSLingxiaoActivate, { seatId: 0, partsId });
    await client.ask(msgSeat.CSLeimingActivate, { seatId: 0, partsId });
  }
  const [lead] = client.act(role => fightersOf(role));
  const twin = { ...lead, skills: lead.skills.filter(id => !SET_SKILLS.includes(id)) };
  // The difference reaches eight only if the lead really carries the listed skills; otherwise the
  // duels would compare the wrong things.
  expect(lead.skills.length - twin.skills.length).toBe(SET_SKILLS.length);

  // The seeds run from '0' to '99', which gives a fixed series of fights. The twin stands on the
  // first side and the lead on the second.
  const duels = Array.from({ length: 100 }, (_, seed) =>
    fight(world.tables, [twin], [lead], { seed: `${seed}` }),
  );
  const effects = duels
    .flatMap(({ battle }) => battle.rounds!.flatMap(round => round.attacks!))
    .flatMap(attack => attack.activtes!.map(({ effectId }) => effectId));
  const { Combo, Counter, Leech } = SkillEffectId;
  expect([...new Set(effects)]).toEqual(expect.arrayContaining([Combo, Counter, Leech]));
  // With the twin on the first side, at most 34 of the 100 fights may count as won.
  expect(duels.filter(({ isWon }) => isWon).length).toBeLessThan(35);
});
