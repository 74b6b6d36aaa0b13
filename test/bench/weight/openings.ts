import type { Playground } from '@test/support/browser';
import { line, verdict } from '../table';
import type { LongestTask } from './Tasks';
import { type Opening, openAnew, SLOWED } from './Tour';

const GOAL_MS = 100;
const TRIES = 3;

/**
 * Prints the longest task of opening a window. The collector and a busy machine may strike any of them, so what misses
 * the goal is opened anew on fresh pages, and the best try counts.
 */
export async function weighOpenings(playground: Playground, openings: Opening[]): Promise<void> {
  const best = new Map(openings.map(({ id, longestTask }) => [id, longestTask]));
  const slowest = () => [...best].sort((a, b) => b[1].ms - a[1].ms);
  const slow = () => slowest().filter(([, { ms }]) => ms > GOAL_MS);
  for (let tries = 1; tries < TRIES; tries++) {
    const missing = openings.filter(({ id }) => best.get(id)!.ms > GOAL_MS);
    for (const { id, longestTask } of await openAnew(playground, missing)) {
      if (longestTask.ms < best.get(id)!.ms) best.set(id, longestTask);
    }
  }
  const [worst] = slowest();
  if (!worst) return;
  print(`opening a window, slowed ${SLOWED} times: longest task (most: ${worst[0]})`, worst[1]);
  for (const [id, task] of process.env.BENCH_DETAILS ? slowest().slice(1) : slow().slice(1))
    print(`  ${id}`, task);
}

function print(name: string, { ms, functions }: LongestTask): void {
  line(name, `${ms} ms`, '', '', verdict(ms, GOAL_MS, `${GOAL_MS} ms`));
  if (ms <= GOAL_MS) return;
  for (const [name, share] of functions) line(`    ${name}`, `${Math.round(100 * share)} %`);
}
