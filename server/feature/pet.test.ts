/*
 * Drives the pet requests through a test client and compares the answers with the expected codes
 * and state. `enter` opens a world for each test and hands back a client of the rich account.
 * Requests go through the client, while `look` reads or edits the same role directly inside a
 * turn.
 */
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { PetCode } from '@/core/const/pet';
import { msgGm, msgPet } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fightersOf } from '../battle/fighters';
import type { Role } from '../kit/Role';
import { grant } from '../ledger/grant';
import { deployedPet, pets } from '../ledger/pets';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';

const FOX = { t: 7, id: 160100101, n: 1 };
const [NEW_SKILL, ITS_BOOK] = [7002401, 120124001];

async function enter() {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  // Fetches the role by uid for each call and passes on whatever the callback returns or throws,
  // which the pack test at the end of the refusals relies on.
  const look = <T>(at: (role: Role) => T) => world.turn(turn => at(turn.role(client.role.uid)!));
  return {
    client,
    look,
    give: (id: number, n = 1) => client.ask(msgGm.CSGmDo, { order: 'give', param: `${id} ${n}` }),
    petUid: look(role => deployedPet(role)!.uid),
    other: look(role => pets.all(role)[0].uid),
  };
}

test('what the windows would not send is refused', async () => {
  const { client, look, give, petUid, other } = await enter();
  for (const id of [ITS_BOOK, ResourceId.PetZizhi, 120202003, 120201001]) await give(id, 2);
  // Written straight into the state, so that the CSPetGengu case meets its maximum without any
  // training.
  look(role => Object.assign(deployedPet(role)!, { gengu: 20 }));
  // Washes the pet that is not deployed: the save for `petUid` must still answer PET_NOT_WASHED,
  // since a wash counts for its own pet.
  await client.ask(msgPet.CSPetZizhi, { petUid: other });
  const known = look(role => deployedPet(role)!.baseSkills[1]);
  const { CSPetCompose, CSPetDecompose, CSPetNeidanLearn, CSPetSkill } = msgPet;
  // Building this array already sends the requests. Each pairs a pending answer with its code, and
  // both columns are compared in order, so a failure shows which case differs.
  const cases = [
    [client.codeOf(msgPet.CSPetZizhiSave, { petUid }), PetCode.PET_NOT_WASHED],
    [client.codeOf(msgPet.CSPetGengu, { petUid }), PetCode.PET_MAX_GENGU],
    [client.codeOf(CSPetCompose, { mainPetUid: other, pvicPetUid: petUid }), PetCode.PET_DEPLOYED],
    [client.codeOf(CSPetCompose, { mainPetUid: other, pvicPetUid: other }), ResultCode.BadRequest],
    [client.codeOf(CSPetDecompose, { petUids: [other, other] }), PetCode.PET_NOT_FOUND],
    [client.codeOf(CSPetSkill, { petUid, skillId: known }), PetCode.PET_HAS_SKILL],
    [client.codeOf(CSPetSkill, { petUid, skillId: NEW_SKILL, lockIdxs: [1, 2, 3] }), PetCode.PET_LOCK_LIMIT],
    [client.codeOf(CSPetNeidanLearn, { neidanIdx: 1, neidanId: 20003 }), PetCode.PET_NEIDAN_TYPE],
    [client.codeOf(CSPetNeidanLearn, { neidanIdx: 1, neidanId: 10001 }), PetCode.PET_NEIDAN_TYPE],
    [client.codeOf(CSPetNeidanLearn, { neidanIdx: 2, neidanId: 20001 }), PetCode.PET_HOLE_TAKEN],
    [client.codeOf(msgPet.CSPetNeidanForget, { neidanIdx: 0 }), PetCode.PET_HOLE_EMPTY],
  ] as const;
  expect(await Promise.all(cases.map(([answer]) => answer))).toEqual(cases.map(([, code]) => code));

  look(role => grant(role, [FOX], 10));
  // The first grant has to go through and the next one fail. The code is looked for in the error's
  // message, hence the conversion to a string.
  expect(() => look(role => grant(role, [FOX]))).toThrow(String(PetCode.PET_PACK_FULL));
});

test('the pet fights with what it has learned and with its great core, and is shown as it is', async () => {
  const { client, look, give, petUid } = await enter();
  await give(ITS_BOOK);
  await give(120201001, 26);
  await client.ask(msgPet.CSPetSkill, { petUid, skillId: NEW_SKILL });
  await client.ask(msgPet.CSPetNeidanLearn, { neidanIdx: 0, neidanId: 10001 });
  // Three upgrades, sent one after another because each builds on the level before.
  for (let level = 1; level < 4; level++) await client.ask(msgPet.CSPetNeidanUpgrade, { neidanIdx: 0 });
  const fighter = look(role => fightersOf(role).find(({ kind }) => kind === 'pet')!);
  expect(fighter.skills).toEqual(expect.arrayContaining([NEW_SKILL, 7100102]));

  await client.ask(msgPet.CSPetShow, { petUid });
  // Matching a one-element array also proves that exactly one notice came; its `prop` must equal
  // what the fighter was built with.
  expect(client.heard('SCChatShowNotify')).toMatchObject([{ pet: { level: 60, prop: fighter.prop } }]);
});
