/*
 * Drives a `SocketClient` over a line that the test plays by hand: it opens, closes and feeds
 * bytes through `line.listener`, and reads what was sent from `line.requests`. Time moves only by
 * `clock`, so delays and time-outs can be checked to a fraction of a second. Each test starts on
 * an open connection, and `events` collects what the client dispatches from then on.
 */
import { type HandLine, playLineByHand } from '@test/support/handLine';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Tips } from '@/core/Tips';
import { clock, host, timers } from '@/engine';
import { msgChat, msgPlayer, msgScene, msgTimes } from '@/generated/messages';
import { writeNotice, writeReply } from './frames';
import { RpcResultCode } from './RequestError';
import { SocketClient } from './SocketClient';
import { SocketClientEvent } from './SocketClientEvent';

const { CSTimesQuery, SCTimesQuery } = msgTimes;
/**
 * A body that doesn't decode, neither as the reply to `CSTimesQuery` nor as a label notice.
 */
const BROKEN = Uint8Array.of(0x0a, 0x7f);

let line: HandLine;
let client: SocketClient;
let events: string[];

/**
 * The route can be anything, since a reply finds its request by the id alone.
 */
function reply(id: number, { rs = 0, body = new Uint8Array() as Uint8Array } = {}): void {
  line.listener.onMessage(writeReply({ id, route: 'any', rs, body }));
}

function labelNotice(label: number): Uint8Array {
  const type = msgPlayer.SCPlayerLabelChange;
  return writeNotice({ name: type.name, body: type.encode(type.create({ label })) });
}

/**
 * The array is filled later, as notices arrive; one without data adds undefined.
 */
function hearLabels(): (number | undefined)[] {
  const labels: (number | undefined)[] = [];
  client.pushNotifyListener('SCPlayerLabelChange', ({ data }) => labels.push(data?.label));
  return labels;
}

beforeEach(() => {
  line = playLineByHand();
  client = new SocketClient();
  client.setConnectInfo('ws://first');
  client.connect();
  line.listener.onOpen();
  // The listeners come after the line has opened, so the first `Connected` isn't recorded and
  // tests begin with an empty list.
  events = [];
  for (const [name, type] of Object.entries(SocketClientEvent)) {
    client.addEventListener(type as string, ({ data }) =>
      events.push(`${name} ${Object.values(data as object)}`),
    );
  }
  return () => client.clear();
});

describe('requests', () => {
  it('find their replies in any order, also when the id has wrapped round', async () => {
    // Uses up the ids 1 to 65,534, so that the next two requests get 65,535 and, wrapped round, 0.
    // Each one is answered at once and leaves nothing waiting.
    for (let count = 0; count < 65_534; count++) {
      client.request(msgScene.CSSceneMove, { pos: {} });
      reply(line.requests.pop()!.id);
    }
    const first = client.asyncRequest(CSTimesQuery);
    const second = client.asyncRequest(msgPlayer.CSPlayerRename, { nick: '云' });
    expect(line.requests.map(({ id, command }) => `${id} ${command}`)).toEqual([
      '65535 times.CSTimesQuery',
      '0 player.CSPlayerRename',
    ]);
    // The rename expects no data in its reply, so even a broken body counts as success. Id 77
    // belongs to no request and is passed over.
    reply(0, { body: BROKEN });
    reply(77);
    reply(65_535, { body: SCTimesQuery.encode(SCTimesQuery.create({ allTimes: [{ id: 4 }] })) });
    expect(await second).toEqual({ rs: 0, data: undefined });
    expect((await first).data.allTimes[0].id).toBe(4);
  });

  it('show the text of a refusal and run only the error handler', () => {
    const tip = vi.spyOn(Tips.shared, 'error');
    const handlers = { onResult: vi.fn(), onError: vi.fn() };
    client.request(CSTimesQuery, {}, handlers);
    reply(1, { rs: 5 });
    expect(tip).toHaveBeenCalledWith(5);
    expect(handlers.onError.mock.calls).toMatchObject([[{ rs: 5 }]]);
    expect(handlers.onResult).not.toHaveBeenCalled();
  });

  it('fail and leave no timer when too long, answered unreadably, cut off, or made on a closed line', async () => {
    const idle = timers.pending;
    // Each of the 22,000 characters takes three bytes in UTF-8: 66,000 in all, more than the
    // 65,535 that a length of two bytes can tell.
    const outcomes: Promise<unknown>[] = [
      client.asyncRequest(msgChat.CSChatToWorld, { txt: '道'.repeat(22_000) }),
    ];
    outcomes.push(client.asyncRequest(CSTimesQuery), client.asyncRequest(CSTimesQuery));
    reply(line.requests[0].id, { body: BROKEN });
    line.listener.onClose();
    outcomes.push(client.asyncRequest(CSTimesQuery));

    const { Unsendable, Unreadable, Lost } = RpcResultCode;
    const codes = await Promise.all(outcomes.map(outcome => outcome.catch(error => error.rs)));
    expect(codes).toEqual([Unsendable, Unreadable, Lost, Lost]);
    // Only two of the four reached the line: the one too long and the one made after the close
    // were never sent.
    expect([line.requests.length, timers.pending]).toEqual([2, idle]);
  });

  it('report a delay at 5 seconds and a time-out at 20, and still take the late reply; a step reports neither', () => {
    const onResult = vi.fn();
    client.request(CSTimesQuery, {}, { onResult });
    client.request(msgScene.CSSceneMove, { pos: {} });
    // Takes the events out as it returns them, so each check sees only its own span. The checks
    // fall at 4900, 5100, 19,900 and 20,100 ms, just around both limits.
    const eventsAfter = (ms: number) => {
      clock.pass(ms);
      return events.splice(0);
    };
    expect(eventsAfter(4900)).toEqual([]);
    expect(eventsAfter(200)).toEqual(['TimeDelay times.CSTimesQuery']);
    expect(eventsAfter(14_800)).toEqual([]);
    expect(eventsAfter(200)).toEqual(['TimeOut times.CSTimesQuery']);
    // A time-out only reports: the request stays on the list, and its reply is still handled.
    reply(1);
    expect(events).toEqual(['ClearTimeDelay times.CSTimesQuery']);
    expect(onResult).toHaveBeenCalledOnce();
  });

  it('are dropped with the line: the delay is cleared, no time-out follows, no result or error handler runs', () => {
    const handlers = { onResult: vi.fn(), onError: vi.fn(), onLost: vi.fn() };
    client.request(CSTimesQuery, {}, handlers);
    clock.pass(6000);
    line.listener.onClose();
    clock.pass(20_000);
    // The first event is the delay at 5 seconds. It is cleared before the disconnect is told, and
    // the 20 seconds after that bring no time-out, as the timers went with the request.
    expect(events.slice(1)).toEqual(['ClearTimeDelay times.CSTimesQuery', 'Disconnected true']);
    expect(Object.values(handlers).map(handler => handler.mock.calls.length)).toEqual([0, 0, 1]);
  });
});

