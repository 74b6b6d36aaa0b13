/*
 * Runs requests in the world's own process, over a layer of states held in memory. Reads look in
 * the layer first and then in what the store gave; writes go to the layer alone, so putting an
 * earlier layer back undoes them. Each send collects its own writes and reseeds the luck.
 * `Math.random` and the stack format are replaced for the whole process until the test ends.
 */
import { onTestFinished } from 'vitest';
import { type Notices, noticeTypes } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import { readServerFrame } from '@/net/frames';
import { catchUpWithDay } from '../../kit/presence';
import { seededRandom } from '../../kit/random';
import { Refusal } from '../../kit/refuse';
import { replyFrame } from '../../socket/replies';
import type { World } from '../../World';

export type Values = Record<string, unknown>;

/** The states that were written, by "owner/key". */
export type Layer = ReadonlyMap<string, string>;

/**
 * A request was accepted when neither `refusedAt` nor `thrown` is set; a refusal fills the first,
 * any other error the second.
 */
export interface Outcome {
  /** The place in the world's code that refused. */
  refusedAt?: string;
  thrown?: unknown;
  /**
   * In the order they were made; a key written twice stands here twice.
   */
  writes: { owner: string; key: string; before: string | undefined; after: string }[];
  /** The reply and the sender's notices. */
  messages(): object[];
}

/** Sends requests to a world whose states can be put back, with the same luck every time. */
export class Sandbox {
  /** Set an earlier one, and all that was stored since is undone. */
  layer: Layer = new Map();
  #writes: Outcome['writes'] = [];
  #random = seededRandom('');

  constructor(readonly world: World) {
    const { store } = world;
    const stored = new Map<string, string | undefined>();
    const read = store.state.bind(store);
    store.state = (owner, key) => {
      const id = `${owner}/${key}`;
      // Asks `has`, since a state that was never stored is kept as undefined and must not be read
      // again.
      if (!stored.has(id)) stored.set(id, read(owner, key));
      return this.layer.get(id) ?? stored.get(id);
    };
    store.setState = (owner, key, after) => {
      // `before` must be read while the old layer is still in place.
      this.#writes.push({ owner, key, before: store.state(owner, key), after });
      // A new map each time: a layer that someone kept must not change under them.
      this.layer = new Map(this.layer).set(`${owner}/${key}`, after);
    };

    const { random } = Math;
    const { prepareStackTrace } = Error;
    // Looks the generator up at each call, so that the reseeding in `send` takes effect.
    Math.random = () => this.#random();
    // Source maps would take longer than the requests.
    Error.prepareStackTrace = (error, sites) =>
      error instanceof Refusal
        ? sites
            .map(site => site.getLineNumber())
            .slice(0, 4)
            .join()
        : prepareStackTrace?.(error, sites);
    onTestFinished(() => {
      Math.random = random;
      Error.prepareStackTrace = prepareStackTrace;
    });
  }

  send(uid: string, type: RequestType, fields: Values = {}): Outcome {
    // Through the codec and back, so the handler gets what would have come over the wire.
    const request = type.decode(type.encode(type.create(fields)));
    const writes: Outcome['writes'] = [];
    this.#writes = writes;
    this.#random = seededRandom(type.name);
    try {
      const frames = this.world.turn(turn => {
        const role = turn.role(uid)!;
        catchUpWithDay(role);
        const reply = replyFrame(
          1,
          type,
          this.world.features.answers.get(type.command)!.handle(role, request),
        );
        turn.settle();
        // Only the sender's pushes are kept, behind the reply.
        return [reply, ...turn.outbox.splice(0).flatMap(push => (push.uid === uid ? push.frame : []))];
      });
      return { writes, messages: () => frames.map(frame => messageOf(frame, type)) };
    } catch (error) {
      // The stack of a refusal is up to four line numbers, such as "42,17,230,88", which tells one
      // place of refusal from another.
      const ending = error instanceof Refusal ? { refusedAt: error.stack } : { thrown: error };
      return { ...ending, writes, messages: () => [] };
    } finally {
      this.#writes = [];
    }
  }

  /** Whatever `work` stores is undone afterwards. */
  trying<T>(work: () => T): T {
    // Works for synchronous `work` only: the layer is back as soon as it returns or throws.
    const { layer } = this;
    try {
      return work();
    } finally {
      this.layer = layer;
    }
  }
}

export const isAccepted = ({ refusedAt, thrown }: Outcome) => refusedAt === undefined && !thrown;

function messageOf(bytes: Uint8Array, { reply }: RequestType): object {
  const frame = readServerFrame(bytes)!;
  return (
    (frame.kind === 'notice' ? noticeTypes[frame.name as keyof Notices] : reply)?.decode(frame.body) ?? {}
  );
}
