import { timers } from '../timers';
import { loader } from './Loader';

/** Something on the screen that needs a file. */
interface Wish<T = unknown> {
  load(): Promise<T | undefined>;
  isWanted(): boolean;
  /** Gets nothing where the file doesn't come. */
  show(resource: T | undefined): void;
}

/** Those whose file the line has failed to bring, by whoever shows it. */
const lacking = new Map<unknown, Wish>();

/**
 * Loads what `owner` shows, and does so again once files come again. Of all that are lacking, one tries every few seconds,
 * and as soon as the server has answered, the others ask for theirs. Tells whether it has.
 */
export async function keepAsking<T>(owner: unknown, wish: Wish<T>): Promise<boolean> {
  const { failures } = loader;
  const resource = await wish.load();
  // Its owner may have another wish by now.
  if (!wish.isWanted()) return resource !== undefined;
  wish.show(resource);
  // Where nothing has failed on the line, the server has no such file, or a broken one.
  if (resource !== undefined || failures === loader.failures) return true;
  lacking.set(owner, wish as Wish);
  if (lacking.size === 1) timers.once(lacking, loader.comeback, tryOne);
  return false;
}

async function tryOne(): Promise<void> {
  for (const [owner, wish] of lacking) if (!wish.isWanted()) lacking.delete(owner);
  const [first] = lacking;
  if (!first) return;
  lacking.delete(first[0]);
  if (lacking.size > 0) timers.once(lacking, loader.comeback, tryOne);
  if (!(await keepAsking(...first))) return;
  const others = [...lacking];
  lacking.clear();
  for (const [owner, wish] of others) if (wish.isWanted()) void keepAsking(owner, wish);
}