describe('notices', () => {
  it('arrive whole and in order, however the stream was cut', () => {
    const labels = hearLabels();
    // A whole frame by its length, 4 in the first two bytes, but of no known kind: it must be
    // skipped without harm to the notices behind it.
    const unknownKind = [4, 0, 9, 9];
    const stream = Uint8Array.from([...labelNotice(1), ...unknownKind, ...labelNotice(2), ...labelNotice(3)]);
    // Tries every cut, also inside the length bytes; the first and the last one deliver an empty
    // piece.
    for (let cut = 0; cut <= stream.length; cut++) {
      line.listener.onMessage(stream.slice(0, cut));
      line.listener.onMessage(stream.slice(cut));
      expect(labels.splice(0)).toEqual([1, 2, 3]);
    }
  });

  it('go to the first handler of their name until it is cleared, without data when they are broken', () => {
    // The second handler is refused while the first holds the name, and doesn't move up when that
    // is cleared: label 2 reaches nobody.
    const [first, second] = [hearLabels(), hearLabels()];
    line.listener.onMessage(labelNotice(1));
    line.listener.onMessage(writeNotice({ name: 'SCPlayerLabelChange', body: BROKEN }));
    client.clearNotifyListener('SCPlayerLabelChange');
    line.listener.onMessage(labelNotice(2));
    expect([first, second]).toEqual([[1, undefined], []]);
  });

  it('that nobody hears are no error before the services have loaded', async () => {
    // A notice without a handler is a mere warning only where a `ServiceCenter` is found that
    // isn't complete yet, so its module has to be loaded first.
    await import('@/services/ServiceCenter');
    const [warned, reported] = [vi.spyOn(console, 'warn'), vi.spyOn(console, 'error')];
    line.listener.onMessage(labelNotice(1));
    expect([warned.mock.calls.length, reported.mock.calls.length]).toEqual([1, 0]);
  });

  it('keep coming behind a handler that throws', () => {
    const reported = vi.spyOn(host, 'reportError').mockImplementation(() => {});
    client.pushNotifyListener('SCPlayerLabelChange', () => JSON.parse('{'));
    line.listener.onMessage(Uint8Array.from([...labelNotice(1), ...labelNotice(2)]));
    expect([reported.mock.calls.length, client.connected]).toEqual([2, true]);
  });
});

describe('the connection', () => {
  it('is handshaken once', () => {
    client.handShake();
    client.handShake();
    expect([client.connected, client.handed, events]).toEqual([false, true, ['HandShaked true']]);
  });

  it('reports a failure to open as disconnected, then not connected', () => {
    client.connect();
    line.listener.onError();
    expect(events).toEqual(['Disconnected true', 'Connected false']);
  });

  it('closes at a length below 3', () => {
    // The first two bytes announce a length of 2, less than the shortest frame, so no later frame
    // could be found reliably.
    line.listener.onMessage(Uint8Array.of(2, 0, 0));
    expect([line.isClosed, events]).toEqual([true, ['Disconnected true']]);
  });

  it('moves to another server from any state, in silence and without the old line’s half frame', () => {
    const labels = hearLabels();
    line.listener.onMessage(labelNotice(1).slice(0, 9));
    // The first round leaves an open connection, the second one that is still opening. The half
    // frame must go too, or the new server's bytes would be joined to it.
    for (const url of ['ws://second', 'ws://third']) {
      client.setConnectInfo(url);
      client.disconnect();
      expect(line.isClosed).toBe(true);
      client.connect();
    }
    // Lets a report that waits for the next step come out, so that a `Disconnected` from either
    // round would show in `events`.
    clock.step();
    line.listener.onOpen();
    line.listener.onMessage(labelNotice(2));
    expect([line.url, events, labels]).toEqual(['ws://third', ['Connected true,ws://third'], [2]]);
  });

  it('reports a disconnect only after the call has returned', () => {
    client.disconnect();
    expect(events).toEqual([]);
    clock.step();
    expect(events).toEqual(['Disconnected true']);
  });
});
