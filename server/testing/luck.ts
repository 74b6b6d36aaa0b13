import { seededRandom } from '../kit/random';
import type { World } from '../World';

/** Those of the running test. */
export const openWorlds = new Set<World>();

/**
 * Until the next deal, the same seed gives the same luck. The worlds draw apart from the client, so that no fight hangs on
 * what moves on its screen.
 */
export function dealLuck(seed: string): void {
  const [clients, worlds] = [seededRandom(seed), seededRandom(`${seed} world`)];
  const isWorldsTurn = () => [...openWorlds].some(({ store }) => store.inTransaction);
  Math.random = () => (isWorldsTurn() ? worlds : clients)();
}
