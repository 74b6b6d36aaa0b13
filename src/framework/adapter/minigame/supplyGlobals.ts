import { Utf8Decoder, Utf8Encoder } from './utf8';

/** The part of `AbortController` that the loader uses. */
class Aborter {
  readonly #listeners = new Set<() => void>();
  readonly signal = {
    aborted: false,
    addEventListener: (_type: 'abort', listener: () => void) => this.#listeners.add(listener),
  };

  abort(): void {
    if (this.signal.aborted) return;
    this.signal.aborted = true;
    for (const listener of this.#listeners) listener();
  }
}

/** Gives a mini-game runtime those globals of a page that the game and the renderer use without asking. */
export function supplyGlobals(): void {
  const began = Date.now();
  const globals = {
    TextEncoder: Utf8Encoder,
    TextDecoder: Utf8Decoder,
    AbortController: Aborter,
    performance: { now: () => Date.now() - began },
    // The renderer looks into it before it knows whether it exists.
    Intl: {},
  };
  for (const [name, value] of Object.entries(globals)) {
    if (!Reflect.has(globalThis, name)) Reflect.set(globalThis, name, value);
  }
}
