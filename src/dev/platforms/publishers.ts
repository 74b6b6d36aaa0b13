/*
 * Builds fakes for two publishers' web SDKs and for the Android shell. Callbacks are answered
 * through `soon`, after the asking call has returned, while a payment reaches `onPaid` at once, so
 * the order is reported as paid before the game hears of success. The desk calls watched methods
 * without `this`, so the fakes take the account and `onPaid` from their closures.
 */
import type { PageGlobals } from '@/framework/adapter/platform/page';
import type { AppShell } from '@/framework/adapter/platform/runtime';
import type { QuickSdkObject } from '@/game/sdk/quick/QuickSdk';
import type { TorvikCallbacks, TorvikSdkObject } from '@/game/sdk/torvik/TorvikSdk';
import { type Desk, soon } from './Desk';

const quickUser = (account: string) => ({ uid: `quick-${account}`, username: account });

/**
 * The submit types are strings, not methods, so the desk passes them through unchanged and notes
 * nothing for them.
 */
export function fakeTorvik(desk: Desk): Pick<PageGlobals, 'TorvikSDKPreloader' | 'TorvikSDK'> {
  const { account, onPaid } = desk.options;
  const succeed = ({ onSuccess }: TorvikCallbacks) => soon(() => onSuccess({}));
  return {
    TorvikSDKPreloader: desk.watch('TorvikSDKPreloader', {
      setGameNotifyListener: ({ onPrepared }: { onPrepared(): void }) => soon(onPrepared),
    }),
    TorvikSDK: desk.watch<TorvikSdkObject>('TorvikSDK', {
      SUBMIT_TYPE_SELECT_SERVER: 'select',
      SUBMIT_TYPE_CREATE_ROLE: 'create',
      SUBMIT_TYPE_ENTER_GAME: 'enter',
      SUBMIT_TYPE_LEVEL_UP: 'rise',
      setLogoutListener() {},
      init: succeed,
      login: ({ onSuccess }) => soon(() => onSuccess({ account })),
      submitRoleInfo: (_role, callbacks) => succeed(callbacks),
      pay(payment, callbacks) {
        onPaid(Reflect.get(payment, 'extension'));
        succeed(callbacks);
      },
    }),
  };
}

export function fakeQuick(desk: Desk): QuickSdkObject {
  const { account, onPaid } = desk.options;
  return desk.watch<QuickSdkObject>('QuickSDK', {
    init: (_code, _key, _flag, onStarted) => soon(onStarted),
    login: onAnswer => soon(() => onAnswer({ status: true, data: quickUser(account) })),
    uploadGameRoleInfo: (_role, onAnswer) => soon(() => onAnswer({ status: true })),
    pay(order, onAnswer) {
      // The order arrives as JSON text; malformed text throws here, before any answer is queued.
      onPaid(JSON.parse(order).extrasParams);
      soon(() => onAnswer({ status: true }));
    },
  });
}

/** An Android shell whose every native class logs in and pays, as either publisher's does. */
export function fakeShell(desk: Desk): AppShell {
  const { account, onPaid } = desk.options;
  const call = (method: string, ...[text = '{}', onAnswer]: [string?, ((text: string) => void)?]) => {
    // The method's name decides which field carries the order's extension: `extension` for `pay`,
    // `extrasParams` for `payment`.
    if (method === 'pay') onPaid(JSON.parse(text).extension);
    if (method === 'payment') onPaid(JSON.parse(text).extrasParams);
    // Spreading `false` adds nothing; for a login as `ann` the answer also holds uid `quick-ann`
    // and username `ann`.
    const answer = { success: 'ok', ...(method === 'login' && quickUser(account)) };
    soon(() => onAnswer?.(JSON.stringify(answer)));
  };
  return desk.watch<AppShell>('appShell', {
    getDeviceInfo: () => 'a fake shell',
    setLoadingProgress() {},
    createClass: () => desk.watch('bridge', { call }),
  });
}
