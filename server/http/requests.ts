import type { IncomingMessage } from 'node:http';
import { isPrivate } from '../settings';

export function pathOf(request: IncomingMessage): string {
  return (request.url ?? '/').split('?')[0];
}

export function originOf({ headers }: IncomingMessage): string {
  return `${headers['x-forwarded-proto'] === 'https' ? 'https' : 'http'}://${headers.host}`;
}

/** The address; of IPv6 only the network, as one machine may have all of its addresses. */
export function senderOf({ socket: { remoteAddress = '' } }: IncomingMessage): string {
  if (remoteAddress.includes('.')) return remoteAddress;
  return remoteAddress.split('::')[0].split(':').slice(0, 4).join(':');
}

/** Not a page of another site, nor of one whose name was pointed at this machine. Programs send no origin. */
export function isOwnPage({ headers: { host = '', origin } }: IncomingMessage): boolean {
  const name = host.replace(/:\d+$/, '').replace(/^\[(.*)]$/, '$1');
  return isPrivate(name) && (origin === undefined || origin === `http://${host}`);
}
