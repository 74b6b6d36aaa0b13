export const wakeLock = {
  isOffered: (): boolean => globalThis.navigator?.wakeLock !== undefined,

  /** Keeps the screen on for the life of the page. */
  enable(): void {
    request();
    // The browser drops the lock whenever the page is hidden.
    document.addEventListener('visibilitychange', request);
  },
};

function request(): void {
  if (document.visibilityState !== 'visible') return;
  navigator.wakeLock.request('screen').catch(error => console.warn('no wake lock', error));
}
