import { MissingFile } from '../host/refusal';

/** `hear` is called for each piece that comes; `lost` tells how many before it got lost. */
export type Request<T> = (signal: AbortSignal, hear: () => void, lost: number) => Promise<T>;

/** For a request under way. */
interface Wait {
  /** How many looks ago something came, and after how many it is lost. */
  silence: number;
  patience: number;
  giveUp(): void;
}

class NoAnswer extends Error {
  override readonly name = 'NoAnswer';
}

const LOOKS = 10;
/** What has begun to come is worth more patience, and so is what may only be slow to begin. */
const MOST_LOOKS = 30;

/** Makes requests again that fail or get lost. All that loading promises about time stands here. */
export class Requests {
  /** One that fails is made again so many times. */
  retries = 3;
  /** Before any is made again, so many milliseconds pass. */
  retryDelay = 300;
  /**
   * One gets lost on a connection that the carrier has forgotten: for so many milliseconds nothing has come of it, nor of any
   * that was made before it, since on a slow line files wait for one another. Each time it is waited for longer.
   */
  timeout = 10_000;
  /** Where so many get lost, nobody answers. */
  mostLost = 6;
  /** The same for an import: a browser never asks again for code that it still waits for, so only a new page helps. */
  mostLostImports = 2;
  /** What was given up and is still on show is tried again after so long, and ever more rarely (`keepAsking`). */
  comeback = 3000;
  longestComeback = 60_000;

  /** Hears when something was given up. */
  onFailure?: () => void;
  /** How often that was the line's doing, and not because the server has no such file. */
  failures = 0;

  /** The oldest first. */
  readonly #waits: Wait[] = [];
  #watch?: ReturnType<typeof setInterval>;

  /** Makes a request until it has an outcome; none when it is given up, which is logged. */
  async insist<T>(
    what: string,
    request: Request<T>,
    mostLost = this.mostLost,
    cancelled?: AbortSignal,
  ): Promise<T | undefined> {
    for (let [failed, lost] = [0, 0]; !cancelled?.aborted; ) {
      try {
        return await this.#make(request, lost, cancelled);
      } catch (error) {
        if (cancelled?.aborted) break;
        const isLost = error instanceof NoAnswer;
        if (isLost ? ++lost >= mostLost : ++failed > this.retries) {
          console.error(`Can't load ${what}:`, error);
          if (!(error instanceof MissingFile)) this.failures += 1;
          this.onFailure?.();
          break;
        }
        // Chromium keeps no copy of what it is asked for while it still drops the request before.
        await new Promise(resolve => setTimeout(resolve, this.retryDelay));
      }
    }
    return undefined;
  }

  async #make<T>(request: Request<T>, lost: number, cancelled: AbortSignal | undefined): Promise<T> {
    const end = new AbortController();
    const giveUp = () => end.abort();
    cancelled?.addEventListener('abort', giveUp);
    const patience = Math.min(LOOKS * (1 + lost / 2), MOST_LOOKS);
    const wait: Wait = { silence: 0, patience, giveUp };
    if (this.#waits.push(wait) === 1) this.#watch = setInterval(() => this.#look(), this.timeout / LOOKS);
    try {
      return await new Promise((resolve, reject) => {
        // Not every request heeds the signal: an import of code can't.
        end.signal.addEventListener('abort', () => reject(new NoAnswer()));
        request(end.signal, () => this.#hear(wait), lost).then(resolve, reject);
      });
    } finally {
      this.#waits.splice(this.#waits.indexOf(wait), 1);
      if (this.#waits.length === 0) clearInterval(this.#watch);
    }
  }

  /** What comes of one speaks for those that wait behind it, too. */
  #hear(wait: Wait): void {
    wait.patience = MOST_LOOKS;
    for (const each of this.#waits.slice(this.#waits.indexOf(wait))) each.silence = 0;
  }

  /** A page that was held up finds what has come meanwhile before it has looked ten times. */
  #look(): void {
    for (const wait of [...this.#waits]) if (++wait.silence >= wait.patience) wait.giveUp();
  }
}
