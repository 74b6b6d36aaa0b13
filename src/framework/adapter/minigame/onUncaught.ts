import type { HostApi } from './HostApi';

/** Calls back for every error that nobody caught, those of promises included. */
export function onUncaught(api: HostApi, run: (error: Error) => void): void {
  api.onError(({ message, stack }) => run(Object.assign(new Error(message), { stack })));
  api.onUnhandledRejection?.(({ reason }) =>
    run(reason instanceof Error ? reason : new Error(String(reason))),
  );
}
