import { GameConst } from '@/core/const/GameConst';
import { EventDispatcher } from '@/core/EventDispatcher';
import { type EventName, eventName, type GameListener } from '@/core/GameEvent';
import { alarm } from '@/core/util/alarm';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { taps } from '@/engine/taps/taps';
import { timers } from '@/engine/timers';
import type { Notices } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { NetManager } from '@/net/NetManager';

export enum ServiceState {
  Init = 0,
  Initing = 1,
  Complete = 2,
}

export const ServiceEvents = {
  ServiceComplete: eventName<ServiceBase>('ServiceEvents.ServiceComplete'),
  /** What was asked at the start has come anew: for a new day, or because the server had refused it. */
  RecordsRenewed: eventName<ServiceBase>('ServiceEvents.RecordsRenewed'),
} as const;

/** When the records of a day give way to those of the next, as the server's wall clock shows it. */
export const DayTurn = {
  Reset: [GameConst.common_reset_time, 0],
  Midnight: [0, 0],
} as const;

type DayTurn = (typeof DayTurn)[keyof typeof DayTurn];

/**
 * Who asks before the turn is told of the old day once more, and a device's clock may run ahead of the server's by up to
 * two seconds.
 */
const AFTER_TURN_MS = 3000;
/** A service that takes longer than this is named in the console: it holds the whole start-up back. */
const SLOW_START_MS = 15_000;
/** After a refusal at the start; each further one doubles the pause. */
const REPEAT_MS = { first: 2000, longest: 60_000 };

/** What an ask brings: the reply, or `true` where the server only says yes; nothing where it came to nothing. */
export type Answer<Reply> = (Reply extends undefined ? true : Reply) | undefined;

/** A thing of the game, or with numbers a part of it: a hole is a part of `['jewels']`. */
export type About = readonly [name: string, ...part: number[]];

interface Asked {
  asker: ServiceBase;
  key: string;
  answer: Promise<unknown>;
  about: About | undefined;
}

/** What all services have asked and not yet heard, as what one of them asks about may be the other's too. */
const pending = new Set<Asked>();
/** The last ask about something. */
let latest: { kind: string; key: string } | undefined;

/**
 * The state of one feature for the whole run. What it keeps with `startRecord` and `perLogin`, asks with
 * `startQuery` and `ask` and hears with `onNotice` and `listen` belongs to one login: `clear` ends all of it.
 *
 * A service with start queries completes when the last is answered. One without is an `ImmediateService`, or calls
 * `invokeInited` when it is ready.
 */
export class ServiceBase extends EventDispatcher {
  status = ServiceState.Init;
  /** Set by the centre, like the priority. */
  name = '';
  priority = 0;

  #openQueries = 0;
  #refusedQueries: (() => Promise<unknown>)[] = [];
  #registrations: (() => void)[] = [];
  readonly #recordQueries: (() => void)[] = [];
  readonly #recordResets: (() => void)[] = [];

