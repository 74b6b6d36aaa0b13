import { eventName } from '@/core/GameEvent';

/** The life of the connection, as the socket client dispatches it. A `route` is a request's command. */
export const SocketClientEvent = {
  /** It opened; or, right after `Disconnected`, it failed. */
  Connected: eventName<{ suc: boolean; url?: string }>('SocketClientEvent.Connected'),
  /** It closed or failed; `replaced` when the role has logged in on another line. */
  Disconnected: eventName<{ suc: true; replaced?: boolean }>('SocketClientEvent.Disconnected'),
  HandShaked: eventName<{ suc: true }>('SocketClientEvent.HandShaked'),
  /** A request has waited long enough for the player to notice. */
  TimeDelay: eventName<{ route: string }>('SocketClientEvent.TimeDelay'),
  ClearTimeDelay: eventName<{ route: string }>('SocketClientEvent.ClearTimeDelay'),
  /** A request has waited so long that the line is taken for dead. */
  TimeOut: eventName<{ route: string }>('SocketClientEvent.TimeOut'),
};
