import { timers } from '../timers';
import { loader } from './Loader';

/** Something on the screen that needs a file. */
interface Wish<T = unknown> {
  load(): Promise<T | undefined>;
  isWanted(): boolean;
  /** Gets nothing where the file doesn't come. */
  show(resource: T | undefined): void;
}

interface Lack {
  wish: Wish;
  /** For how many milliseconds it isn't tried again, and how many of them are left. */
  pause: number;
  left: number;
}

/** Those whose file the line has failed to bring, by whoever shows it. */
const lacking = new Map<unknown, Lack>();

/**
 * Loads what `owner` shows, and does so again once files come again. Of all that are lacking, one tries every few seconds, and
 * each of them ever more rarely; as soon as the server has answered, the others ask for theirs. Tells whether it has.
 */
export async function keepAsking<T>(
  owner: unknown,
  wish: Wish<T>,
  pause = loader.comeback,
): Promise<boolean> {
  const { failures } = loader;
  const resource = await wish.load();
  // Its owner may have another wish by now.
  if (!wish.isWanted()) return resource !== undefined;
  wish.show(resource);
  // Where nothing has failed on the line, the server has no such file, or a broken one.
  if (resource !== undefined || failures === loader.failures) return true;
  lacking.set(owner, { wish: wish as Wish, pause, left: pause });
  if (lacking.size === 1) timers.once(lacking, loader.comeback, tryOne);
  return false;
}

async function tryOne(): Promise<void> {
  for (const [owner, lack] of lacking) {
    lack.left -= loader.comeback;
    if (!lack.wish.isWanted()) lacking.delete(owner);
  }
  if (lacking.size > 0) timers.once(lacking, loader.comeback, tryOne);
  const next = [...lacking].find(([, { left }]) => left <= 0);
  if (!next) return;
  const [owner, { wish, pause }] = next;
  lacking.delete(owner);
  if (!(await keepAsking(owner, wish, Math.min(pause * 2, loader.longestComeback)))) return;
  const others = [...lacking];
  lacking.clear();
  for (const [owner, { wish }] of others) if (wish.isWanted()) void keepAsking(owner, wish);
}
