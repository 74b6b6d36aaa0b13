import { createServer, type IncomingMessage, type Server } from 'node:http';
import { isOwnPage } from '@server/http/requests';

const REFUSAL = 'Another page led here. If you meant to come, open the address yourself.\n';

/**
 * The only door to a server that does more than strangers may know of: it hands on what somebody at this machine has
 * asked for, and nothing else reaches a line of that server's code.
 */
export function doorkeeper(house: Server): Server {
  return createServer((request, response) => {
    if (isWanted(request)) house.emit('request', request, response);
    else response.writeHead(403, { 'Content-Type': 'text/plain' }).end(REFUSAL);
  }).on('upgrade', (request, socket, head) => {
    if (isWanted(request)) house.emit('upgrade', request, socket, head);
    else socket.destroy();
  });
}

/** Whether the address was opened by hand, or asked for by the page that it belongs to; not fetched ahead either. */
function isWanted(request: IncomingMessage): boolean {
  const { 'sec-fetch-site': site = 'none', 'sec-purpose': purpose } = request.headers;
  // A request to a proxy names a whole address, and not all that can stand there is one.
  const isPath = request.url!.startsWith('/');
  return isPath && isOwnPage(request) && ['none', 'same-origin'].includes(String(site)) && !purpose;
}
