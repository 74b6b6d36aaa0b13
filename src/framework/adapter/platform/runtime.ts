import { page } from './page';

/** A class of the shell's own code. Its methods take one JSON text, and some answer with a text. */
export interface NativeClass {
  call(method: string, argument?: string, onAnswer?: (text: string) => void): void;
}

/** What the Android app shells publish as the page global `appShell`. */
export interface AppShell {
  /** `name` is fully qualified. */
  createClass?(name: string): NativeClass;
  getDeviceInfo?(): string;
  /** Moves the shell's own loading view; at 100 it goes away. */
  setLoadingProgress?(percent: number): void;
}

/** The looping audio object of the mini-game runtimes. */
export interface InnerAudio {
  src: string;
  autoplay: boolean;
  loop: boolean;
  play(): void;
  pause(): void;
  stop(): void;
  destroy(): void;
  onPlay(listener: () => void): void;
  onEnded(listener: () => void): void;
  onError(listener: (error: { errMsg: string; errCode: number }) => void): void;
}

/** How a mini-game runtime answers a call that takes time. */
export interface Outcome<Result = unknown> {
  success?(result: Result): void;
  fail?(error: unknown): void;
}

/** Such a call as a promise: `await outcomeOf(outcome => api.loadSubpackage({ name, ...outcome }))`. */
export function outcomeOf<Result>(call: (outcome: Required<Outcome<Result>>) => void): Promise<Result> {
  return new Promise((success, fail) => call({ success, fail }));
}

/** What the game asks of both mini-game runtimes; what the engine asks of them is in minigame/HostApi.ts. */
export interface MiniGameApi {
  createInnerAudioContext(): InnerAudio;
  loadSubpackage(options: { name: string } & Outcome): void;
  setClipboardData(options: { data: string } & Outcome): void;
  setKeepScreenOn(options: { keepScreenOn: boolean } & Outcome): void;
  setInnerAudioOption(options: { mixWithOther: boolean }): void;
}

export interface OpenDataContext {
  postMessage(message: object): void;
}

export interface QQApi extends MiniGameApi {
  getOpenDataContext(): OpenDataContext;
  authorize(options: { scope: string } & Outcome): void;
}

export interface WechatApi extends MiniGameApi {
  getLaunchOptionsSync(): { from?: string };
  shareAppMessage(options: { query: string }): void;
  reportUserBehaviorBranchAnalytics(report: { branchId: string; eventType: number }): void;
}

declare module './page' {
  interface PageGlobals {
    appShell: AppShell;
    qq: QQApi;
    wx: WechatApi;
  }
}

/** What hosts the game, where that isn't a plain browser. */
export const runtime = {
  shell: (): AppShell | undefined => page.global('appShell'),
  isNativeShell: (): boolean => runtime.shell() !== undefined,
  /** Throws outside a shell. */
  nativeClass(name: string): NativeClass {
    const created = runtime.shell()?.createClass?.(name);
    if (!created) throw new Error('There is no app shell with a native bridge');
    return created;
  },
  isQQ: (): boolean => page.hasGlobal('qq'),
  /** The QQ runtime offers WeChat's API object as well. */
  isWechat: (): boolean => page.hasGlobal('wx') && !runtime.isQQ(),
  isMiniGame: (): boolean => runtime.isQQ() || runtime.isWechat(),
  miniGame: (): MiniGameApi | undefined => page.global('qq') ?? page.global('wx'),
};
