import { once } from 'node:events';
import { WebSocket } from 'ws';
import { msgEntry, msgGm, type Notices, noticeTypes } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { type ReplyFrame, readServerFrame, writeRequest } from '@/net/frames';
import { RequestError, RpcResultCode } from '@/net/RequestError';
import type { Role } from '../kit/Role';
import { checkCodeOf } from '../socket/checkCodeOf';
import type { Peer } from '../socket/Line';
import type { World } from '../World';
import { ticketFor } from './ticketFor';

/** A client without a screen, for tests of the world: in the same process, or over a real socket. */
export class TestClient {
  /** The names of all notices and the commands of all replies, in the order they came. */
  readonly arrivals: string[] = [];
  isOpen = true;
  /** The login reply, once `enter` has brought it. */
  role!: msgEntry.SCLogin | msgEntry.SCCreateRole;
  #world: World | undefined;
  #line!: Peer;
  #notices: { name: string; data: object }[] = [];
  #requestCount = 0;
  readonly #waiting = new Map<number, (reply: ReplyFrame | undefined) => void>();

  /** Logs an account in on the home server, making its role where it has none. Prepared accounts work too. */
  static async enter(world: World, account = 'tester'): Promise<TestClient> {
    const client = TestClient.connect(world);
    await client.shakeHands(world.settings.connectKey);
    const { hasRole, ...ticket } = ticketFor(world, account);
    client.role = hasRole
      ? await client.ask(msgEntry.CSLogin, ticket)
      : await client.ask(msgEntry.CSCreateRole, ticket);
    return client;
  }

  static connect(world: World): TestClient {
    const client = new TestClient();
    client.#world = world;
    const connection = world.connect({ send: frame => client.#receive(frame), close: () => client.#end() });
    client.#line = { send: bytes => connection.receive(bytes), close: () => connection.close() };
    return client;
  }

  /** Resolves when the world has greeted. */
  static async dial(socketUrl: string): Promise<TestClient> {
    const client = new TestClient();
    const socket = new WebSocket(socketUrl);
    client.#line = socket;
    socket.on('message', frame => client.#receive(frame as Buffer));
    socket.on('close', () => client.#end());
    socket.on('error', () => client.#end());
    await once(socket, 'message');
    return client;
  }

  async shakeHands(connectKey: string): Promise<void> {
    const [{ randomSalt }] = this.heard('SCConnectSalt');
    await this.ask(msgEntry.CSConnectAuth, { checkCode: checkCodeOf(connectKey, randomSalt) });
  }

  /** The reply; a refusal or a lost line rejects with a `RequestError`. */
  async ask<Request extends object, Reply extends object | undefined>(
    type: RequestType<Request, Reply>,
    fields?: Fields<Request>,
  ): Promise<Reply> {
    const id = ++this.#requestCount & 0xffff;
    const reply = await new Promise<ReplyFrame | undefined>(resolve => {
      if (!this.isOpen) return resolve(undefined);
      this.#waiting.set(id, resolve);
      this.#line.send(writeRequest({ id, command: type.command, body: type.encode(type.create(fields)) }));
    });
    if (reply?.rs !== RpcResultCode.Success)
      throw new RequestError(type.command, reply?.rs ?? RpcResultCode.Lost);
    return type.reply?.decode(reply.body) as Reply;
  }

  /** Only the result code of a request: 0 for success. */
  codeOf<Request extends object>(type: RequestType<Request>, fields?: Fields<Request>): Promise<number> {
    return this.ask(type, fields).then(
      () => RpcResultCode.Success,
      error => (error instanceof RequestError ? error.rs : Promise.reject(error)),
    );
  }

  /** A GM command, in one piece or in words: `gm('level 30')`, `gm('give', id, 5)`. */
  readonly gm = (...words: unknown[]) => {
    const [order, ...params] = words.join(' ').split(' ');
    return this.ask(msgGm.CSGmDo, { order, param: params.join(' ') });
  };

  /** Reads or changes the own role in a turn of a world in this process, past the wire. */
  readonly act = <T>(deed: (role: Role) => T): T =>
    this.#world!.turn(turn => deed(turn.role(this.role.uid)!));

  /** The notices of this name that came since it was last asked for. */
  heard<Name extends keyof Notices>(name: Name): Notices[Name][] {
    const heard = this.#notices.filter(notice => notice.name === name);
    this.#notices = this.#notices.filter(notice => notice.name !== name);
    return heard.map(notice => notice.data as Notices[Name]);
  }

  close(): void {
    this.#line.close();
  }

  #receive(bytes: Uint8Array): void {
    const frame = readServerFrame(bytes)!;
    this.arrivals.push(frame.kind === 'notice' ? frame.name : frame.route);
    if (frame.kind === 'notice') {
      this.#notices.push({
        name: frame.name,
        data: noticeTypes[frame.name as keyof Notices].decode(frame.body),
      });
      return;
    }
    this.#waiting.get(frame.id)?.(frame);
    this.#waiting.delete(frame.id);
  }

  #end(): void {
    this.isOpen = false;
    for (const resolve of this.#waiting.values()) resolve(undefined);
  }
}
