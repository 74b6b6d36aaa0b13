import type { CDPSession, Page } from 'playwright-core';
import { median } from '../median';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds: when it began, how long it lasted, and the processor's time that its thread took for it. */
  ts: number;
  dur?: number;
  tdur?: number;
  args: { name?: string };
}

type Profile = Awaited<ReturnType<typeof stopProfile>>;
const stopProfile = async (devTools: CDPSession) => (await devTools.send('Profiler.stop')).profile;

const LISTED = 40;
const LEAST_SHARE = 0.08;
/** The build keeps the names of functions, but not of private methods. */
const SHORTENED = /^$|^#\w$/;

export interface LongestTask {
  /** Of the processor's time: whatever else the machine does meanwhile hardly counts. */
  ms: number;
  /** The functions that were at work in it, each with its share; only with `BENCH_DETAILS`, which slows it a little. */
  functions: [name: string, share: number][];
}

/** The longest task of a page's thread while something runs. */
export async function longestTask(page: Page, run: () => Promise<void>): Promise<LongestTask> {
  const devTools = process.env.BENCH_DETAILS ? await page.context().newCDPSession(page) : undefined;
  await devTools?.send('Profiler.enable');
  await devTools?.send('Profiler.start');
  const [longest] = await tasksDuring(page, run);
  const profile = devTools && (await stopProfile(devTools));
  await devTools?.detach();
  return { ms: msOf(longest), functions: profile ? functionsIn(longest, profile) : [] };
}

/** The usual length of a task that comes so many times while something runs, and is longer than all others. */
export async function usualTask(page: Page, times: number, run: () => Promise<void>): Promise<number> {
  return median((await tasksDuring(page, run)).slice(0, times).map(msOf));
}

const msOf = ({ tdur = 0 }: TraceEvent) => tdur / 1000;

/** Those of the page's thread, the longest first. */
async function tasksDuring(page: Page, run: () => Promise<void>): Promise<TraceEvent[]> {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['toplevel'] });
  let events: TraceEvent[] = [];
  try {
    await run();
  } finally {
    events = JSON.parse(String(await browser.stopTracing())).traceEvents;
  }
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid}/${tid}`;
  const pages = events
    .filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain')
    .map(threadOf);
  const tasks = events.filter(
    event => event.name.endsWith('RunTask') && event.tdur && pages.includes(threadOf(event)),
  );
  if (tasks.length === 0) throw new Error('The browser has told of no task');
  return tasks.sort((a, b) => b.tdur! - a.tdur!);
}

/** Which functions ran, or had called those that ran, how often the profiler looked during a task. */
function functionsIn({ ts, dur = 0 }: TraceEvent, profile: Profile): LongestTask['functions'] {
  const nodes = new Map(profile.nodes.map(node => [node.id, node]));
  const callers = new Map(
    profile.nodes.flatMap(node => (node.children ?? []).map(child => [child, node.id])),
  );
  const found = new Map<string, number>();
  let looks = 0;
  let now = profile.startTime;
  profile.samples?.forEach((sample, index) => {
    now += profile.timeDeltas![index];
    if (now < ts || now > ts + dur) return;
    looks += 1;
    const names = new Set<string>();
    for (let id: number | undefined = sample; id !== undefined; id = callers.get(id))
      names.add(nodes.get(id)!.callFrame.functionName);
    for (const name of names) if (!SHORTENED.test(name)) found.set(name, (found.get(name) ?? 0) + 1);
  });
  return [...found]
    .map(([name, count]): [string, number] => [name, count / looks])
    .filter(([, share]) => share >= LEAST_SHARE)
    .sort((a, b) => b[1] - a[1])
    .slice(0, LISTED);
}
