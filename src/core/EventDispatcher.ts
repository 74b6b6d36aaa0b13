import { EventDelegate } from './EventDelegate';
import { type EventName, GameEvent, type GameListener } from './GameEvent';

/** Base of the long-lived objects that announce changes. Dispatch is synchronous and may be re-entered. */
export class EventDispatcher {
  readonly #map = new Map<string, EventDelegate>();

  addEventListener<T>(type: EventName<T>, listener: GameListener<T>, owner?: unknown): void {
    this.tryInitType(type).addListener(listener as GameListener, owner);
  }

  /** The listener leaves after the dispatch that called it. */
  onceEventListener<T>(type: EventName<T>, listener: GameListener<T>, owner?: unknown): void {
    this.tryInitType(type).onceListener(listener as GameListener, owner);
  }

  removeEventListener<T>(type: EventName<T>, listener: GameListener<T>, owner?: unknown): void {
    this.#map.get(type)?.removeListener(listener as GameListener, owner);
  }

  /** Empties one type's list; the type stays known. */
  removeEventListenerByType(type: string): void {
    this.#map.get(type)?.removeEventListener();
  }

  clearType(type: string): void {
    this.removeEventListenerByType(type);
  }

  /** Forgets every type. A dispatch in progress still runs to its end. */
  removeEventListeners(): void {
    this.#map.clear();
  }

  dispatchEvent<T>(type: EventName<T>, data?: NoInfer<T>): void {
    const delegate = this.#map.get(type);
    if (!delegate) return;
    const event = new GameEvent<unknown>(type, data);
    event.setCurrentTarget(this);
    delegate.handle(event);
  }

  hasType(type: string): boolean {
    return this.#map.has(type);
  }

  tryInitType(type: string): EventDelegate {
    const delegate = this.#map.get(type) ?? new EventDelegate(type);
    this.#map.set(type, delegate);
    return delegate;
  }

  getDelegate(type: string): EventDelegate | undefined {
    return this.#map.get(type);
  }

  /** Listeners of all types together. */
  get listenerCount(): number {
    let count = 0;
    for (const delegate of this.#map.values()) count += delegate.size;
    return count;
  }
}
