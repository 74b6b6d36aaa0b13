import type { Role } from './Role';
import type { Turn } from './Turn';

/** One game server in a turn. A role will do: it stands for its own. */
export interface Server {
  turn: Turn;
  sid: string;
}

const takenKeys = new Set<string>();

function claim(key: string): void {
  if (takenKeys.has(key)) throw new Error(`two states are named "${key}"`);
  takenKeys.add(key);
}

/**
 * Declares what a feature keeps for each role, as plain JSON data. Change the value in place: it is stored
 * when the turn ends. Keys that a stored value lacks come from `start`, so a state can grow; as `start`
 * runs on every first read of a turn, it only builds the value and changes nothing.
 */
export function roleState<T extends object>(key: string, start: (role: Role) => T): (role: Role) => T {
  claim(key);
  return role => role.turn.state(role.uid, key, () => start(role));
}

/** The same for what all roles of one game server share: sects, bosses, the market. */
export function serverState<T extends object>(
  key: string,
  start: (turn: Turn, sid: string) => T,
): (server: Server) => T {
  claim(key);
  return ({ turn, sid }) => turn.state(`server ${sid}`, key, () => start(turn, sid));
}

/** What lives only while the world runs, like who stands where. Never stored, and not undone by a refusal. */
export function passingState<T>(start: () => T): (turn: Turn) => T {
  const byWorld = new WeakMap<object, T>();
  return ({ world }) => {
    if (!byWorld.has(world)) byWorld.set(world, start());
    return byWorld.get(world)!;
  };
}
