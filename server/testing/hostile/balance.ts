import type { Outcome } from './Sandbox';

/** By how much a request has changed each thing that a role holds: stacks, pieces, and the uses that are left. */
export type Balance = Map<string, number>;

export function balanceOf({ writes }: Outcome, uid: string): Balance {
  const balance: Balance = new Map();
  for (const { owner, key, before = '{}', after } of writes) {
    if (owner !== uid) continue;
    for (const [json, sign] of [
      [before, -1],
      [after, 1],
    ] as const) {
      for (const [name, n] of holdings(key, json)) balance.set(name, (balance.get(name) ?? 0) + sign * n);
    }
  }
  return new Map([...balance].filter(([, n]) => n !== 0));
}

export const gains = (balance: Balance) => [...balance.values()].some(n => n > 0);
export const costs = (balance: Balance) => [...balance.values()].some(n => n < 0);

/** A debt, or what is no number: JSON stores that as null. */
export function isCorrupt({ before, after }: Outcome['writes'][number]): boolean {
  const marks = (json = '') => json.match(/"(n|num)":-|":null/g)?.length ?? 0;
  return marks(after) > marks(before);
}

function holdings(key: string, json: string): [name: string, n: number][] {
  const entries = Object.entries<Record<string, number> | null>(JSON.parse(json));
  return entries.flatMap(([name, entry]): [string, number][] => {
    if (!entry?.id) return [];
    if (key === 'bag') return [[`item ${entry.id}`, entry.n]];
    if (key === 'times') return [[`counter ${entry.id}`, -entry.num]];
    return String(entry.uid) === name ? [[`${key} ${entry.id}`, 1]] : [];
  });
}
