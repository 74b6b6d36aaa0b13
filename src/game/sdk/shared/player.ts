import { LaunchManager } from '@/core/LaunchManager';
import type { LoginData, LoginParam } from '@/services/login/gate';
import { LoginLogic } from '@/services/login/LoginLogic';
import type { UserInfo } from '@/services/player/UserInfo';

export function ownUser(): UserInfo {
  return LoginLogic.getInstance().userInfo;
}

/** The whole number that the digits of a server id form: 12 for "s12", 0 where there are none. */
export function serverNumber(sid: string): number {
  return Number(sid.replace(/\D/g, ''));
}

/** The login parameters of the publishers' pages and shells. */
export function publisherParam(data: LoginData): LoginParam {
  const { device, version } = LaunchManager.instance;
  return { ctype: device, version, data };
}
