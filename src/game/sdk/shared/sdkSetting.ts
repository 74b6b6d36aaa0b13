import { EnvManager } from '@/core/EnvManager';

/** What the platforms give a deployment. deploy/settings.example.jsonc tells of each; none may reach a log. */
export interface SdkSettings {
  vekSignKey: string;
  vekSecretID: string;
  vekSecretKey: string;
  md5Global: string;
  sharePictureHost: string;
  qqTemplateId: string;
  wechatAppId: string;
  wechatTemplateId: string;
  wechatBundleId: string;
  wechatResourceBranchId: string;
  wechatAchievementBranchId: string;
  vekH5SignKey: string;
  vekH5AppId: string;
  textCheckUrl: string;
  textCheckKey: string;
  quickProductCode: string;
  quickProductKey: string;
  quickBridgeClass: string;
}

declare module '@/core/EnvManager' {
  interface Settings extends SdkSettings {}
}

/** A missing one is empty text, which the platform refuses in its own way; its name is logged to tell why. */
export function sdkSetting(name: keyof SdkSettings | 'getPayUrl'): string {
  const value = EnvManager.getInstance().get(name);
  if (!value) console.warn(`The setting ${name} is missing`);
  return value ?? '';
}
