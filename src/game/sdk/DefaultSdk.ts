import { EnvManager } from '@/core/EnvManager';
import { LaunchManager } from '@/core/LaunchManager';
import { ObjectUtil } from '@/core/util/ObjectUtil';
import { UrlUtil } from '@/core/util/UrlUtil';
import type { LoginData, LoginParam } from '@/services/login/gate';
import { LoginLogic } from '@/services/login/LoginLogic';
import { SdkBase } from './SdkBase';

/** For platforms without an SDK: the player logs in by the account form, and can't pay. */
export class DefaultSdk extends SdkBase {
  /** The parameters of the page's address, with the account and its like set over them. */
  override handlerParam(account: LoginData): LoginParam {
    const { debugID, debugSecret, debugChannel } = EnvManager.getInstance();
    return ObjectUtil.mergeObject<LoginParam, LoginParam>(UrlUtil.getURLSearchParam(), {
      channel: 'quomar',
      openid: account,
      ctype: LaunchManager.instance.device,
      pordaToken: LoginLogic.getInstance().userInfo.pordaToken,
      ...(debugID && { debugID, debugSecret, debugChannel }),
    });
  }

  override shareMsg(): void {
    this.shareSuccess();
  }
}
