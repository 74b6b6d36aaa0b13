/*
 * Picks, by platform name, the fakes for the objects that a platform puts on the page. The caller
 * copies the result onto `globalThis`, so each key returned here becomes the name of a global. All
 * fakes of one call share the given desk, which supplies the account and the channel and records
 * what the game asks of them.
 */
import { PlatformType } from '@/core/const/platform';
import type { PageGlobals } from '@/framework/adapter/platform/page';
import type { SdkSettings } from '@/game/sdk/shared/sdkSetting';
import type { Desk } from './Desk';
import { fakeQQ, fakeWechat } from './miniGame';
import { fakeQuick, fakeShell, fakeTorvik } from './publishers';
import { fakeVekH5, fakeVekSdk } from './vek';

/** Each is its own name, so that whoever finds one in a call or in a log knows which it is. */
export const FAKE_SETTINGS: SdkSettings & { getPayUrl: string } = {
  vekSignKey: '<vekSignKey>',
  vekSecretID: '<vekSecretID>',
  vekSecretKey: '<vekSecretKey>',
  md5Global: '<md5Global>',
  sharePictureHost: '<sharePictureHost>',
  qqTemplateId: '<qqTemplateId>',
  wechatAppId: '<wechatAppId>',
  wechatTemplateId: '<wechatTemplateId>',
  wechatBundleId: '<wechatBundleId>',
  wechatResourceBranchId: '<wechatResourceBranchId>',
  wechatAchievementBranchId: '<wechatAchievementBranchId>',
  vekH5SignKey: '<vekH5SignKey>',
  vekH5AppId: '<vekH5AppId>',
  textCheckUrl: '<textCheckUrl>',
  textCheckKey: '<textCheckKey>',
  quickProductCode: '<quickProductCode>',
  quickProductKey: '<quickProductKey>',
  quickBridgeClass: '<quickBridgeClass>',
  getPayUrl: '<getPayUrl>',
};

/** The globals that a platform would give the game; none for a plain browser. */
export function fakePlatform(platform: string, desk: Desk): Partial<PageGlobals> {
  switch (platform) {
    case PlatformType.QQGame:
      return { qq: fakeQQ(desk), VekSDk: fakeVekSdk(desk, 'qq') };
    case PlatformType.Wechat:
      return { wx: fakeWechat(desk), VekSDk: fakeVekSdk(desk, 'wx') };
    case PlatformType.VekH5:
      return { veksdk: fakeVekH5(desk) };
    case PlatformType.Torvik:
      return fakeTorvik(desk);
    case PlatformType.Quick:
      return { QuickSDK: fakeQuick(desk) };
    // One shell serves all three, since `fakeShell` answers every bridge method and takes both
    // `pay` and `payment`.
    case PlatformType.Apk:
    case PlatformType.TorvikAndroid:
    case PlatformType.QuickApk:
      return { appShell: fakeShell(desk) };
    // An unknown name adds no globals, though platform.dev.ts still sets the fake settings for it.
    default:
      return {};
  }
}
