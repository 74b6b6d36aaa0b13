import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { LARGEST_FRAME } from '@/net/frames';
import { SOCKET_PATH } from '../gate/Gate';
import { localEnv } from '../settings';
import type { World } from '../World';
import { isOwnPage, originOf, pathOf, senderOf } from './requests';

const LARGEST_BODY = 64 * 1024;
/** A client that lets this much pile up has stopped reading. */
const LARGEST_BACKLOG = 16 * 1024 * 1024;

/** No cookie or other ambient right is involved, so a page of any origin may ask: as a stranger. */
const OPEN_TO_ALL = { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': 'Content-Type' };

/** The world's face to the web: handlers that any node:http server can mount beside its own. */
export class WebFront {
  readonly #sockets = new WebSocketServer({
    noServer: true,
    maxPayload: LARGEST_FRAME,
    // One message at a time, so that a flood of them leaves the others their turn.
    allowSynchronousEvents: false,
  });

  constructor(
    private readonly world: World,
    private readonly env: object = {},
  ) {}

  /** Answers the gate's paths and "/env.json"; calls `next` for any other. */
  readonly handleRequest = (request: IncomingMessage, response: ServerResponse, next: () => void): void => {
    const path = pathOf(request);
    if (path === '/env.json') this.#sendEnv(request, response);
    else if (!this.world.gate.serves(path)) next();
    else if (request.method === 'OPTIONS') response.writeHead(204, OPEN_TO_ALL).end();
    else if (this.world.switches.gateDown) response.destroy();
    else this.#askGate(request, response).catch(() => response.destroy());
  };

  /** Takes the upgrade to the game socket; false when it is one for somebody else. */
  readonly handleUpgrade = (request: IncomingMessage, socket: Duplex, head: Buffer): boolean => {
    if (pathOf(request) !== SOCKET_PATH) return false;
    if (this.world.switches.socketClosed) socket.destroy();
    else this.#sockets.handleUpgrade(request, socket, head, webSocket => this.#connect(webSocket));
    return true;
  };

  close(): void {
    for (const webSocket of this.#sockets.clients) webSocket.terminate();
  }

  #sendEnv(request: IncomingMessage, response: ServerResponse): void {
    const env = { ...localEnv(this.world.settings, originOf(request)), ...this.env };
    response.writeHead(200, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
    response.end(JSON.stringify(env));
  }

  async #askGate(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const body = await readBody(request);
    const { status, text } = await this.world.gate.answer({
      path: pathOf(request),
      body,
      origin: originOf(request),
      sender: senderOf(request),
      isStranger: !isOwnPage(request),
    });
    response
      .writeHead(status, { ...OPEN_TO_ALL, 'Content-Type': 'application/json; charset=utf-8' })
      .end(text);
  }

  #connect(webSocket: WebSocket): void {
    const connection = this.world.connect({
      send: bytes =>
        webSocket.bufferedAmount > LARGEST_BACKLOG ? webSocket.terminate() : webSocket.send(bytes),
      close: code => webSocket.close(code),
    });
    webSocket.on('message', (data, isBinary) =>
      isBinary ? connection.receive(data as Buffer) : connection.close(),
    );
    webSocket.on('error', () => connection.close());
    webSocket.on('close', () => connection.close());
  }
}

async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let length = 0;
  for await (const chunk of request) {
    length += chunk.length;
    if (length > LARGEST_BODY) throw new Error('the body is too long');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString();
}
