/** The maker's answers tell success by `code` or by `errno`, depending on the platform. */
export interface Answer<Data = unknown> {
  code?: number;
  errno?: number;
  msg?: string;
  data?: Data;
}

export const SUCCESS = 1000;

type Call = (given: object) => unknown;

/** Every operation that we ask of the maker's SDKs. No one of them, nor the mock, has all. */
export interface VekCalls {
  slogin(): Promise<Answer<string>>;
  sLogin(): Promise<Answer<{ data: string }>>;
  login(): Answer<{ data: string }>;
  setUID(uid: string | { uid: string }): unknown;
  setSessionKey(session: string | { sessionKey: string }): unknown;
  setOpendID(openid: string): unknown;
  setOpenID: Call;
  qzMsgCheck(text: { content: string }): Promise<Answer>;
  pay: Call;
  userpay: Call;

  createRole: Call;
  initServer: Call;
  levelUp: Call;
  receiveReport: Call;
  logActive: Call;
  dataReport: Call;
  report: Call;

  shareApp: Call;
  saveAppToDesktop(): unknown;
  subscribeAppMsg: Call;
  subscribeMessage: Call;
  recentColorSign: Call;
  showShare(): unknown;
  showFocus(): unknown;
  desktop(onAdded: () => void): unknown;
  checkCPS(options: { callback(code: number): void }): unknown;
  showSVIP: Call;
}

export interface MiniGameSdkObject extends Partial<VekCalls> {
  init(options: object): Promise<Answer>;
}

export interface H5Callbacks {
  pay(): void;
  showShare(): void;
  showFocus(): void;
  initCallback(result: { channel: string }): void;
}

export interface H5SdkObject extends Partial<VekCalls> {
  init(options: H5Callbacks): void;
}

declare module '@/framework/adapter/platform/page' {
  interface PageGlobals {
    /** Published by the maker's script in the subpackage "plugins". */
    VekSDk: new () => MiniGameSdkObject;
    veksdk: H5SdkObject;
  }
}
