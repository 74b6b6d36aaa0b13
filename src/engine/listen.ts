import { EventEmitter } from 'pixi.js';

/**
 * A node's event carries its data in the same field as a dispatcher's. Declared as a method, so that a listener may
 * name the fuller class of event that its source really sends.
 */
export type Listener<T> = { hear(event: { readonly type: string; readonly data: T }): void }['hear'];

/** Any object that sends events to a function and its owner. */
export interface EventSource {
  // biome-ignore lint/suspicious/noExplicitAny: the source hands its own event class to the listener
  addEventListener(type: string, listener: (event: any) => void, owner: unknown): void;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  removeEventListener(type: string, listener: (event: any) => void, owner: unknown): void;
}

export type Listenable = EventSource | EventEmitter;

/** Adds a listener and returns what takes it away again. */
export function listenTo(
  source: Listenable,
  type: string,
  listener: Listener<unknown>,
  owner: unknown,
): () => void {
  if (source instanceof EventEmitter) {
    source.off(type, listener, owner);
    source.on(type, listener, owner);
    return () => source.off(type, listener, owner);
  }
  source.removeEventListener(type, listener, owner);
  source.addEventListener(type, listener, owner);
  return () => source.removeEventListener(type, listener, owner);
}
