import type { Connection } from '@server/socket/Connection';
import { checkCodeOf } from '@server/socket/checkCodeOf';
import { ticketFor } from '@server/testing/ticketFor';
import type { World } from '@server/World';
import { onTestFinished } from 'vitest';
import { type HttpReply, type HttpRequest, http } from '@/framework/adapter/platform/http';
import { type OpenSocket, type SocketListener, sockets } from '@/framework/adapter/platform/sockets';
import { msgEntry } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';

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

/** Plugs the world in and logs the program's socket client in as the account, past gate and screens. */
export async function logInTo(world: World, account = 'tester'): Promise<msgEntry.SCLogin> {
  plugIn(world);
  const { socketClient } = NetManager.getInstance();
  onTestFinished(() => socketClient.disconnect());
  const salt = await new Promise<string>(resolve => {
    socketClient.pushNotifyListener('SCConnectSalt', ({ data }) => resolve(data!.randomSalt));
    socketClient.connect();
  });
  socketClient.clearNotifyListener('SCConnectSalt');
  await socketClient.asyncRequest(msgEntry.CSConnectAuth, {
    checkCode: checkCodeOf(world.settings.connectKey, salt),
  });
  socketClient.handShake();
  const { hasRole, ...ticket } = ticketFor(world, account);
  if (hasRole) return (await socketClient.asyncRequest(msgEntry.CSLogin, ticket)).data;
  return msgEntry.SCLogin.create((await socketClient.asyncRequest(msgEntry.CSCreateRole, ticket)).data);
}

/** Resolves when all that is under way on an undelayed line has arrived, and all that this set off. */
export function lineIsQuiet(): Promise<void> {
  return new Promise(resolve => setImmediate(resolve));
}

async function askGate(world: World, { url, body = '' }: HttpRequest): Promise<HttpReply> {
  if (world.switches.gateDown) throw new TypeError('the gate is down');
  return world.gate.answer({ path: new URL(url, LOCAL_ORIGIN).pathname, body, origin: LOCAL_ORIGIN });
}

/** As with a real socket, nothing arrives within the call that caused it, and nothing after `close`. */
function openLine(world: World, listener: SocketListener): OpenSocket {
  let isClosed = false;
  let connection: Connection | undefined;
  const soon = (step: () => void) => queueMicrotask(() => isClosed || step());
  soon(() => {
    if (world.switches.socketClosed) return listener.onError();
    connection = world.connect({
      send: frame => soon(() => listener.onMessage(frame)),
      close: () => soon(() => listener.onClose()),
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
