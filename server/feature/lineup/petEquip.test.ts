/*
 * Sends bad advance requests from a prepared rich account and checks the refusal code of each,
 * then that the number of pieces is unchanged.
 */
import { expect, test } from 'vitest';
import { msgPet } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { petEquipRow, petEquips, petParts } from '../../ledger/lineup/petEquips';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

test('an advance refuses fodder that is worn, named twice, too little or of the wrong kind, and takes none of it', async () => {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  const { helmet, armour, spare, red, count } = world.turn(turn => {
    const role = turn.role(client.role.uid)!;
    const all = petEquips.all(role);
    const [helmet, armour] = [1, 2].map(part => petParts(role)[part].petequipUid!);
    // Has the same id as the worn helmet but is a later piece: preparation makes further orange
    // helmets after the one it puts on.
    const spare = all.findLast(({ id }) => id === petEquips.get(role, helmet)!.id)!.uid;
    const red = all.find(({ id }) => !petEquipRow(role, id)!.mixId)!.uid;
    return { helmet, armour, spare, red, count: all.length };
  });
  // The spare comes first in the two-piece lists of the helmet, so it has already been removed
  // when the second piece is refused. That makes the final count a test that refusals undo earlier
  // removals.
  const cases = [
    [helmet, [spare, armour], ResultCode.ConditionNotMet],
    [helmet, [spare, red], ResultCode.ConditionNotMet],
    [helmet, [spare, spare], ResultCode.NotFound],
    [helmet, [spare], ResultCode.BadRequest],
    [spare, [spare, helmet], ResultCode.BadRequest],
    [red, [], ResultCode.AtTheLimit],
  ] as const;
  for (const [petequipUid, petequipUids, code] of cases)
    expect(await client.codeOf(msgPet.CSPetequipMix, { petequipUid, petequipUids })).toBe(code);
  expect((await client.ask(msgPet.CSPetequipQuery)).petequips).toHaveLength(count);
});
