/*
 * Carries requests and notices over one socket and keeps its state. `request` encodes a message,
 * files it under an id among the pending requests and sends it. Incoming bytes gather in a buffer,
 * are cut into frames, and each frame goes either to the notice table or to the pending request
 * with its id. `connect` must come first, and `handShake` is accepted only once the socket is
 * open. When the line ends, the socket, the buffered bytes and the pending requests are dropped
 * together, and then `Disconnected` is dispatched.
 */
import { EventDispatcher } from '@/core/EventDispatcher';
import { Tips } from '@/core/Tips';
import { guarded } from '@/engine/guarded';
import { taps } from '@/engine/taps/taps';
import { timers } from '@/engine/timers';
import { type OpenSocket, sockets } from '@/framework/adapter/platform/sockets';
import type { Notices } from '@/generated/messages';
import type { Fields, RequestType } from './codec/MessageType';
import { FrameBuffer } from './FrameBuffer';
import { REPLACED, type ReplyFrame, readServerFrame, type ServerFrame, writeRequest } from './frames';
import { type NoticeHandler, NoticeTable } from './NoticeTable';
import { PendingRequests } from './PendingRequests';
import { RequestError, RpcResultCode } from './RequestError';
import { SocketClientEvent } from './SocketClientEvent';
import type { Reply, RequestHandlers, SocketRequestInfo } from './SocketRequestInfo';

/**
 * A connection moves down this list one step at a time, and `#dropSocket` takes it back to
 * `Closed` from any step.
 */
enum State {
  Closed,
  Connecting,
  Open,
  Handshaken,
}

/**
 * In milliseconds, inclusive: a reply after 200 ms is logged, one after 199 ms isn't.
 */
const SLOW_REPLY_MS = 200;

/** The one line to the game server: sends requests, matches their replies, hands notices on. It never reconnects by itself. */
export class SocketClient extends EventDispatcher {
  #url = '';
  #state = State.Closed;
  #socket: OpenSocket | undefined;
  #requestCount = 0;
  readonly #pending = new PendingRequests(this);
  readonly #notices = new NoticeTable();
  /**
   * Bytes of the current socket that don't yet make a whole frame wait here for the next message.
   */
  readonly #received = new FrameBuffer();

  get connecting(): boolean {
    return this.#state === State.Connecting;
  }

  /** Open, but not yet handshaken. */
  get connected(): boolean {
    // False again after the handshake, so code that asks whether the line is usable must look at
    // `handed` too.
    return this.#state === State.Open;
  }

  get handed(): boolean {
    return this.#state === State.Handshaken;
  }

  /** The address of the next `connect`. */
  setConnectInfo(url: string): void {
    this.#url = url;
  }

