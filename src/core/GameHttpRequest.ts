import { type HttpRequest, http } from '@/framework/adapter/platform/http';

/** A refused request carries the reply's text as its message; one that never arrived has status 0 and none. */
export class HttpError extends Error {
  override readonly name = 'HttpError';

  constructor(
    readonly status: number,
    readonly response: string,
    options?: ErrorOptions,
  ) {
    super(response, options);
  }
}

/** One exchange over HTTP. It completes with the reply's text on status 200 and fails with an `HttpError` otherwise. */
export class GameHttpRequest {
  post(url: string, body: object): Promise<string> {
    const headers = { 'Content-Type': 'application/json' };
    return this.#send({ method: 'POST', url, headers, body: JSON.stringify(body) });
  }

  get(url: string): Promise<string> {
    return this.#send({ method: 'GET', url });
  }

  async #send(request: HttpRequest): Promise<string> {
    const { status, text } = await http.send(request).catch(cause => {
      throw new HttpError(0, '', { cause });
    });
    if (status !== 200) throw new HttpError(status, text);
    return text;
  }
}
