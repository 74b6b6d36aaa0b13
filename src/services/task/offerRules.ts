/** The rules of bounty tasks, for client and world. */
import type { CoreContainer } from '@/config/containers/CoreContainer';

/** In the order of the board. */
export enum OfferState {
  Finished,
  Waiting,
  Running,
}

export interface Envoy {
  uid: number;
  qual: number;
  star: number;
  /** Copies of one hero share it. */
  same?: number;
}

interface Needs {
  hero: readonly number[];
  star: number;
}

export function offerState({ endTime }: { endTime?: number }, now: number): OfferState {
  if (!endTime) return OfferState.Waiting;
  return endTime > now ? OfferState.Running : OfferState.Finished;
}

export function offerLevelAt(core: CoreContainer, level: number) {
  return core.offerTaskLevelMap.values().findLast(row => row.cfgData.level <= level)?.cfgData;
}

export const starsOf = (party: readonly Envoy[]) => party.reduce((sum, { star }) => sum + star, 0);

/** Whether each of the party, which may not be full yet, fills a need of its own. */
export function fitsQualities(party: readonly Envoy[], { hero }: Needs): boolean {
  const needs = hero.toSorted((a, b) => a - b);
  return party.toSorted((a, b) => a.qual - b.qual).every(({ qual }, index) => qual >= needs[index]);
}

export function meetsNeeds(party: readonly Envoy[], needs: Needs): boolean {
  const families = new Set(party.map(({ same }) => same));
  const isFull = party.length === needs.hero.length && families.size === party.length;
  return isFull && fitsQualities(party, needs) && starsOf(party) >= needs.star;
}

/** The first party that will do, of the fewest stars and lowest qualities; the last need is filled first. */
export function humblestParty(candidates: readonly Envoy[], needs: Needs): Envoy[] | undefined {
  const sorted = candidates.toSorted((a, b) => a.star - b.star || a.qual - b.qual);
  const complete = (party: Envoy[]): Envoy[] | undefined => {
    if (party.length === needs.hero.length) return starsOf(party) >= needs.star ? party : undefined;
    const need = needs.hero[needs.hero.length - 1 - party.length];
    for (const envoy of sorted) {
      if (envoy.qual < need || party.some(({ same }) => same === envoy.same)) continue;
      const full = complete([envoy, ...party]);
      if (full) return full;
    }
    return undefined;
  };
  return complete([]);
}
