import { host } from './host';

const SLICE_MS = 20;

/** The time for which a piece of long work may hold the page. A fast device finishes most work within one. */
export class Slice {
  #end = host.now() + SLICE_MS;

  get isOver(): boolean {
    return host.now() > this.#end;
  }

  /** Gives the page its turn, and begins anew. */
  async next(): Promise<void> {
    await host.pause();
    this.#end = host.now() + SLICE_MS;
  }
}
