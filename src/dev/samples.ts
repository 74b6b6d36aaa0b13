import type { Sample, WindowSamples } from '@/game/view/ViewArgs';

const files = import.meta.glob<WindowSamples>('../game/**/*.samples.ts', { eager: true, import: 'default' });
const all: WindowSamples = Object.assign({}, ...Object.values(files));

/** The samples of a window by name. One that has none is opened without arguments, and so gets those of its row. */
export function samplesOf(id: number): Record<string, Sample<object | undefined>> {
  return all[id] ?? { plain: () => undefined };
}
