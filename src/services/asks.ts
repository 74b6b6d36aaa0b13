import { taps } from '@/engine/taps/taps';

/** A thing of the game, or with ids a part of it: a hole is a part of `['jewels']`. */
export type About = readonly [name: string, ...part: (number | string)[]];

/** A request of a service, whose `key` says all that it asks for, and the answer that it awaits. */
export class Ask {
  settle!: (answer?: unknown) => void;
  readonly answer = new Promise(resolve => (this.settle = resolve));

  constructor(
    readonly asker: object,
    readonly key: string,
    readonly about?: About,
  ) {}
}

/**
 * Knows what all services have asked and not yet heard, and decides which asks are sent. These are all the rules:
 *
 * - Whoever asks the same meanwhile gets the same answer.
 * - Of the asks `about` one thing only the first is sent, whichever service they come from: what is tapped before its
 *   answer was meant for a state that is about to change, and comes to nothing. Two parts of a thing have nothing to do
 *   with one another.
 * - A quick tap that follows on another asks nothing else about a thing of the same kind: it would change whatever has
 *   come into the place of what was meant.
 * - What the player wants whatever those answers change waits `inTurn`, and is then sent however quickly he has tapped.
 */
class Asks {
  readonly #underWay = new Set<Ask>();
  /** The last one about something. */
  #latest: { kind: string; key: string } | undefined;

  /** What the asker of one that isn't sent gets in its place; nothing for one that is to `begin`. */
  insteadOf({ asker, key, about }: Ask): Promise<unknown> | undefined {
    const twin = this.#find(other => other.asker === asker && other.key === key);
    if (twin) return twin.answer;
    if (!about) return undefined;
    const rival = this.#rivalOf(about);
    if (rival) return rival.answer.then(() => undefined);
    const isAnother = this.#latest?.kind === about[0] && this.#latest.key !== key;
    return isAnother && taps.current?.followsOn ? Promise.resolve(undefined) : undefined;
  }

  begin(ask: Ask): void {
    this.#underWay.add(ask);
    if (ask.about) this.#latest = { kind: ask.about[0], key: ask.key };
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

  #find(matches: (other: Ask) => boolean): Ask | undefined {
    return [...this.#underWay].find(matches);
  }
}

export const asks = new Asks();

/** Whether two asks are about the same thing, or one of them about a part of it. */
function concerns(about: About, other: About): boolean {
  return about.every((step, index) => index >= other.length || step === other[index]);
}
