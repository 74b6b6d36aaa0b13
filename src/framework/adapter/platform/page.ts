/** The globals shared with the host page and the platforms' SDKs. An adapter declares those of its own SDK. */
export interface PageGlobals {
  /** Settings of the host page, which win over all others. */
  gEnv: Record<string, unknown>;
  /** The publish date; a development page has none. */
  gDate: string;
  /** Appends a script to the page; scripts run in the order they were asked for. */
  loadLib: (url: string) => void;
  /** Of the game's own page: tries the start again, or tells the player why it failed and leaves that to a tap. */
  beginAnew: (reason: string) => void;
  /** Set by a page that has loaded only the entry package of the game's code. */
  loadedEntry: boolean;
  langPacks: Record<string, string>;
  _LastLocId: number;
  _LastScriptName: string;
}

export interface PageError {
  message: string;
  source: string;
  line: number;
  column: number;
  error?: Error;
}

const globals = globalThis as Partial<PageGlobals>;
let stopHearingErrors: (() => void) | undefined;

function cancelOutsideInputs(event: Event): void {
  if (!(event.target as Element).matches('input, textarea')) event.preventDefault();
}

/** The page around the game. */
export const page = {
  global<Name extends keyof PageGlobals>(name: Name): PageGlobals[Name] | undefined {
    return globals[name];
  },

  setGlobal<Name extends keyof PageGlobals>(name: Name, value: PageGlobals[Name] | undefined): void {
    globals[name] = value;
  },

  hasGlobal(name: string): boolean {
    return Reflect.get(globalThis, name) != null;
  },

  /** The query part of the page's address with its "?", or empty text. */
  query(): string {
    return globalThis.location?.search ?? '';
  },

  /** Whether a media query holds; never where there is no page. */
  matches(media: string): boolean {
    return globalThis.matchMedia?.(media).matches ?? false;
  },

  reload(): void {
    location.reload();
  },

  /** Covers the page with these words, and reloads it at a touch. */
  offerReload(words: string): void {
    const cover = document.createElement('div');
    cover.textContent = words;
    cover.style.cssText =
      'position:fixed;inset:0;display:grid;place-items:center;padding:2em;text-align:center;' +
      'font:20px sans-serif;color:#e8ba5a;background:#11242a';
    cover.onpointerup = page.reload;
    document.body.append(cover);
  },

  removeElement(id: string): void {
    globalThis.document?.getElementById(id)?.remove();
  },

  /** For a game that can't even start, and has no screen to say it on. The page tries again first. */
  showFailure(reason: string): void {
    globals.beginAnew?.(reason);
  },

  /** Keeps fingers from scrolling or zooming the page; text inputs still take theirs. */
  holdStill(): void {
    for (const type of ['touchstart', 'touchmove']) {
      globalThis.document?.body.addEventListener(type, cancelOutsideInputs, { passive: false });
    }
  },

  /** Sets the one handler of uncaught errors, those of promises included; without one, takes it away. */
  onError(handler?: (error: PageError) => void): void {
    stopHearingErrors?.();
    stopHearingErrors = undefined;
    if (!handler) return;

    const onThrown = ({ message, filename, lineno, colno, error }: ErrorEvent) =>
      handler({ message, source: filename, line: lineno, column: colno, error: error ?? undefined });
    const onRejected = ({ reason }: PromiseRejectionEvent) => {
      if (!(reason instanceof Error)) return;
      handler({ message: reason.message, source: '', line: 0, column: 0, error: reason });
    };
    addEventListener('error', onThrown);
    addEventListener('unhandledrejection', onRejected);
    stopHearingErrors = () => {
      removeEventListener('error', onThrown);
      removeEventListener('unhandledrejection', onRejected);
    };
  },
};
