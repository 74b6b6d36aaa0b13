import { GameManager } from './GameManager';

/** The page global through which the Android shells call into the game. Calls before an adapter is chosen are dropped. */
export const JSBCall = {
  sdkInited(data: unknown): void {
    GameManager.getInstance().currentSDK?.onInitCallBack(data);
  },

  onLogoutCallBack(): void {
    GameManager.getInstance().currentSDK?.onLogoutCallBack();
  },
};

declare module '@/framework/adapter/platform/page' {
  interface PageGlobals {
    JSBCall: typeof JSBCall;
  }
}
