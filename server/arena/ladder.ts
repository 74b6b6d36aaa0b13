import type { Role } from '../kit/Role';
import { type Server, serverState } from '../kit/state';
import { robotsOn } from '../robots/robots';

export interface Rung {
  uid: string;
  rank: number;
}

/** The strongest robots hold every rank up to this one. The others stand ever farther apart, down to the last. */
export const CROWDED_RANKS = 30;
const LAST_ROBOT_RANK = 2000;

/** The best first. Two only ever change places, so no rank is held twice. */
export const ladderOf = serverState('arenaLadder', (_turn, sid): Rung[] => {
  const robots = robotsOn(sid);
  const spread = (LAST_ROBOT_RANK / CROWDED_RANKS) ** (1 / (robots.length - CROWDED_RANKS));
  return robots.map(({ uid }, index) => ({
    uid,
    rank:
      index < CROWDED_RANKS ? index + 1 : Math.round(CROWDED_RANKS * spread ** (index + 1 - CROWDED_RANKS)),
  }));
});

export function rungOf(server: Server, uid: string): Rung | undefined {
  return ladderOf(server).find(rung => rung.uid === uid);
}

/** Puts a newcomer at the foot of the ladder. */
export function stepOn(role: Role): Rung {
  const ladder = ladderOf(role);
  ladder.push({ uid: role.uid, rank: ladder.at(-1)!.rank + 1 });
  return ladder.at(-1)!;
}

export function changePlaces(one: Rung, other: Rung): void {
  [one.uid, other.uid] = [other.uid, one.uid];
}
