import { device } from '@/framework/adapter/platform/device';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The `type` column of the notch table. */
enum DeviceKind {
  Other = 0,
  Android = 1,
  IOS = 2,
}

/** Phones at least this slender are taken to have a notch, though the table doesn't know them. */
const SLENDER_RATIO = 1.9;
const USUAL_INSETS = { top: 50, bottom: 40 };

/** How many design pixels to keep clear above and below; none on a screen without a notch. */
export function notchInsets(): { top: number; bottom: number } | undefined {
  const { width, height } = device.screenSize();
  const kind = deviceKind();
  const known = ServiceCenter.cfgService.coreContainer
    .getAllNotichDefine()
    .map(row => row.cfgData)
    .find(row => row.type === kind && row.width === width && row.height === height);
  if (known) return known;
  const slender = Math.max(height / width, width / height) >= SLENDER_RATIO;
  return slender && device.isMobile() ? USUAL_INSETS : undefined;
}

function deviceKind(): DeviceKind {
  if (device.isAndroid()) return DeviceKind.Android;
  return device.isIOS() ? DeviceKind.IOS : DeviceKind.Other;
}
