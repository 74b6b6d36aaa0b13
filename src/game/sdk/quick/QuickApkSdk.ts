/*
 * Carries the QuickSDK login, payment and role report over a native bridge instead of a page
 * object. The inherited `recharge` and `reportData` still do the filtering and error handling and
 * then call the `pay` and `sendRole` overridden here. `init` has to open the bridge before any of
 * them, as an unopened one throws.
 */
import { PlatformType } from '@/core/const/platform';
import { GameManager } from '@/game/GameManager';
import { registerSdk } from '../adapters';
import { attempt, logAnswer } from '../shared/attempt';
import { Bridge } from '../shared/Bridge';
import type { Payment } from '../shared/Payment';
import { ownUser, serverNumber } from '../shared/player';
import { sdkSetting } from '../shared/sdkSetting';
import { QuickSdk, type QuickUser } from './QuickSdk';

type ShellAnswer<More = object> = (More & { success?: string }) | null;

/** The Android shell that publishes through QuickSDK. */
export class QuickApkSdk extends QuickSdk {
  readonly #bridge = new Bridge();

  override async init(): Promise<boolean> {
    this.#bridge.open(sdkSetting('quickBridgeClass'));
    return true;
  }

  override login(): void {
    const onAnswer = (answer: ShellAnswer<QuickUser>, text: string) => {
      // Every JSON answer without 'ok', `null` included, opens the login again at once. Text that
      // isn't JSON never gets here, so it ends the login.
      if (answer?.success !== 'ok') return this.login();
      this.loginData = answer;
      void GameManager.start(text);
    };
    void attempt('login', () => this.#bridge.ask('login', undefined, onAnswer));
  }

  protected override pay(payment: Payment): void {
    // A creation time of 0 or none falls back to the present moment, in milliseconds, unlike the
    // seconds that `sendRole` receives.
    const roleCreateTime = String(ownUser().createTime || Date.now());
    // The order number stays empty, so `payment.orderID` is never read and the extension needn't
    // be decodable here.
    this.#bridge.ask<ShellAnswer>('payment', { roleCreateTime, ...this.orderRecord(payment, '') }, answer => {
      if (answer?.success !== 'ok') logAnswer('payment failed:', answer);
    });
  }

  protected override sendRole(createRole: boolean, RoleCreateTime: string): void {
    const { uid, sid, nick, balance, vip, level } = ownUser();
    // The names and text forms differ from the page's record, and so does the level: vip 0 goes
    // out as '1' here, but as 0 there.
    this.#bridge.tell('setGameRoleInfo', {
      ServerID: serverNumber(sid),
      ServerName: sid,
      GameRoleName: nick,
      GameRoleID: uid,
      GameBalance: balance,
      VipLevel: String(vip + 1),
      GameUserLevel: String(level),
      PartyName: '',
      RoleCreateTime,
      PartyId: '0',
      Friendlist: '无',
      createRole,
    });
  }
}

registerSdk(PlatformType.QuickApk, QuickApkSdk);
