import { test } from 'vitest';
import type { BenchCase, Contest } from './bench';
import { median } from './median';
import { type Comparison, line, ratioLine } from './table';

const WARM_UP_MS = 1500;
const MEASURE_MS = 5000;
/** A turn lasts at least this long, so that the clock's own grain doesn't count. */
const TURN_MS = 8;
const FEWEST_TURNS = 7;

const files = import.meta.glob<BenchCase[]>('./*.bench.ts', { import: 'default' });

/** Milliseconds for one call, over as many calls as fill a turn. */
async function turn(side: () => unknown): Promise<number> {
  const started = performance.now();
  let calls = 0;
  do {
    const result = side();
    if (result instanceof Promise) await result;
    calls += 1;
  } while (performance.now() - started < TURN_MS);
  return (performance.now() - started) / calls;
}

/**
 * The sides take turns, so that whatever else the machine does meets both alike. It may run at half its speed for a
 * while, so each turn is compared with the one beside it.
 */
async function measure(contest: Contest, ms: number): Promise<Comparison> {
  const ours: number[] = [];
  const reference: number[] = [];
  for (const end = performance.now() + ms; performance.now() < end || ours.length < FEWEST_TURNS; ) {
    ours.push(await turn(() => contest.ours()));
    reference.push(await turn(() => contest.reference()));
  }
  const ratio = median(ours.map((time, index) => time / reference[index]));
  return { ours: median(ours), reference: median(reference), ratio };
}

test('benchmark', async () => {
  line('name', 'ours', 'reference', 'ratio', 'goal');
  for (const [file, load] of Object.entries(files)) {
    if (!file.includes(process.env.BENCH_ONLY ?? '')) continue;
    for (const { name, goal, prepare } of await load()) {
      const contest = await prepare();
      await measure(contest, WARM_UP_MS);
      const comparison = await measure(contest, MEASURE_MS);
      await contest.finish?.();
      ratioLine(name, comparison, goal);
    }
  }
});
