import { taps } from '@/engine/taps/taps';

/** A thing of the game by the name of its kind, or with ids a part of it: a hole is a part of `['jewels']`. */
export type About = readonly [name: string, ...part: (number | string)[]];

/** A request of a service, whose `key` says all that it asks for, and the answer that it awaits. */
export class Ask {
  settle!: (answer?: unknown) => void;
  answer = new Promise(resolve => (this.settle = resolve));

  constructor(
    readonly asker: object,
    readonly key: string,
    readonly about?: About,
  ) {}
}

/**
 * Knows what all services have asked and not yet heard. Each ask is sent, unless it is one of these:
 *
 * - A twin: its service has asked the very same, and awaits the answer. That answers both.
 * - A rival: something else is under way `about` the same thing, from whichever service. What is tapped before that
 *   answer was meant for a state that is about to change, and comes to nothing. Two parts of a thing are no rivals.
 * - A stray: it comes of a tap that follows on another, and differs from the last ask about a thing of its kind. It
 *   would change whatever has come into the place of what was meant, and comes to nothing.
 *
 * What the player wants whatever those answers change waits `inTurn`, and is then neither rival nor stray.
 */
class Asks {
  readonly #underWay = new Set<Ask>();
  /** The last one that was sent about something. */
  #latest: Ask | undefined;

  /** Whether it is to be sent. One that isn't gets its answer here. */
  admits(ask: Ask): boolean {
    const twin = this.#find(({ asker, key }) => asker === ask.asker && key === ask.key);
    const rival = ask.about && this.#rivalOf(ask.about);
    if (twin) ask.answer = twin.answer;
    else if (rival) ask.answer = rival.answer.then(() => undefined);
    else if (this.#isStray(ask)) ask.settle();
    else {
      this.#underWay.add(ask);
      if (ask.about) this.#latest = ask;
      return true;
    }
    return false;
  }

  /** Whether an answer about this is still to come. What it brings into the bag or takes from it may be there before. */
  awaits(about: About): boolean {
    return this.#rivalOf(about) !== undefined;
  }

  /** Whether it was still under way, and its asker is to be answered. */
  end(ask: Ask): boolean {
    return this.#underWay.delete(ask);
  }

  /** Nobody hears any more what this one has asked. */
  drop(asker: object): void {
    for (const ask of this.#underWay) if (ask.asker === asker) this.end(ask);
  }

  /** Runs once nothing about the same is under way. */
  async inTurn<Reply>(about: About, run: () => Promise<Reply> | undefined): Promise<Reply | undefined> {
    for (let rival = this.#rivalOf(about); rival; rival = this.#rivalOf(about)) await rival.answer;
    this.#latest = undefined;
    return run();
  }

  #rivalOf(about: About): Ask | undefined {
    return this.#find(other => !!other.about && concerns(about, other.about));
  }

  #isStray({ about, key }: Ask): boolean {
    if (!about || !taps.current?.followsOn) return false;
    return this.#latest?.about?.[0] === about[0] && this.#latest.key !== key;
  }

  #find(matches: (other: Ask) => boolean): Ask | undefined {
    return [...this.#underWay].find(matches);
  }
}

export const asks = new Asks();

/** Whether two asks are about the same thing, or one of them about a part of it. */
function concerns(about: About, other: About): boolean {
  return about.every((step, index) => index >= other.length || step === other[index]);
}
