import { FrameError } from './frames';

const LENGTH_BYTES = 2;
/** A frame that announces less has no content: the stream can't be trusted from there on. */
const SHORTEST_FRAME = 3;

/** Cuts the received bytes into frames, wherever the transport split or joined them. */
export class FrameBuffer {
  #bytes: Uint8Array = new Uint8Array();

  append(received: Uint8Array): void {
    if (this.#bytes.length === 0) {
      this.#bytes = received;
      return;
    }
    const joined = new Uint8Array(this.#bytes.length + received.length);
    joined.set(this.#bytes);
    joined.set(received, this.#bytes.length);
    this.#bytes = joined;
  }

  /** Takes the next whole frame off the front; nothing until all of it has arrived. */
  next(): Uint8Array | undefined {
    const bytes = this.#bytes;
    if (bytes.length < LENGTH_BYTES) return undefined;
    const length = bytes[0] | (bytes[1] << 8);
    if (length < SHORTEST_FRAME) throw new FrameError(`a frame of ${length} bytes`);
    if (bytes.length < length) return undefined;
    this.#bytes = bytes.subarray(length);
    return bytes.subarray(0, length);
  }

  clear(): void {
    this.#bytes = new Uint8Array();
  }
}
