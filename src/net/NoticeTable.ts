import { byName } from '@/core/byName';
import type { Notices } from '@/generated/messages';
import { Catalogue } from './codec/Catalogue';
import type { NoticeFrame } from './frames';

export interface Notice<Name extends keyof Notices> {
  route: Name;
  /** Undefined when the notice doesn't decode. */
  data: Notices[Name] | undefined;
}

export type NoticeHandler<Name extends keyof Notices> = (notice: Notice<Name>) => void;

/** More than there are notices; it bounds what a server can make us remember. */
const MOST_COMPLAINTS = 200;

/** Who hears which of the server's notices: one handler a name. */
export class NoticeTable {
  readonly #receivers = new Map<string, (body: Uint8Array) => void>();
  readonly #complainedOf = new Set<string>();

  add<Name extends keyof Notices>(name: Name, handler: NoticeHandler<Name>, owner?: unknown): void {
    if (this.#receivers.has(name)) {
      console.warn('通知已经注册:', name);
      return;
    }
    this.#receivers.set(name, body => handler.call(owner, { route: name, data: this.#decode(name, body) }));
    this.#complainedOf.delete(name);
  }

  remove(name: string): void {
    this.#receivers.delete(name);
  }

  deliver({ name, body }: NoticeFrame): void {
    const receive = this.#receivers.get(name);
    if (receive) receive(body);
    else this.#complain(name, `未注册的通知：${name}`);
  }

  #decode<Name extends keyof Notices>(name: Name, body: Uint8Array): Notices[Name] | undefined {
    try {
      return Catalogue.shared.noticeTypes[name].decode(body) as Notices[Name];
    } catch (error) {
      this.#complain(name, 'Notify协议异常:', error, name);
      return undefined;
    }
  }

  /** Once a name: a flood of notices must not become one of log lines. */
  #complain(name: string, ...details: unknown[]): void {
    if (this.#complainedOf.has(name) || this.#complainedOf.size >= MOST_COMPLAINTS) return;
    this.#complainedOf.add(name);
    // What others do also reaches a client whose services have not loaded or don't listen yet; that is no fault.
    const services = byName('ServiceCenter')?.instance;
    const isStarting = services && (services.userTotalService === 0 || services.incomplete.length > 0);
    console[isStarting && !this.#receivers.has(name) ? 'warn' : 'error'](...details);
  }
}
