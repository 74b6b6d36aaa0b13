import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { listen } from './http/listen';
import { serveFile } from './http/serveFile';
import { WebFront } from './http/WebFront';
import { World, type WorldOptions } from './World';

const TICK_MS = 1000;
/**
 * How long an idle connection is kept. After a stall the timers run before the sockets are read, so under the usual
 * five seconds a busy world would reset connections on which a request is already waiting.
 */
const KEEP_ALIVE_MS = 5 * 60_000;

export interface StartOptions extends WorldOptions {
  /** 0 takes a free one. Without a port nothing listens, and the handlers are the caller's to mount. */
  port?: number;
  /** Where the files are that are served on that port beside gate and socket: the built client. */
  staticFolders?: string[];
  /** Further keys of "env.json". */
  env?: object;
}

export interface RunningWorld extends Pick<WebFront, 'handleRequest' | 'handleUpgrade'> {
  world: World;
  /** "http://host:port"; empty when nothing listens. */
  url: string;
  close(): Promise<void>;
}

/** Opens the local world, lets its time run and puts it on the web. */
export async function startWorld(options: StartOptions = {}): Promise<RunningWorld> {
  const world = await World.open(options);
  const front = new WebFront(world, options.env);
  const server = serverFor(front, options.staticFolders);
  const { host } = world.settings;
  if (options.port !== undefined) {
    await listen(server, options.port, host).catch(error => {
      world.close();
      throw error;
    });
  }
  const address = server.address() as AddressInfo | null;
  const ticker = setInterval(() => world.tick(), TICK_MS);

  return {
    world,
    url: address ? `http://${host.includes(':') ? `[${host}]` : host}:${address.port}` : '',
    handleRequest: front.handleRequest,
    handleUpgrade: front.handleUpgrade,
    async close() {
      clearInterval(ticker);
      world.close();
      front.close();
      server.closeAllConnections();
      if (server.listening) await once(server.close(), 'close');
    },
  };
}

function serverFor(front: WebFront, staticFolders: string[] = []): Server {
  const server = createServer((request, response) =>
    front.handleRequest(request, response, () => {
      serveFile(staticFolders, request, response).catch(() => response.destroy());
    }),
  );
  server.keepAliveTimeout = KEEP_ALIVE_MS;
  return server.on('upgrade', (request, socket, head) => {
    if (!front.handleUpgrade(request, socket, head)) socket.destroy();
  });
}
