/** One call that a fake received: "QuickSDK.pay", then its arguments. */
export type Call = [name: string, ...given: unknown[]];

export interface DeskOptions {
  /** Who is logged in at the platform. */
  account: string;
  /** Of the maker's H5 SDK. */
  channel: string;
  /** The player has paid the order of this extension. */
  onPaid(ext: string): void;
  onCall?(call: Call): void;
}

/** What the fakes of one platform share: the player, and the record of all that the game asked of them. */
export class Desk {
  readonly calls: Call[] = [];

  constructor(readonly options: DeskOptions) {}

  note(...call: Call): void {
    this.calls.push(call);
    this.options.onCall?.(call);
  }

  /** The same object, with every call of its methods noted. */
  watch<Fake extends object>(name: string, fake: Fake): Fake {
    const watched = Object.entries(fake).map(([key, value]) => {
      if (typeof value !== 'function') return [key, value];
      const method = (...given: unknown[]) => {
        this.note(`${name}.${key}`, ...given);
        return value(...given);
      };
      return [key, method];
    });
    return Object.fromEntries(watched);
  }
}

/** No platform answers within the call that asked. */
export function soon(answer: () => unknown): void {
  void Promise.resolve().then(answer);
}