  init(): void {
    this.status = ServiceState.Initing;
    timers.once(this, SLOW_START_MS, this.#reportSlowStart);
    for (const send of this.#recordQueries) send();
  }

  invokeInited(): void {
    this.status = ServiceState.Complete;
    timers.clear(this, this.#reportSlowStart);
    this.dispatchEvent(ServiceEvents.ServiceComplete, this);
  }

  clear(): void {
    this.status = ServiceState.Init;
    for (const asked of pending) if (asked.asker === this) pending.delete(asked);
    this.#openQueries = 0;
    this.#refusedQueries = [];
    for (const undo of this.#registrations.splice(0)) undo();
    for (const reset of this.#recordResets) reset();
    timers.clearAll(this);
    this.removeEventListeners();
  }

  /** Asks again what the server refused at the start: by itself after ever longer pauses, and when a window opens. */
  async repeatRefusedQueries(): Promise<void> {
    const refused = this.#refusedQueries;
    if (refused.length === 0) return;
    const answers = await Promise.all(refused.map(query => query()));
    // A window may have asked at the same time, and got the same answers.
    if (refused !== this.#refusedQueries) return;
    this.#refusedQueries = refused.filter((_, index) => !answers[index]);
    if (this.#refusedQueries.length < refused.length) this.dispatchEvent(ServiceEvents.RecordsRenewed, this);
  }

  /** Declares records of one login: the object stays, and every clear fills it from `empty` again. */
  protected perLogin<Records extends object>(empty: () => Records): Records {
    const records = empty();
    this.#recordResets.push(() => {
      for (const key of Object.keys(records)) Reflect.deleteProperty(records, key);
      Object.assign(records, empty());
    });
    return records;
  }

  /** Declares a start query whose reply is kept as it came. Until then `value` is the empty reply. */
  protected startRecord<Request extends object, Reply extends object>(
    type: RequestType<Request, Reply>,
    turn?: DayTurn,
  ): { value: Reply } {
    const record = this.perLogin(() => ({ value: type.reply!.create() }));
    const keep = (reply: Reply) => {
      record.value = reply;
    };
    this.#recordQueries.push(() => this.startQuery(type, undefined, keep, turn));
    return record;
  }

  /**
   * Sends a query that the start waits for, unless the service is complete already. A refusal leaves the records empty
   * for the time being; a lost line is the login's affair. What belongs to the day names its `turn`, and is asked again
   * at each.
   */
  protected startQuery<Request extends object, Reply extends object>(
    type: RequestType<Request, Reply>,
    fields: Fields<Request> | undefined,
    keep: (reply: Reply) => void,
    turn?: DayTurn,
  ): void {
    const query = () => this.ask(type, fields, keep);
    this.#openQueries++;
    void this.#start(query, type.command);
    if (turn) this.everyDay(turn, () => this.#renew(query));
  }

  /** Runs after every such turn until the next clear. */
  protected everyDay(turn: DayTurn, run: () => unknown): void {
    const wakeAt = alarm(this, () => {
      wait();
      run();
    });
    const wait = () => wakeAt(ServerTimeUtil.getNextServerTime(turn) + AFTER_TURN_MS);
    wait();
  }

  async #start(query: () => Promise<unknown>, command: string): Promise<void> {
    if (!(await query())) {
      if (!NetManager.getInstance().socketClient.handed) return;
      console.warn(`${this.name} starts empty: ${command} was refused`);
      this.#repeatLater(query);
    }
    if (--this.#openQueries === 0 && this.status !== ServiceState.Complete) this.invokeInited();
  }

  #repeatLater(query: () => Promise<unknown>): void {
    this.#refusedQueries = [...this.#refusedQueries, query];
    timers.once(this, REPEAT_MS.first, this.#repeat, REPEAT_MS.first);
  }

  /** Windows that open meanwhile ask too, and put nothing off. */
  async #repeat(pause: number): Promise<void> {
    await this.repeatRefusedQueries();
    if (this.#refusedQueries.length === 0) return;
    const next = Math.min(2 * pause, REPEAT_MS.longest);
    timers.once(this, next, this.#repeat, next);
  }

  async #renew(query: () => Promise<unknown>): Promise<void> {
    if (await query()) this.dispatchEvent(ServiceEvents.RecordsRenewed, this);
    else this.#repeatLater(query);
  }

  /**
   * Asks the server; `keep` stores the reply before anything else can arrive. A refusal has been shown as a tip when
   * the answer comes. Whoever asks the same meanwhile gets the same answer, and after a new login nobody gets any.
   *
   * Of the asks `about` one thing only the first is sent, whichever service they come from: what is tapped before its
   * answer was meant for a state that is about to change, and comes to nothing. Two parts of a thing have nothing to do
   * with one another. A quick tap that follows on another asks nothing else about a thing of that kind: it would change
   * whatever has come into the place of what was meant.
   */
  protected ask<Request extends object, Reply extends object | undefined>(
    type: RequestType<Request, Reply>,
    fields?: Fields<Request>,
    keep?: (reply: Reply) => void,
    about?: About,
  ): Promise<Answer<Reply>> {
    const key = type.command + JSON.stringify(fields ?? {});
    const twin = [...pending].find(other => other.asker === this && other.key === key);
    if (twin) return twin.answer as Promise<Answer<Reply>>;
    const rival = about && rivalOf(about);
    if (rival) return rival.answer.then(() => undefined);
    if (about) {
      const isAnother = latest?.kind === about[0] && latest.key !== key;
      if (isAnother && taps.current?.followsOn) return Promise.resolve(undefined);
      latest = { kind: about[0], key };
    }

    let answer!: (reply?: Answer<Reply>) => void;
    const coming = new Promise<Answer<Reply>>(resolve => (answer = resolve));
    const asked: Asked = { asker: this, key, answer: coming, about };
    pending.add(asked);
    // It ends before `keep` runs, whose listeners may ask the same again.
    const ends = () => pending.delete(asked);
    const fail = () => ends() && answer();
    NetManager.getInstance().socketClient.request(type, fields, {
      onResult: ({ data }) => {
        if (!ends()) return;
        let reply: Answer<Reply>;
        try {
          keep?.(data);
          reply = (data ?? true) as Answer<Reply>;
        } finally {
          answer(reply);
        }
      },
      onError: fail,
      onLost: fail,
    });
    return coming;
  }

  /** Asks once nothing about the same is under way: for what the player wants whatever those answers change. */
  protected async inTurn<Reply>(
    about: About,
    ask: () => Promise<Reply> | undefined,
  ): Promise<Reply | undefined> {
    for (let rival = rivalOf(about); rival; rival = rivalOf(about)) await rival.answer;
    // So a quick tap may ask about another of the kind.
    latest = undefined;
    return ask();
  }

  /** Tells the server where things stand: each time, in order, and without an answer. */
  protected tell<Request extends object>(
    type: RequestType<Request, object | undefined>,
    fields?: Fields<Request>,
  ): void {
    NetManager.getInstance().socketClient.request(type, fields);
  }

  /** Hears a notice of the server until the next clear. */
  protected onNotice<Name extends keyof Notices>(name: Name, handle: (notice: Notices[Name]) => void): void {
    const { socketClient } = NetManager.getInstance();
    socketClient.pushNotifyListener(name, ({ data }) => data && handle(data), this);
    this.#registrations.push(() => socketClient.clearNotifyListener(name));
  }

  /** Hears another service until the next clear. */
  protected listen<Data>(source: EventDispatcher, type: EventName<Data>, listener: GameListener<Data>): void {
    source.addEventListener(type, listener, this);
    this.#registrations.push(() => source.removeEventListener(type, listener, this));
  }

  #reportSlowStart(): void {
    console.warn(`${this.name} has not completed after ${SLOW_START_MS} ms; the start-up waits for it`);
  }
}

function rivalOf(about: About): Asked | undefined {
  return [...pending].find(other => other.about && concerns(about, other.about));
}

/** Whether two asks are about the same thing, or one of them about a part of it. */
function concerns(about: About, other: About): boolean {
  return about.every((step, index) => index >= other.length || step === other[index]);
}