  /** Opens a new connection; an earlier one is dropped without further events. Throws when the address isn't one. */
  connect(): void {
    if (this.connecting) {
      console.error('网络正在连接中！！！！！！');
      return;
    }
    if (this.connected) console.error('网络已经连接成功！');
    // `disconnect` leaves a delayed `#onClose` behind; if it still ran, it would close the socket
    // opened below.
    timers.clear(this, this.#onClose);
    this.#dropSocket();
    // The delayed `#onClose` would have reported these requests as lost; with it cancelled, that
    // has to happen here.
    this.#dropRequests();
    // Held in a constant, so that the callbacks report this connection's address even after
    // another `setConnectInfo`.
    const url = this.#url;
    this.#socket = sockets.open(url, {
      onOpen: () => this.#onOpen(url),
      onMessage: bytes => this.#onMessage(bytes),
      onClose: code => this.#onClose(code),
      onError: () => this.#onError(url),
    });
    this.#state = State.Connecting;
  }

  /** Closes the connection, also one that is still opening. `Disconnected` follows, unless a `connect` comes first. */
  disconnect(): void {
    if (this.#state === State.Closed) return;
    this.#dropSocket();
    // The socket is gone at once, but pending requests hear of their loss only when this delayed
    // call runs.
    timers.later(this, this.#onClose);
  }

  /**
   * Sends nothing itself: it only records that the handshake is done and tells the listeners. A
   * second call is refused, as the state is no longer `Open`.
   */
  handShake(): void {
    if (!this.connected) {
      console.error('handShake 状态异常', this.#state);
      return;
    }
    this.#state = State.Handshaken;
    this.dispatchEvent(SocketClientEvent.HandShaked, { suc: true });
  }

  /** Drops every pending request; the notice table stays. */
  clear(): void {
    console.warn('webSocket 清理!!!');
    // The socket stays as it is, so a reply to a dropped request may still arrive; `#handle` finds
    // no entry for it and only warns.
    this.#dropRequests();
  }

  request<Request extends object, Data extends object | undefined>(
    type: RequestType<Request, Data>,
    fields?: Fields<Request>,
    handlers: RequestHandlers<Data> = {},
  ): void {
    const { command } = type;
    if (!this.#socket || this.connecting) {
      console.warn('网络链接异常');
      handlers.onLost?.(new RequestError(command, RpcResultCode.Lost));
      return;
    }
    // Only the id is cut to 16 bits, the counter runs on: request 65535 gets id 65535, 65536 gets
    // 0 and 65537 gets 1.
    const id = ++this.#requestCount & 0xffff;
    let frame: Uint8Array;
    try {
      // Encoding comes before the request is filed, so one that can't be written leaves nothing
      // pending, though its id is used up.
      frame = writeRequest({ id, command, body: type.encode(type.create(fields)) });
    } catch (cause) {
      console.error(command, cause);
      handlers.onError?.(new RequestError(command, RpcResultCode.Unsendable, { cause }));
      return;
    }
    // Filed before it is sent, so that the entry is there whenever the reply comes.
    this.#pending.add({ id, type, handlers, sendTime: Date.now(), tap: taps.current });
    this.#socket.send(frame);
  }

  /** The promise form: whatever keeps the reply from coming rejects it with a `RequestError`. */
  asyncRequest<Request extends object, Data extends object | undefined>(
    type: RequestType<Request, Data>,
    fields?: Fields<Request>,
  ): Promise<Reply<Data>> {
    return new Promise((onResult, onError) =>
      this.request(type, fields, { onResult, onError, onLost: onError }),
    );
  }

  /** A name has one handler: the first stays until it is cleared. */
  pushNotifyListener<Name extends keyof Notices>(
    name: Name,
    handler: NoticeHandler<Name>,
    owner?: unknown,
  ): void {
    this.#notices.add(name, handler, owner);
  }

  clearNotifyListener(name: keyof Notices): void {
    this.#notices.remove(name);
  }

  #onOpen(url: string): void {
    console.log('web socket openHandler!', url);
    this.#state = State.Open;
    this.dispatchEvent(SocketClientEvent.Connected, { suc: true, url });
  }

  #onClose(code?: number): void {
    console.log('web socket closeHandler!');
    this.#end(code === REPLACED);
  }

  #onError(url: string): void {
    console.log('web socket errorHandler!', url);
    this.#end();
    this.dispatchEvent(SocketClientEvent.Connected, { suc: false });
  }

  #end(replaced = false): void {
    this.#dropSocket();
    this.clear();
    this.dispatchEvent(SocketClientEvent.Disconnected, replaced ? { suc: true, replaced } : { suc: true });
  }

  #dropSocket(): void {
    this.#socket?.close();
    this.#socket = undefined;
    this.#state = State.Closed;
    // The rest of a half-received frame must not stand before the first bytes of the next
    // connection.
    this.#received.clear();
  }

  #dropRequests(): void {
    // Each request is settled before its `onLost` runs, the reverse of `#handle`, where settling
    // comes last.
    for (const request of this.#pending.takeAll()) {
      guarded(() => this.#pending.settle(request));
      guarded(() => request.handlers.onLost?.(new RequestError(request.type.command, RpcResultCode.Lost)));
    }
  }

  #onMessage(bytes: Uint8Array): void {
    this.#received.append(bytes);
    try {
      // One message may hold several frames or only part of one, so this reads until the buffer
      // yields no more.
      for (let bytes = this.#received.next(); bytes; bytes = this.#received.next()) {
        const frame = readServerFrame(bytes);
        if (frame) guarded(() => this.#handle(frame));
      }
    } catch (error) {
      // Behind a broken frame nobody knows where the next one begins.
      console.error(error);
      this.#onClose();
    }
  }

  #handle(frame: ServerFrame): void {
    if (frame.kind === 'notice') {
      this.#notices.deliver(frame);
      return;
    }
    // Taking the request out before its handlers run means that a second reply with this id finds
    // nothing.
    const request = this.#pending.take(frame.id);
    if (!request) {
      console.warn('没有返回处理！', frame.route);
      return;
    }
    taps.resume(request.tap);
    try {
      if (frame.rs === RpcResultCode.Success) succeed(request, frame.body);
      else fail(request, frame);
    } finally {
      // In `finally`, so that the request is settled even when a handler throws.
      this.#pending.settle(request);
    }
  }
}

function succeed({ type, handlers, sendTime }: SocketRequestInfo, body: Uint8Array): void {
  const waited = Date.now() - sendTime;
  if (waited >= SLOW_REPLY_MS) console.log('socketClient request resp', type.command, `time = ${waited}ms`);
  let data: object | undefined;
  try {
    data = type.reply?.decode(body);
  } catch (cause) {
    console.error(type.command, cause);
    handlers.onError?.(new RequestError(type.command, RpcResultCode.Unreadable, { cause }));
    return;
  }
  // Outside the `try`, so that an exception from `onResult` isn't taken for an unreadable reply
  // and `onError` doesn't run as well.
  handlers.onResult?.({ rs: RpcResultCode.Success, data });
}

function fail({ type, handlers }: SocketRequestInfo, { route, rs }: ReplyFrame): void {
  console.error(route, rs);
  // The player is shown the server's code whether or not the caller passed an `onError`.
  Tips.shared.error(rs);
  handlers.onError?.(new RequestError(type.command, rs));
}
