import type { Connection } from '@server/socket/Connection';
import type { World } from '@server/World';
import { onTestFinished } from 'vitest';
import { type HttpReply, type HttpRequest, http } from '@/framework/adapter/platform/http';
import { type OpenSocket, type SocketListener, sockets } from '@/framework/adapter/platform/sockets';

/** Any address leads to the plugged world; this is the one it reports as its own. */
export const LOCAL_ORIGIN = 'http://world.test';

/** For the running test, the client's sockets and web requests reach this world, in the same process. */
export function plugIn(world: World): void {
  const real = { open: sockets.open, send: http.send };
  sockets.open = (_url, listener) => openLine(world, listener);
  http.send = request => askGate(world, request);
  onTestFinished(() => {
    sockets.open = real.open;
    http.send = real.send;
  });
}

/** Resolves when all that is under way on an undelayed line has arrived, and all that this set off. */
export function lineIsQuiet(): Promise<void> {
  return new Promise(resolve => setImmediate(resolve));
}

let isOpen = Promise.resolve();

/** Lets a player go on while what the world sends is still under way, and then has all of it arrive. */
export async function beforeAnswers(run: () => Promise<void>): Promise<void> {
  let open = () => {};
  isOpen = new Promise(resolve => (open = resolve));
  await run().finally(open);
}

/** Node lets a tick wait until no promise has anything left to do. */
const promisesAreDone = () => new Promise<void>(resolve => process.nextTick(resolve));

async function askGate(world: World, { url, body = '' }: HttpRequest): Promise<HttpReply> {
  if (world.switches.gateDown) throw new TypeError('the gate is down');
  return world.gate.answer({ path: new URL(url, LOCAL_ORIGIN).pathname, body, origin: LOCAL_ORIGIN });
}

/**
 * As with a real socket, nothing arrives within the call that caused it, nothing before all that the last arrival set
 * off has run, and nothing after `close`.
 */
function openLine(world: World, listener: SocketListener): OpenSocket {
  let isClosed = false;
  let connection: Connection | undefined;
  let lastArrival = Promise.resolve();
  function soon(step: () => void): void {
    lastArrival = lastArrival.then(promisesAreDone).then(() => {
      if (!isClosed) step();
    });
  }
  soon(() => {
    if (world.switches.socketClosed) return listener.onError();
    connection = world.connect({
      send: frame => {
        lastArrival = lastArrival.then(() => isOpen);
        soon(() => listener.onMessage(frame));
      },
      close: code => soon(() => listener.onClose(code)),
    });
    listener.onOpen();
  });
  return {
    send: bytes => connection?.receive(bytes),
    close() {
      isClosed = true;
      connection?.close();
    },
  };
}
