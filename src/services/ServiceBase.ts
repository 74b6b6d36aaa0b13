import { GameConst } from '@/core/const/GameConst';
import { EventDispatcher } from '@/core/EventDispatcher';
import { type EventName, eventName, type GameListener } from '@/core/GameEvent';
import { alarm } from '@/core/util/alarm';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { timers } from '@/engine/timers';
import type { Notices } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { NetManager } from '@/net/NetManager';
import { type About, Ask, asks } from './asks';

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
    asks.drop(this);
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
   * for the time being; a lost line is the login's affair. What belongs to the day names its `turn`, and what ends at a
   * time that the server tells gives that time: it is asked again then.
   */
  protected startQuery<Request extends object, Reply extends object>(
    type: RequestType<Request, Reply>,
    fields: Fields<Request> | undefined,
    keep: (reply: Reply) => void,
    turn?: DayTurn | (() => number),
  ): void {
    const renewAt = alarm(this, () => this.#renew(query));
    const query = async () => {
      const answer = await this.ask(type, fields, keep);
      if (!answer || typeof turn !== 'function') return answer;
      const end = turn() + AFTER_TURN_MS;
      renewAt(end);
      // One that was given before that time and comes after it is as good as none.
      return ServerTimeUtil.after(end);
    };
    this.#openQueries++;
    void this.#start(query, type.command);
    if (turn && typeof turn !== 'function') this.everyDay(turn, () => this.#renew(query));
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
   * the answer comes, and after a new login nobody gets any. Whether it is sent at all, `asks` decides: by what else is
   * under way, and by what it is `about`.
   */
  protected ask<Request extends object, Reply extends object | undefined>(
    type: RequestType<Request, Reply>,
    fields?: Fields<Request>,
    keep?: (reply: Reply) => void,
    about?: About,
  ): Promise<Answer<Reply>> {
    const ask = new Ask(this, type.command + JSON.stringify(fields ?? {}), about);
    if (asks.admits(ask)) this.#send(ask, type, fields, keep);
    return ask.answer as Promise<Answer<Reply>>;
  }

  #send<Request extends object, Reply extends object | undefined>(
    ask: Ask,
    type: RequestType<Request, Reply>,
    fields?: Fields<Request>,
    keep?: (reply: Reply) => void,
  ): void {
    const fail = () => asks.end(ask) && ask.settle();
    NetManager.getInstance().socketClient.request(type, fields, {
      onResult: ({ data }) => {
        // It ends before `keep` runs, whose listeners may ask the same again.
        if (!asks.end(ask)) return;
        let answer: object | true | undefined;
        try {
          keep?.(data);
          answer = data ?? true;
        } finally {
          ask.settle(answer);
        }
      },
      onError: fail,
      onLost: fail,
    });
  }

  /** Asks once nothing about the same is under way: for what the player wants whatever those answers change. */
  protected inTurn<Reply>(about: About, ask: () => Promise<Reply> | undefined): Promise<Reply | undefined> {
    return asks.inTurn(about, ask);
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
