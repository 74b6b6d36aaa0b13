import { guarded } from '@/engine/guarded';
import { timers } from '@/engine/timers';
import type { msgPlayer } from '@/generated/messages';
import { type PlayerFlags, PlayerInfo } from './PlayerInfo';

/** Gets nothing for a player whom the server doesn't know. */
export type PlayerHandler = (player: PlayerInfo | undefined) => void;

type Batch = Map<string, { flags: PlayerFlags; handlers: PlayerHandler[] }>;

export type SendQuery = (
  queryDict: Record<string, PlayerFlags>,
  keep: (reply: msgPlayer.SCGhostQuery) => void,
) => Promise<unknown>;

/** The cards of players. All who ask in one frame share one request, and one request is under way at a time. */
export class PlayerQueries {
  readonly cache = new Map<string, PlayerInfo>();
  #pending: Batch = new Map();
  #inFlight = false;

  constructor(private readonly send: SendQuery) {}

  ask(uid: string, flags: PlayerFlags, handler: PlayerHandler): void {
    const query = this.#pending.get(uid) ?? { flags: {}, handlers: [] };
    const asked = Object.entries(flags).filter(([, wanted]) => wanted);
    Object.assign(query.flags, Object.fromEntries(asked));
    query.handlers.push(handler);
    this.#pending.set(uid, query);
    timers.later(this, this.#sendPending);
  }

  keep({ ghostDict }: msgPlayer.SCGhostQuery, asked: Record<string, PlayerFlags> = {}): void {
    for (const [uid, card] of Object.entries(ghostDict)) {
      const player = this.cache.get(uid) ?? Object.assign(new PlayerInfo(), { uid });
      player.forgetLooks(asked[uid] ?? {});
      this.cache.set(uid, player.parse(card));
    }
  }

  clear(): void {
    this.cache.clear();
    this.#pending = new Map();
    this.#inFlight = false;
    timers.clearAll(this);
  }

  async #sendPending(): Promise<void> {
    if (this.#inFlight || this.#pending.size === 0) return;
    const batch = this.#pending;
    this.#pending = new Map();
    this.#inFlight = true;
    const queryDict = Object.fromEntries([...batch].map(([uid, { flags }]) => [uid, flags]));
    // A notice behind the reply is newer than its cards, so they are kept before it arrives.
    if (await this.send(queryDict, reply => this.keep(reply, queryDict))) this.#answer(batch);
    else console.warn('查询玩家失败!');
    this.#inFlight = false;
    void this.#sendPending();
  }

  #answer(batch: Batch): void {
    for (const [uid, { handlers }] of batch) {
      // A list cell that fails must not keep the other cells, or later queries, from their answers.
      for (const handler of handlers) guarded(() => handler(this.cache.get(uid)));
    }
  }
}
