import type { Sample, SampleState, WindowSamples } from '@/game/view/ViewArgs';
import { msgGm } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';

/** A sample with nothing left out. */
export interface FullSample extends Required<SampleState> {
  name: string;
  args(): object | undefined | Promise<object | undefined>;
}

const files = import.meta.glob<WindowSamples>('../game/**/*.samples.ts', { import: 'default' });

/** The samples of a window. One that has none is opened without arguments, and so gets those of its row. */
export async function samplesOf(id: number, usualAccount: FullSample['as'] = 'rich'): Promise<FullSample[]> {
  const all = await Promise.all(Object.values(files).map(load => load()));
  // The pages of one window may belong to several features.
  const found = all.filter(file => id in file).map(file => file[id]);
  const samples: Record<string, Sample> = found.length > 0 ? Object.assign({}, ...found) : { plain: {} };
  return Object.entries(samples).map(([name, sample]) => ({
    name,
    as: usualAccount,
    gm: [],
    args: () => undefined,
    ...(typeof sample === 'function' ? { args: sample } : sample),
  }));
}

/** Sorts samples into those that can share one login, in their order. */
export function byState<Each extends SampleState>(samples: Each[]): Each[][] {
  const groups = new Map<string, Each[]>();
  for (const sample of samples) {
    const state = [sample.as, sample.gm].join();
    groups.set(state, [...(groups.get(state) ?? []), sample]);
  }
  return [...groups.values()];
}

/** Runs a sample's GM commands. */
export async function prepareState({ gm = [] }: SampleState): Promise<void> {
  for (const line of gm) {
    const [order, ...words] = line.split(' ');
    await NetManager.asyncRequest(msgGm.CSGmDo, { order, param: words.join(' ') }).catch(cause => {
      throw new Error(`The GM command "${line}" was refused`, { cause });
    });
  }
}
