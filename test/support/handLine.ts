import { onTestFinished, vi } from 'vitest';
import { type SocketListener, sockets } from '@/framework/adapter/platform/sockets';
import { type RequestFrame, readRequest } from '@/net/frames';

/** The far end of the client's newest socket, played by the test. */
export interface HandLine {
  url: string;
  isClosed: boolean;
  requests: RequestFrame[];
  listener: SocketListener;
}

/** For the running test, sockets lead nowhere and the console keeps quiet. */
export function playLineByHand(): HandLine {
  const line = {} as HandLine;
  const realOpen = sockets.open;
  const { log, warn, error } = console;
  sockets.open = (url, listener) => {
    Object.assign(line, { url, listener, isClosed: false, requests: [] });
    return {
      send: bytes => line.requests.push(readRequest(bytes)),
      close: () => Object.assign(line, { isClosed: true }),
    };
  };
  // Not spies: those would remember every call.
  console.log = console.warn = console.error = () => {};
  onTestFinished(() => {
    sockets.open = realOpen;
    Object.assign(console, { log, warn, error });
    vi.unstubAllGlobals();
  });
  return line;
}
