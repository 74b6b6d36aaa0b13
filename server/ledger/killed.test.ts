/*
 * Runs the world in a child process, ends it with signals and checks what its data file still
 * holds. The first test kills it in the middle of work and compares boxes and ingots before and
 * after with the number of confirmed requests. The second ends it in an orderly way and reads a
 * copy of the file.
 */
import { once } from 'node:events';
import { copyFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { msgBag } from '@/generated/messages';
import { Store } from '../kit/Store';
import { forkWorld, passingDataFile } from '../testing/forkWorld';
import type { TestClient } from '../testing/TestClient';

/** It gives 100 ingots: one step takes the gift and grants them, so a step that is cut in half would show. */
const INGOT_BOX = 130100003;
const BOXES = 1_000_000;
const AT_ONCE = 8;

async function enterProcess(dataFile: string) {
  const { child, enter } = await forkWorld(dataFile);
  const client = await enter('new');
  const { items } = await client.ask(msgBag.CSBagQuery);
  const held = (id: number) => items.find(item => item.id === id)?.n ?? 0;
  return { child, client, boxes: held(INGOT_BOX), ingots: held(ResourceId.Gold) };
}

/** Opens boxes until the line ends; answers with how many were confirmed. */
async function openBoxes(client: TestClient): Promise<number> {
  let confirmed = 0;
  // Only an answer of 0 counts as confirmed; any other result ends the loop.
  while ((await client.codeOf(msgBag.CSBagGift, { giftId: INGOT_BOX, num: 1 })) === 0) confirmed++;
  return confirmed;
}

test('a world that is killed at work has lost nothing it confirmed, and has granted nothing twice', async () => {
  const dataFile = passingDataFile();
  let before = await enterProcess(dataFile);
  await before.client.gm('give', INGOT_BOX, BOXES);
  before.boxes = BOXES;

  for (const workMs of [150, 230, 310]) {
    const { child, client } = before;
    // Each worker sends its first request at once, before the query below goes out.
    const workers = Array.from({ length: AT_ONCE }, () => openBoxes(client));
    // The query follows the first request of every worker, so its answer shows that those have
    // been served before the time starts to run.
    await client.ask(msgBag.CSBagQuery);
    await sleep(workMs);
    child.kill('SIGKILL');
    const confirmed = (await Promise.all(workers)).reduce((sum, count) => sum + count);

    const after = await enterProcess(dataFile);
    const opened = before.boxes - after.boxes;
    expect(confirmed).toBeGreaterThanOrEqual(AT_ONCE);
    expect(opened).toBeGreaterThanOrEqual(confirmed);
    // Each worker has at most one request under way, so up to 8 may have been carried out without
    // their answer arriving: 500 confirmed means 500 to 508 opened.
    expect(opened).toBeLessThanOrEqual(confirmed + AT_ONCE);
    // Box and ingots must be stored together, so every box that is gone has left exactly 100
    // ingots.
    expect(after.ingots - before.ingots).toBe(100 * opened);
    // The next round goes on with the reopened world, so losses would also show over several
    // kills.
    before = after;
  }
});

test.each([
  ['Ctrl+C', ['SIGINT', 'SIGINT']],
  ['its parent', ['SIGTERM']],
  ['a closed terminal', ['SIGHUP']],
] as const)('a world that is ended by %s leaves all accounts in its one file', async (_by, signals) => {
  const dataFile = passingDataFile();
  const { child, enter } = await forkWorld(dataFile);
  await enter('new');
  for (const signal of signals) child.kill(signal);
  // Exit code 0 and no signal mean that the process closed by itself instead of being cut off.
  expect(await once(child, 'exit')).toEqual([0, null]);

  // Only the one file is copied, so the account must be in it and not in another file beside it.
  const copy = passingDataFile();
  copyFileSync(dataFile, copy);
  expect(new Store(copy).rolesOfAccount('new')).toHaveLength(1);
});
