import { join } from 'node:path';
import { gather } from '@tools/gather';
import type { Answer, Feature, GmCommand } from './feature';

/** The features of a world, with their requests and GM commands ready to be looked up. */
export class Features {
  /** In the order in which their hooks run. */
  readonly all: readonly Feature[];
  readonly answers = new Map<string, Answer>();
  readonly gmCommands = new Map<string, GmCommand>();

  constructor(features: readonly Feature[]) {
    this.all = features.toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0));
    for (const { requests = [], gm = {} } of this.all) {
      for (const answer of requests) addOnce(this.answers, answer.type.command, answer);
      for (const [word, command] of Object.entries(gm)) addOnce(this.gmCommands, word, command);
    }
  }
}

/** The default exports of the files in server/feature. */
export async function gatherFeatures(): Promise<Feature[]> {
  const files = await gather<{ default?: Feature }>(join(import.meta.dirname, '../feature'), '.ts');
  return files.flatMap(file => file.default ?? []);
}

function addOnce<T>(entries: Map<string, T>, name: string, entry: T): void {
  if (entries.has(name)) throw new Error(`two features answer "${name}"`);
  entries.set(name, entry);
}
