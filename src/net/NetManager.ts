/*
 * Gives the program a single `SocketClient`, made with the manager on the first `getInstance`; the
 * static `asyncRequest` is a short way to it.
 */
import type { Fields, RequestType } from './codec/MessageType';
import { SocketClient } from './SocketClient';
import type { Reply } from './SocketRequestInfo';

/** Owns the program's one socket client, which outlives restarts. */
export class NetManager {
  static #instance: NetManager | undefined;

  readonly socketClient = new SocketClient();

  static getInstance(): NetManager {
    NetManager.#instance ??= new NetManager();
    return NetManager.#instance;
  }

  static asyncRequest<Request extends object, Data extends object | undefined>(
    type: RequestType<Request, Data>,
    fields?: Fields<Request>,
  ): Promise<Reply<Data>> {
    return NetManager.getInstance().socketClient.asyncRequest(type, fields);
  }

  /**
   * Only hands the address on; connecting takes a separate call to the client's `connect`.
   */
  initSocketClient(url: string): void {
    this.socketClient.setConnectInfo(url);
  }
}
