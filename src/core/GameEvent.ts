import type { EventDispatcher } from './EventDispatcher';

/** An event's type text that also tells the compiler what data comes with it. */
export type EventName<T = unknown> = string & { readonly __data?: T };

/** Declares an event name with its data: `eventName<number>('VipTaskEvent.VipLvChange')`. */
export function eventName<T = void>(text: string): EventName<T> {
  return text;
}

/** What every listener of one dispatch receives. */
export class GameEvent<T = unknown> {
  #currentTarget?: EventDispatcher;
  #stoped = false;

  constructor(
    readonly type: string,
    readonly data: T,
  ) {}

  get currentTarget(): EventDispatcher | undefined {
    return this.#currentTarget;
  }

  get stoped(): boolean {
    return this.#stoped;
  }

  /** Keeps the event from the listeners that haven't had it yet. */
  stopImmediatePropagation(): void {
    this.#stoped = true;
  }

  setCurrentTarget(target: EventDispatcher): void {
    this.#currentTarget = target;
  }
}

export type GameListener<T = unknown> = (event: GameEvent<T>) => void;
