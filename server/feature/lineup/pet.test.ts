/*
 * Checks the pet requests by their reply codes, and the deployed pet by letting it fight. Each
 * test enters a fresh world as a prepared account and gets the uid of the deployed pet and of the
 * first one owned. Items arrive through a game master command, while `act` looks into the ledger
 * or sets a state that would take many requests to reach. The battle tests build the fighters from
 * the ledger, so they show whether something learned really takes effect.
 */
import { monsterId } from '@content/table/battle/monster.table';
import { ATTACKS } from '@content/table/lineup/heroSkills.table';
import { expect, test } from 'vitest';
import { SkillEffectId } from '@/config/rows/skillRules';
import { ResourceId } from '@/core/const/items';
import { PetCode } from '@/core/const/lineup/pet';
import { msgGoaltask, msgPet } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { grant } from '../../ledger/grant';
import { deployedPet, pets } from '../../ledger/lineup/pets';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const FOX = { t: 7, id: 160100101, n: 1 };
const [NEW_SKILL, ITS_BOOK] = [7002401, 120124001];

/**
 * The rich account owns several pets, so the two uids differ there; lv30 has a single pet, and
 * both name the same one.
 */
async function enter(account: 'lv30' | 'rich' = 'rich') {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, account);
  const { act } = client;
  return {
    client,
    act,
    give: (id: number, n = 1) => client.gm('give', id, n),
    petUid: act(role => deployedPet(role)!.uid),
    other: act(role => pets.all(role)[0].uid),
  };
}

test('what the windows would not send is refused', async () => {
  const { client, act, give, petUid, other } = await enter();
  // With the goods in hand, the refusals below stem from the rules and not from an empty bag.
  for (const id of [ITS_BOOK, ResourceId.PetZizhi, 120202003, 120201001]) await give(id, 2);
  act(role => Object.assign(deployedPet(role)!, { gengu: 20 }));
  // The wash goes to the other pet, so the deployed one still has no result waiting and saving it
  // must be refused.
  await client.ask(msgPet.CSPetZizhi, { petUid: other });
  const known = act(role => deployedPet(role)!.baseSkills[1]);
  const { CSPetCompose, CSPetDecompose, CSPetNeidanLearn, CSPetSkill } = msgPet;
  // Pairs each request with the code it must bring. In the decomposition that names one pet twice,
  // the first mention already removes it, so the second finds no such pet.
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

  // Ten more pets still fit; the eleventh is refused. The error is recognised by the code's number
  // within its message.
  act(role => grant(role, [FOX], 10));
  expect(() => act(role => grant(role, [FOX]))).toThrow(String(PetCode.PET_PACK_FULL));
});

test('a merge voids the wash of its main pet, which would lift that one above its new cap', async () => {
  const { client, act, give, petUid, other } = await enter();
  await give(ResourceId.PetZizhi, 4);
  // Both pets carry an unsaved wash into the merge, so a leftover from either would show up
  // afterwards.
  for (const uid of [petUid, other]) await client.ask(msgPet.CSPetZizhi, { petUid: uid });
  await client.ask(msgPet.CSPetCompose, { mainPetUid: petUid, pvicPetUid: other });
  // Recorded after the merge and compared again after the refused save, which must not have
  // altered anything.
  const merged = act(role => pets.record(role, deployedPet(role)!));
  expect(await client.codeOf(msgPet.CSPetZizhiSave, { petUid })).toBe(PetCode.PET_NOT_WASHED);
  expect(act(role => pets.record(role, deployedPet(role)!))).toEqual(merged);
});

