import Bowser from 'bowser';

export type UserAgent = Bowser.Parser.Parser;

let parsed: UserAgent | undefined;

/** What the game runs on, as far as the user agent tells. */
export const device = {
  /** The classifier; none where there is no user agent. */
  userAgent(): UserAgent | undefined {
    const text = globalThis.navigator?.userAgent;
    if (!text) return undefined;
    if (parsed?.getUA() !== text) parsed = Bowser.getParser(text);
    return parsed;
  },

  /** In milliseconds. It tells how long ago something was, never what time it is. */
  now: (): number => Date.now(),

  /** Runs when the device may have slept, for a time that `now` doesn't know. */
  onDoubt: (): void => {},

  isIOS(): boolean {
    return device.userAgent()?.getOSName() === 'iOS';
  },

  isAndroid(): boolean {
    return device.userAgent()?.getOSName() === 'Android';
  },

  /** A phone or a tablet. */
  isMobile(): boolean {
    const type = device.userAgent()?.getPlatformType();
    return type === 'mobile' || type === 'tablet';
  },

  /** The whole screen, in whole device pixels. */
  screenSize(): { width: number; height: number } {
    const { width = 0, height = 0 } = globalThis.screen ?? {};
    const ratio = globalThis.devicePixelRatio ?? 1;
    return { width: Math.trunc(width * ratio), height: Math.trunc(height * ratio) };
  },
};
