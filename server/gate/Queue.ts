import { ResultCode } from '@/net/ResultCode';
import { refuse } from '../kit/refuse';

/** Lets so many through at once and so many wait; whoever comes beyond that is refused. */
export class Queue {
  #inside = 0;
  readonly #waiting: (() => void)[] = [];

  constructor(
    private readonly atOnce: number,
    private readonly mostWaiting: number,
  ) {}

  get isEmpty(): boolean {
    return this.#inside === 0;
  }

  async pass<T>(work: () => Promise<T>): Promise<T> {
    if (this.#inside < this.atOnce) this.#inside++;
    else if (this.#waiting.length < this.mostWaiting)
      await new Promise<void>(resolve => this.#waiting.push(resolve));
    else refuse(ResultCode.ServerFull);
    try {
      return await work();
    } finally {
      // Whoever is next takes over the place.
      const next = this.#waiting.shift();
      if (next) next();
      else this.#inside--;
    }
  }
}

/** One such queue for each name. */
export class Queues {
  readonly #queues = new Map<string, Queue>();

  constructor(
    private readonly atOnce: number,
    private readonly mostWaiting: number,
  ) {}

  async pass<T>(name: string, work: () => Promise<T>): Promise<T> {
    const queue = this.#queues.get(name) ?? new Queue(this.atOnce, this.mostWaiting);
    this.#queues.set(name, queue);
    try {
      return await queue.pass(work);
    } finally {
      if (queue.isEmpty) this.#queues.delete(name);
    }
  }
}
