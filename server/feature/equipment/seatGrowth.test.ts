/*
 * Plays the prepared rich account through a test client to check which skills seats bring into a
 * fight and where a treasure stops growing. Requests go through the client as a player's would,
 * while act reads or edits the role directly to set up and inspect.
 */
import { expect, test } from 'vitest';
import { msgFabao, msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fightersOf } from '../../battle/fighters';
import { fabaoOf } from '../../ledger/equipment/fabaos';
import { seatPatterns } from '../../ledger/equipment/patterns';
import { lineup } from '../../ledger/lineup/lineup';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

async function enter() {
  const world = await openTestWorld();
  const client = await TestClient.enter(world, 'rich');
  return { client, act: client.act };
}

test('suits, treasures and arts fight with the skill that their pieces allow', async () => {
  const { client, act } = await enter();
  // Drops the last three digits to get the skill's family: 9003303 gives 9003 and is kept.
  const isGrown = (id: number) => [9003, 9010, 9020].includes(Math.floor(id / 1000));
  // Builds the fighters anew on each call, so the same helper shows the state before and after a
  // piece is taken off.
  const fighter = (seat: number) => act(role => fightersOf(role)[seat]);
  const skills = (seat: number) => fighter(seat).skills.filter(isGrown).sort();
  const { att } = fighter(0).prop;
  expect([skills(0), skills(1)]).toEqual([[9003303, 9010002, 9020102, 9020203], []]);

  const patternUid = act(role => seatPatterns(role, lineup(role)[0])[1]);
  await client.ask(msgSeat.CSSeatPatternTakeoff, { seatId: 0, patternUid });
  await client.ask(msgFabao.CSFabaoTakeoff, { seatId: 0, fabaoequipStype: 1 });
  await client.ask(msgFabao.CSFabaoTakeoff, { seatId: 0, fabaoequipStype: 2 });
  // Without the pieces 9003303 gives way to 9003304 and 9010002 to 9010001, while the two 9020
  // skills stay.
  expect(skills(0)).toEqual([9003304, 9010001, 9020102, 9020203]);
  expect(fighter(0).prop.att).toBeLessThan(att!);
});

test('a treasure ends at its last level', async () => {
  const { client, act } = await enter();
  // Puts the treasure just below its end, so that a single upgrade reaches level 30 with no
  // experience left over and the next one must be refused.
  act(role => void Object.assign(fabaoOf(role, lineup(role)[0]), { level: 29, exp: 13950 }));
  expect((await client.ask(msgFabao.CSFabaoUpgrade, { seatId: 0 })).fabao).toMatchObject({
    level: 30,
    exp: 0,
  });
  expect(await client.codeOf(msgFabao.CSFabaoUpgrade, { seatId: 0 })).toBe(ResultCode.AtTheLimit);
});
