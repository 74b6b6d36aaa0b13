import type { PlatformType } from '@/core/const/platform';
import { DefaultSdk } from './DefaultSdk';
import type { SdkBase } from './SdkBase';

const adapters = new Map<string, new () => SdkBase>();

/** Ends the file of an adapter, below src/game/sdk: `registerSdk(PlatformType.Quick, QuickSdk)`. */
export function registerSdk(platform: PlatformType, adapter: new () => SdkBase): void {
  adapters.set(platform, adapter);
}

/** A new adapter for a platform id; the default one where the platform has none of its own. */
export function sdkFor(platform: string): SdkBase {
  const Adapter = adapters.get(platform) ?? DefaultSdk;
  return new Adapter();
}
