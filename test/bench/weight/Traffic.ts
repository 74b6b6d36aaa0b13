import type { Page, Request } from 'playwright-core';

/** What a page has asked for, and how many bytes came for it. */
export class Traffic {
  readonly #sizes = new Map<Request, Promise<number>>();

  constructor(page: Page) {
    page.on('request', request => this.#sizes.set(request, sizeOf(request)));
  }

  /** The bytes on the wire, headers included, for each request made so far. */
  async soFar(): Promise<[file: string, bytes: number][]> {
    return Promise.all(
      [...this.#sizes].map(async ([request, size]) => [new URL(request.url()).pathname, await size]),
    );
  }
}

async function sizeOf(request: Request): Promise<number> {
  const sizes = await request.sizes().catch(() => undefined);
  return sizes ? sizes.responseBodySize + sizes.responseHeadersSize : 0;
}
