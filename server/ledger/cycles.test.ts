/*
 * Plays rounds in which a player pays for something and takes it back, and checks that no round
 * leaves a surplus. Each entry of the table is one round, made of client requests and, where a
 * piece is needed first, a `gm` gift. The test enters a world of its own, goes round once, counts
 * the stacks, goes round again and compares the counts.
 */
import { expect, test } from 'vitest';
import { msgHero, msgPet, msgSeat } from '@/generated/messages';
import { coreItems } from '@/services/pet/formulas';
import type { Role } from '../kit/Role';
import { openTestWorld } from '../testing/openTestWorld';
import { TestClient } from '../testing/TestClient';
import { heroes } from './lineup/heroes';
import { pets } from './lineup/pets';
import { setStack, stacksOf } from './stacks';

const PARTNER = 1220010;
const PET = 160100101;
const CORE = { neidanIdx: 0, neidanId: 10001 };
const HOLE = { seatId: 0, partsId: 1, jewelIdx: 0 };

const totalsOf = (role: Role) => new Map(stacksOf(role).map(({ id, n }) => [id, n]));
/**
 * Counts on uids that rise with each new piece, so that the highest belongs to the one just given.
 */
const newest = (all: { uid: number }[]) => Math.max(...all.map(({ uid }) => uid));

/** What a player pays for and takes back. */
const CYCLES: Record<string, (client: TestClient) => Promise<unknown>> = {
  async 'learning talents, and resetting them'(client) {
    await client.ask(msgHero.CSHeroTalen);
    await client.ask(msgHero.CSHeroTalenReset);
  },

  async 'raising a partner, and his rebirth'(client) {
    await client.gm('give', PARTNER, 1);
    const heroUid = client.act(role => newest(heroes.all(role)));
    await client.ask(msgHero.CSHeroUpgrade, { heroUid, isAuto: true });
    await client.ask(msgHero.CSHeroReborn, { heroUid });
  },

  async 'raising a pet, and merging it into another'(client) {
    // Chosen before the gift, so that it is a pet the role already had and not the one to be
    // merged away.
    const mainPetUid = client.act(role => pets.all(role)[0].uid);
    await client.gm('give', PET, 1);
    const petUid = client.act(role => newest(pets.all(role)));
    for (let level = 1; level < 9; level++) await client.ask(msgPet.CSPetUpgrade, { petUid });
    await client.ask(msgPet.CSPetCompose, { mainPetUid, pvicPetUid: petUid });
  },

  async 'raising an inner core, and forgetting it'(client) {
    // With just enough of its own items to learn it, the levels cost essence, as which they come back.
    client.act(role => {
      const core = role.tables.materialContainer.getPetNeidanDefine(CORE.neidanId)!;
      for (const item of [coreItems(core)[0], ...core.cfgData.cost]) setStack(role, item);
    });
    await client.ask(msgPet.CSPetNeidanLearn, CORE);
    for (let level = 1; level < 5; level++) await client.ask(msgPet.CSPetNeidanUpgrade, CORE);
    await client.ask(msgPet.CSPetNeidanForget, CORE);
  },

  async 'setting one jewel in place of another, and taking it out'(client) {
    const { type } = client.act(({ tables }) => tables.forgetContainer.getEquipJewelById(HOLE.partsId)!)
      .cfgData.jewel[HOLE.jewelIdx];
    const kind = client.act(({ tables }) => tables.materialContainer.jewelMap.where({ stype: type }));
    // Up to three jewels of the hole's type go in with nothing taken out between, so the second
    // and third each meet a filled hole.
    for (const { cfgData } of kind.slice(0, 3))
      await client.ask(msgSeat.CSSeatJewelPutOn, { ...HOLE, jewelId: cfgData.id });
    await client.ask(msgSeat.CSSeatJewelTakeOff, HOLE);
  },
};

test.each(Object.entries(CYCLES))('%s gains nothing', async (_, goRound) => {
  const client = await TestClient.enter(await openTestWorld(), 'rich');
  // The first round also takes back what the account had from its beginning.
  await goRound(client);
  const before = client.act(totalsOf);
  await goRound(client);
  const after = client.act(totalsOf);
  // Only a surplus is listed: with 10 of an item before, 9 after passes and 11 fails, and so does
  // 1 of an item that was missing before.
  expect([...after].filter(([id, n]) => n > (before.get(id) ?? 0))).toEqual([]);
});
