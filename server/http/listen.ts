import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import { Hindrance } from '../kit/Hindrance';

/** Has the server listen; where PORT or HOST is to blame that it can't, says so in one sentence. */
export async function listen(server: Server, port: number, host: string): Promise<void> {
  try {
    await once(server.listen(port, host), 'listening');
  } catch (error) {
    const reason = reasonOf(error as NodeJS.ErrnoException, port, host);
    throw reason ? new Hindrance(reason) : error;
  }
}

/** Finds out whether a server could listen there, before others wait for it. */
export async function tryAddress(port: number, host: string): Promise<void> {
  const server = createServer();
  await listen(server, port, host);
  server.closeAllConnections();
  await once(server.close(), 'close');
}

function reasonOf({ code }: NodeJS.ErrnoException, port: number, host: string): string | undefined {
  switch (code) {
    case 'ERR_SOCKET_BAD_PORT':
      return 'PORT must be a whole number up to 65535.';
    case 'EADDRINUSE':
      return `Port ${port} is taken: set PORT to another.`;
    case 'EACCES':
      return `Port ${port} is kept for the system: set PORT to one above 1023.`;
    case 'EADDRNOTAVAIL':
    case 'ENOTFOUND':
    case 'EAI_AGAIN':
      return `"${host}" is no address of this machine: set HOST to one of its own, or to 0.0.0.0 for all.`;
    default:
      return undefined;
  }
}
