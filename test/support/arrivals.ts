/** Files and code reach the client in the order in which it asked for them, however busy the machine is. */
import { lineIsQuiet } from './localLine';

let last: Promise<unknown> = Promise.resolve();

/** Fetched at once, it arrives after all that was asked for before, and after what that has set off. */
export function inTurn<T>(fetch: () => Promise<T>): Promise<T> {
  const [before, fetched] = [last, fetch()];
  const arrival = before.then(() => fetched).finally(lineIsQuiet);
  last = arrival.catch(() => {});
  return arrival;
}

/** Resolves once all that has been asked for by now is there, with what it has set off. */
export const arrivals = () => last.then(lineIsQuiet);
