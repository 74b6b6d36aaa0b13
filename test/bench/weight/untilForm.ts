import { setTimeout as sleep } from 'node:timers/promises';
import type { Player } from '@test/support/Player';
import type { Route } from 'playwright-core';
import { ViewUrl } from '@/core/const/ResPath';
import { Traffic } from './Traffic';

/** A page that has asked for nothing for so long is waiting for an answer. */
const WAITING_MS = 2000;
const MOST_ROUNDS = 30;

/**
 * Opens the page, and answers its requests in rounds: each time all that it has asked for, once it can't go on
 * without. The rounds until the account form shows are the longest chain of requests that wait for one another.
 */
export async function untilForm({ page }: Player, url: string) {
  const traffic = new Traffic(page);
  const held: Route[] = [];
  let files: ReturnType<Traffic['soFar']> | undefined;
  page.on('console', line => {
    if (line.text() === `StartScript open view ${ViewUrl.LoginView}`) files ??= traffic.soFar();
  });
  await page.route('**', route => void (files ? route.continue() : held.push(route)));
  void page.goto(url, { timeout: 0 }).catch(() => {});

  let rounds = 0;
  for (let turn = 0, known = -1; !files; turn++) {
    if (turn > 4 * MOST_ROUNDS) throw new Error('The account form never showed');
    await sleep(WAITING_MS);
    if (rounds > 0) await page.evaluate(() => {});
    const waits = held.length > 0 && held.length === known;
    known = waits ? -1 : held.length;
    if (!waits || files) continue;
    rounds += 1;
    for (const route of held.splice(0)) void route.continue();
  }
  for (const route of held) void route.continue();
  return { rounds, files: await files };
}
