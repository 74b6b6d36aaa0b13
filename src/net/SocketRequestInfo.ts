import type { Tap } from '@/engine/taps/taps';
import type { RequestType } from './codec/MessageType';
import type { RequestError, RpcResultCode } from './RequestError';

export interface Reply<Data> {
  rs: RpcResultCode.Success;
  /** Undefined for a request without a reply type. */
  data: Data;
}

/** Exactly one of them runs for each request. */
export interface RequestHandlers<Data> {
  onResult?(reply: Reply<Data>): void;
  /** The server refused, or the request or its reply was broken. */
  onError?(error: RequestError): void;
  /** The connection wasn't open, or ended first. */
  onLost?(error: RequestError): void;
}

/** A request that is sent and not yet answered. */
export interface SocketRequestInfo {
  /** The 16 bits by which its reply finds it. */
  id: number;
  type: RequestType;
  handlers: RequestHandlers<unknown>;
  sendTime: number;
  /** The player's tap that has led to it. */
  tap: Tap | undefined;
}
