import type { EventDispatcher } from '@/core/EventDispatcher';
import { timers } from '@/engine/timers';
import { SocketClientEvent } from './SocketClientEvent';
import type { SocketRequestInfo } from './SocketRequestInfo';

const DELAY_MS = 5000;
const TIME_OUT_MS = 20_000;
/** Walking goes on whether or not the server has heard of each step. */
const UNWATCHED_COMMAND = 'scene.CSSceneMove';

/** The requests that wait for their replies, in the order sent; tells when one waits too long. */
export class PendingRequests {
  readonly #requests = new Set<SocketRequestInfo>();
  readonly #delayedCommands = new Set<string>();

  constructor(private readonly events: EventDispatcher) {}

  add(request: SocketRequestInfo): void {
    this.#requests.add(request);
    const route = request.type.command;
    if (route === UNWATCHED_COMMAND) return;
    timers.once(request, DELAY_MS, () => {
      this.#delayedCommands.add(route);
      this.events.dispatchEvent(SocketClientEvent.TimeDelay, { route });
    });
    timers.once(request, TIME_OUT_MS, () => {
      console.log(`请求超时:=${route}`);
      this.events.dispatchEvent(SocketClientEvent.TimeOut, { route });
    });
  }

  /** Takes the oldest request with this id off the list; `settle` it once it is handled. */
  take(id: number): SocketRequestInfo | undefined {
    for (const request of this.#requests) {
      if (request.id !== id) continue;
      this.#requests.delete(request);
      return request;
    }
    return undefined;
  }

  takeAll(): SocketRequestInfo[] {
    const requests = [...this.#requests];
    this.#requests.clear();
    return requests;
  }

  settle(request: SocketRequestInfo): void {
    timers.clearAll(request);
    const route = request.type.command;
    if (this.#delayedCommands.delete(route))
      this.events.dispatchEvent(SocketClientEvent.ClearTimeDelay, { route });
  }
}
