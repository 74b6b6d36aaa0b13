/*
 * Links the game to the QuickSDK object of the page. Login stores the user and hands the same data
 * as JSON text to `GameManager.start`; payments later read the stored user, so login comes first.
 * Public methods wrap their work in `attempt`, which logs a failure instead of throwing it, while
 * the protected `pay` and `sendRole` do the sending and can be replaced for another transport.
 */
import { PlatformType } from '@/core/const/platform';
import { page } from '@/framework/adapter/platform/page';
import { GameManager } from '@/game/GameManager';
import type { LoginData, LoginParam } from '@/services/login/gate';
import { registerSdk } from '../adapters';
import { type Product, type Report, SdkBase } from '../SdkBase';
import { attempt, logAnswer, present } from '../shared/attempt';
import { Payment } from '../shared/Payment';
import { ownUser, publisherParam, serverNumber } from '../shared/player';
import { sdkSetting } from '../shared/sdkSetting';

/** Who is logged in at QuickSDK. */
export interface QuickUser {
  uid: string;
  username: string;
}

/**
 * `status` decides which other field exists: check it before reading `data` or `message`.
 */
export type QuickLogin = { status: true; data: QuickUser } | { status: false; message: string };

/**
 * Orders and roles cross over as JSON text, not as objects.
 */
export interface QuickSdkObject {
  init(productCode: string, productKey: string, flag: true, onStarted: () => void): void;
  login(onAnswer: (answer: QuickLogin) => void): void;
  pay(order: string, onAnswer: (answer: unknown) => void): void;
  uploadGameRoleInfo(role: string, onAnswer: (answer: unknown) => void): void;
}

declare module '@/framework/adapter/platform/page' {
  interface PageGlobals {
    QuickSDK: QuickSdkObject;
  }
}

/** Pages that publish through QuickSDK. */
export class QuickSdk extends SdkBase {
  /**
   * Set by a successful login and read by `orderRecord`. While it is undefined, `JSON.stringify`
   * leaves `uid` and `username` out of the order.
   */
  protected loginData?: QuickUser;

  /**
   * Looked up at each use, so a missing object throws inside the calling method, where `attempt`
   * can log it.
   */
  get #sdk(): QuickSdkObject {
    return present(page.global('QuickSDK'), 'QuickSDK');
  }

  override async init(): Promise<boolean> {
    // Settles only when the SDK calls back; a missing SDK object rejects it instead.
    await new Promise<void>(onStarted =>
      this.#sdk.init(sdkSetting('quickProductCode'), sdkSetting('quickProductKey'), true, onStarted),
    );
    return true;
  }

  override login(): void {
    // `attempt` covers the call alone. The answer comes through the callback, whose failures
    // `#onLogin` has to handle itself.
    void attempt('login', () => this.#sdk.login(answer => this.#onLogin(answer)));
  }

  override handlerParam(data: LoginData): LoginParam {
    return publisherParam(data);
  }

  override recharge(_uid: string, product: Product, order: string): void {
    // The payment is built inside the attempt, because its constructor throws on an order that
    // isn't JSON.
    void attempt('payment', () => this.pay(new Payment(product, order)));
  }

  override async reportData(...[kind]: Report): Promise<void> {
    if (kind !== 'createRole' && kind !== 'enterGame' && kind !== 'levelup') return;
    const isCreateRole = kind === 'createRole';
    // Milliseconds become seconds with the fraction kept: 1700000000123 gives '1700000000.123'. A
    // new role is dated now, the other two kinds by the user record.
    const createTime = String((isCreateRole ? Date.now() : ownUser().createTime) / 1000);
    await attempt(`report ${kind}`, () => this.sendRole(isCreateRole, createTime));
  }

  protected pay(payment: Payment): void {
    // Reading `orderID` decodes the extension and throws if that fails, so no payment is then
    // asked for.
    const order = JSON.stringify(this.orderRecord(payment, payment.orderID));
    this.#sdk.pay(order, answer => logAnswer('payment:', answer));
  }

  /**
   * `cpOrderNo` is a parameter because the transports differ in it; the other fields are the same
   * for both.
   */
  protected orderRecord(payment: Payment, cpOrderNo: string): object {
    const { uid, nick, sid, level } = ownUser();
    return {
      productCode: sdkSetting('quickProductCode'),
      uid: this.loginData?.uid,
      username: this.loginData?.username,
      userRoleId: uid,
      userRoleName: nick,
      serverId: sid,
      userServer: sid,
      userLevel: level,
      cpOrderNo,
      amount: payment.yuan,
      subject: payment.product.name,
      desc: payment.product.des,
      callbackUrl: sdkSetting('getPayUrl'),
      extrasParams: payment.ext,
      goodsId: payment.productId,
      count: 1,
      quantifier: '个',
    };
  }

  /** `roleCreateTime` is in seconds. */
  protected sendRole(isCreateRole: boolean, roleCreateTime: string): void {
    const { uid, sid, nick, balance, vip, level } = ownUser();
    // A vip of 0 stays 0, and higher ones move up by one: 3 is sent as 4.
    const record = {
      isCreateRole,
      roleCreateTime,
      uid,
      serverId: serverNumber(sid),
      serverName: sid,
      userRoleName: nick,
      userRoleId: uid,
      userRoleBalance: balance,
      vipLevel: vip ? vip + 1 : 0,
      userRoleLevel: level,
      partyName: '',
    };
    this.#sdk.uploadGameRoleInfo(JSON.stringify(record), answer => logAnswer('role report:', answer));
  }

  #onLogin(answer: QuickLogin): void {
    if (answer.status) {
      this.loginData = answer.data;
      void GameManager.start(JSON.stringify(answer.data));
      return;
    }
    logAnswer('login failed:', answer);
    // Only a cancelled login is opened again; after another failure the player stays logged out
    // until `login` is called anew.
    if (answer.message === 'cancel') this.login();
  }
}

registerSdk(PlatformType.Quick, QuickSdk);