test('the pet fights with what it has learned and with its great core, and is shown as it is', async () => {
  const { client, act, give, petUid } = await enter();
  await give(ITS_BOOK);
  // Enough pieces to learn the core and raise it three times; the loop below runs for levels 1, 2
  // and 3 and ends at 4.
  await give(120201001, 26);
  await client.ask(msgPet.CSPetSkill, { petUid, skillId: NEW_SKILL });
  await client.ask(msgPet.CSPetNeidanLearn, { neidanIdx: 0, neidanId: 10001 });
  for (let level = 1; level < 4; level++) await client.ask(msgPet.CSPetNeidanUpgrade, { neidanIdx: 0 });
  const fighter = act(role => fightersOf(role).find(({ kind }) => kind === 'pet')!);
  // The pet has further skills from its preparation, so the check only asks that these two are
  // among them.
  expect(fighter.skills).toEqual(expect.arrayContaining([NEW_SKILL, 7100102]));

  await client.ask(msgPet.CSPetShow, { petUid });
  // The notice must carry the same properties that the fighter got, so what others see is what
  // fights.
  expect(client.heard('SCChatShowNotify')).toMatchObject([{ pet: { level: 60, prop: fighter.prop } }]);
});

test('a young pet lives to cast its art at a boss, strikes as a beast, and follows up once it has learned to', async () => {
  const { client, act, give, petUid } = await enter('lv30');
  const [FOXFIRE, COMBO, COMBO_BOOK] = [4000101, 7000102, 120101002];
  // Gives one list of the pet's moves for each of ten fights. The seeds are fixed, so a run can be
  // repeated with the same outcome.
  const movesByFight = () =>
    act(role =>
      Array.from({ length: 10 }, (_, seed) => {
        // The foes are as strong as the player's card says the player is, which keeps the fight
        // even when the account changes.
        const pack = {
          monsters: Array(4).fill(monsterId('山魈', 2)),
          power: role.card.power!,
          hasBoss: true,
        };
        const foes = monstersOf(role.tables, pack);
        const { battle } = fight(role.tables, fightersOf(role), foes, { seed: String(seed) });
        // Units have their own uids in a battle, so the pet is found by its kind.
        const { uid } = battle.units!.find(({ cid }) => cid === FOX.id)!;
        return battle.rounds!.flatMap(round => round.attacks!).filter(move => move.uid === uid);
      }),
    );
  const followsUp = () =>
    movesByFight()
      .flat()
      .some(move => move.activtes!.some(({ effectId }) => effectId === SkillEffectId.Combo));
  // Moves without a skill id, or with 0, drop out here.
  const skills = movesByFight().map(moves => moves.flatMap(move => move.skillId || []));
  // The art must be cast in at least eight of the ten fights, which leaves room for two in which
  // the pet falls too early.
  expect(skills.filter(used => used.includes(FOXFIRE)).length).toBeGreaterThan(7);
  // The set proves that the pet uses nothing besides its claw and its art, and the flag that no
  // follow-up happens before the book is read.
  expect([new Set(skills.flat()), followsUp()]).toEqual([new Set([ATTACKS.claw, FOXFIRE]), false]);
  await give(COMBO_BOOK);
  await client.ask(msgPet.CSPetSkill, { petUid, skillId: COMBO });
  expect(followsUp()).toBe(true);
});

test('nothing is done with pets before their window opens, and one that is out by then fulfils the first lesson', async () => {
  const { client, give, petUid } = await enter('lv30');
  await give(120202001);
  await client.gm('task', 38);
  const [{ uid: petequipUid }] = (await client.ask(msgPet.CSPetequipQuery)).petequips;
  const codes = await Promise.all([
    client.codeOf(msgPet.CSPetUpgrade, { petUid, isBuy: true }),
    client.codeOf(msgPet.CSPetNeidanLearn, { neidanIdx: 3, neidanId: 20001 }),
    client.codeOf(msgPet.CSPetequipPuton, { petequipUid }),
  ]);
  // Three different requests must agree on one code, so the set shrinks to a single entry.
  expect(new Set(codes)).toEqual(new Set([ResultCode.NotOpen]));
  await client.gm('task', 73);
  // The task already counts 1 on arrival, although the pet was deployed long before the task
  // began.
  expect((await client.ask(msgGoaltask.CSGoaltaskQuery)).taskDict[73].num).toBe(1);
});
