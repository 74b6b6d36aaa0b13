import type { Switches } from '../kit/Switches';

/** The far end of a connection: a WebSocket, or a test. */
export interface Peer {
  send(bytes: Uint8Array): void;
  close(code?: number): void;
}

/** The way to a peer, as slow as the switches say. Frames never overtake each other. */
export class Line {
  readonly #held: { frame: Uint8Array; due: number }[] = [];
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly peer: Peer,
    private readonly switches: Switches,
  ) {}

  send(frame: Uint8Array): void {
    const { delay, jitter } = this.switches;
    this.#held.push({ frame, due: performance.now() + delay + Math.random() * jitter });
    if (this.#held.length === 1) this.#release();
  }

  close(code?: number): void {
    clearTimeout(this.#timer);
    this.#held.length = 0;
    this.peer.close(code);
  }

  #release(): void {
    while (this.#held.length > 0) {
      const wait = this.#held[0].due - performance.now();
      if (wait > 0) {
        this.#timer = setTimeout(() => this.#release(), wait);
        return;
      }
      this.peer.send(this.#held.shift()!.frame);
    }
  }
}
