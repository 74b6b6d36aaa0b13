import { pick, seededRandom } from '@server/kit/random';
import type { Connection } from '@server/socket/Connection';
import { checkCodeOf } from '@server/socket/checkCodeOf';
import { openTestWorld } from '@server/testing/openTestWorld';
import { ticketFor } from '@server/testing/ticketFor';
import { beforeEach, expect, it, vi } from 'vitest';
import { clock, host } from '@/engine';
import { msgEntry, type Notices, noticeTypes, requestTypes } from '@/generated/messages';
import { DecodeError } from '@/net/codec/errors';
import type { MessageType, RequestType } from '@/net/codec/MessageType';
import { readServerFrame, writeNotice, writeReply, writeRequest } from '@/net/frames';
import { RpcResultCode } from '@/net/RequestError';
import { ResultCode } from '@/net/ResultCode';
import { SocketClient } from '@/net/SocketClient';
import { playLineByHand } from './support/handLine';
import { readOracle } from './support/oracle';
import { randomFields } from './support/randomFields';

const INPUTS_A_SIDE = 500_000;
const oracle = readOracle();
const requests = [...requestTypes.values()];
let random: () => number;

const below = (limit: number) => Math.floor(random() * limit);

/** Sound bodies to start from: noise alone would never get past a message's first tag. */
function samplesOf<Type extends MessageType>(types: Type[]): { type: Type; body: Uint8Array }[] {
  return [...types, ...types, ...types]
    .map(type => ({
      type,
      body: type.encode(type.create(randomFields(oracle.lookupType(type.fullName), random))),
    }))
    .filter(({ body }) => body.length < 1500);
}

/** Cut short, with bytes changed, or with a number that claims gigabytes. */
function broken(sound: Uint8Array): Uint8Array {
  const how = below(4);
  if (how === 0) return sound.slice(0, below(sound.length));
  const bytes = sound.slice();
  const at = below(bytes.length);
  if (how === 1) bytes.fill(0xff, at, at + 4)[at + 4] = pick([0x07, 0x0f, 0xff], random);
  else for (let count = 1; count < how; count++) bytes[below(bytes.length)] = below(256);
  return bytes;
}

/** Mostly a sound frame round a broken body; sometimes the frame itself is broken. */
function brokenFrame(body: Uint8Array, frameOf: (body: Uint8Array) => Uint8Array) {
  const isWhole = random() < 0.85;
  return { isWhole, bytes: isWhole ? frameOf(broken(body)) : broken(frameOf(body)) };
}

beforeEach(() => {
  random = seededRandom('fuzz');
  const { stackTraceLimit } = Error;
  const memory = process.memoryUsage().arrayBuffers;
  // Collecting a million stack traces would take longer than all the rest.
  Error.stackTraceLimit = 0;
  return () => {
    Error.stackTraceLimit = stackTraceLimit;
    expect(process.memoryUsage().arrayBuffers - memory).toBeLessThan(200e6);
  };
});

it('the client reads, reports or hangs up on whatever a server sends', () => {
  const line = playLineByHand();
  vi.spyOn(host, 'reportError').mockImplementation(error => expect.unreachable(String(error)));
  const client = new SocketClient();
  const seen = { read: 0, unreadable: 0, hungUp: 0, otherErrors: [] as unknown[] };
  console.error = (...details) => {
    const error = details.find(detail => detail instanceof Error);
    if (error && !['DecodeError', 'FrameError'].includes(error.name)) seen.otherErrors.push(error);
  };
  for (const name of Object.keys(noticeTypes)) {
    client.pushNotifyListener(name as keyof Notices, ({ data }) => (data ? seen.read++ : seen.unreadable++));
  }
  const askable = requests.filter(type => type.reply);
  const askers = new Map(askable.map(type => [type.reply!, type]));
  const samples = samplesOf<MessageType>([...Object.values(noticeTypes), ...askers.keys()]);

  for (let input = 0; input < INPUTS_A_SIDE; input++) {
    if (!client.connected) {
      client.connect();
      line.listener.onOpen();
    }
    const { type, body } = pick(samples, random);
    const asker = askers.get(type);
    if (asker) {
      client.request(asker, undefined, {
        onResult: () => seen.read++,
        onError: ({ rs, cause }) => {
          if (rs === RpcResultCode.Unreadable && cause instanceof DecodeError) seen.unreadable++;
        },
      });
    }
    const id = line.requests.pop()?.id;
    const { isWhole, bytes } = brokenFrame(body, body =>
      id === undefined ? writeNotice({ name: type.name, body }) : writeReply({ id, route: '', rs: 0, body }),
    );
    const handled = seen.read + seen.unreadable;
    line.listener.onMessage(bytes);
    if (isWhole && seen.read + seen.unreadable !== handled + 1)
      expect.unreachable(`input ${input} went unhandled`);
    if (line.isClosed) seen.hungUp++;
    if (!isWhole) client.disconnect();
    if (input % 1000 === 0) clock.step(0);
  }
  client.clear();

  expect(seen.otherErrors).toEqual([]);
  expect(Math.min(seen.read, seen.unreadable, seen.hungUp)).toBeGreaterThan(1000);
});

it('the world answers or hangs up on whatever a client sends', async () => {
  // What a feature makes of senseless values is its own tests' matter; here a request that can be read finds none.
  const world = await openTestWorld({ features: [] });
  const { hasRole: _, ...ticket } = ticketFor(world, 'fuzzer');
  const samples = samplesOf(requests);
  const seen = { replies: 0, understood: 0, unreadable: 0, hungUp: 0 };
  let salt = '';
  const hear = (bytes: Uint8Array) => {
    const frame = readServerFrame(bytes)!;
    if (frame.kind === 'notice') salt = msgEntry.SCConnectSalt.decode(frame.body).randomSalt;
    else seen.replies++;
    if (frame.kind === 'reply' && frame.rs === ResultCode.UnknownCommand) seen.understood++;
    if (frame.kind === 'reply' && frame.rs === ResultCode.BadRequest) seen.unreadable++;
  };
  const connect = (logsIn: boolean): Connection => {
    const connection = world.connect({ send: hear, close: () => {} });
    const send = (type: RequestType, fields: object) =>
      connection.receive(
        writeRequest({ id: 1, command: type.command, body: type.encode(type.create(fields)) }),
      );
    if (!logsIn) return connection;
    send(msgEntry.CSConnectAuth, { checkCode: checkCodeOf(world.settings.connectKey, salt) });
    send(msgEntry.CSCreateRole, ticket);
    return connection;
  };

  const player = connect(true);
  for (let input = 0; input < INPUTS_A_SIDE; input++) {
    const { type, body } = pick(samples, random);
    const { isWhole, bytes } = brokenFrame(body, body =>
      writeRequest({ id: 1, command: type.command, body }),
    );
    // A broken frame spoils its connection, so it gets one of its own.
    const connection = isWhole ? player : connect(false);
    const { replies } = seen;
    connection.receive(bytes);
    if (isWhole && seen.replies !== replies + 1) expect.unreachable(`input ${input} went unanswered`);
    if (!connection.isOpen) seen.hungUp++;
    if (!isWhole) connection.close();
  }

  expect(Math.min(...Object.values(seen))).toBeGreaterThan(1000);
  expect([...world.connections]).toEqual([player]);
});
