import { join } from 'node:path';
import { gather } from '@tools/gather';
import type { Containers } from '@/config/Containers';
import type { ActivityKind } from '../activities/ActivityKind';
import type { Board } from '../ledger/social/boards';
import type { Answer, Feature, GmCommand } from './feature';
import type { TimedEvent } from './schedule';

/** The features of a world, with their requests, GM commands, boards and events ready to be looked up. */
export class Features {
  /** In the order in which their hooks run. */
  readonly all: readonly Feature[];
  readonly answers = new Map<string, Answer>();
  readonly gmCommands = new Map<string, GmCommand>();
  readonly boards = new Map<string, Board>();
  /** By `ActType`. */
  readonly activityKinds = new Map<number, ActivityKind>();
  #events: Map<string, TimedEvent> | undefined;

  constructor(features: readonly Feature[]) {
    this.all = features.toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0));
    for (const { requests = [], gm = {}, boards = {}, activities = [] } of this.all) {
      for (const answer of requests) addOnce(this.answers, answer.type.command, answer);
      for (const [word, command] of Object.entries(gm)) addOnce(this.gmCommands, word, command);
      for (const [id, board] of Object.entries(boards)) addOnce(this.boards, id, board);
      for (const kind of activities) addOnce(this.activityKinds, kind.type, kind);
    }
  }

  /** The timed events by name. */
  events(tables: Containers): ReadonlyMap<string, TimedEvent> {
    if (this.#events) return this.#events;
    const events = new Map<string, TimedEvent>();
    for (const event of this.all.flatMap(feature => feature.events?.(tables, this) ?? []))
      addOnce(events, event.name, event);
    this.#events = events;
    return events;
  }
}

/** The default exports of the files in server/feature. */
export async function gatherFeatures(): Promise<Feature[]> {
  const files = await gather<{ default?: Feature }>(join(import.meta.dirname, '../feature'), '.ts');
  return files.flatMap(file => file.default ?? []);
}

function addOnce<Name, T>(entries: Map<Name, T>, name: Name, entry: T): void {
  if (entries.has(name)) throw new Error(`two features answer "${name}"`);
  entries.set(name, entry);
}
