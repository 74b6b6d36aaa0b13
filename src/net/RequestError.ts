/** The result codes that the client knows by itself; those above zero are the server's (`ResultCode`). */
export enum RpcResultCode {
  Success = 0,
  /** The connection wasn't open, or ended before the reply came. */
  Lost = -1,
  /** The server reported success, but its reply doesn't decode. */
  Unreadable = -2,
  /** The request doesn't encode or is too long for a frame. */
  Unsendable = -3,
}

/** Why a request came to nothing: what error handlers receive and the promise form rejects with. */
export class RequestError extends Error {
  override readonly name = 'RequestError';

  constructor(
    readonly command: string,
    readonly rs: number,
    options?: ErrorOptions,
  ) {
    super(`${command} failed with ${RpcResultCode[rs] ?? `code ${rs}`}`, options);
  }

  get lost(): boolean {
    return this.rs === RpcResultCode.Lost;
  }
}
