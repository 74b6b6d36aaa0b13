/*
 * Adapts the QQ mini-game adapter to WeChat, overriding the start, login, payment, sharing and
 * subscription where operation names or fields differ. Two objects are in play: `core`, the
 * platform's own runtime, serves the branch reports from construction on, while `sdk`, the maker's
 * object, is set in `startSdk` before it is initialised. `BRANCHES` links sharing with reporting,
 * since only sources listed there get a `from` in the shared query or a branch report.
 */
import type { MainEnterDefine } from '@/config/rows/map';
import { BehaviorFrom, BranchStep, PlatformFuncId } from '@/core/const/login';
import { PlatformType } from '@/core/const/platform';
import { LaunchManager } from '@/core/LaunchManager';
import { page } from '@/framework/adapter/platform/page';
import type { WechatApi } from '@/framework/adapter/platform/runtime';
import type { LoginData } from '@/services/login/gate';
import { registerSdk } from '../adapters';
import { MockSdk } from '../MockSdk';
import type { Report } from '../SdkBase';
import { attempt, present } from '../shared/attempt';
import type { Payment } from '../shared/Payment';
import { type SdkSettings, sdkSetting } from '../shared/sdkSetting';
import { type MiniGameSdkObject, SUCCESS } from './api';
import { type MakersIds, QQMiniGameSdk, type ShareEntry } from './QQMiniGameSdk';

/** The setting that holds each share source's branch identifier. */
const BRANCHES = new Map<string | undefined, keyof SdkSettings>([
  [BehaviorFrom.Resource, 'wechatResourceBranchId'],
  [BehaviorFrom.Achievement, 'wechatAchievementBranchId'],
]);

/** The WeChat mini-game: the QQ adapter, but for what differs. */
export class WechatMiniGameSdk extends QQMiniGameSdk {
  /**
   * `declare` only narrows the inherited type. A plain field could be initialised again after
   * `super` returns and wipe the runtime that the parent has stored.
   */
  declare readonly core: WechatApi | undefined;

  constructor() {
    super(page.global('wx'));
    // Runs before `startSdk`, which works because branch reports need `core` alone. Without a
    // runtime the source is undefined and nothing is reported.
    this.reportUserBehavior(this.core?.getLaunchOptionsSync().from, BranchStep.Followed);
  }

  /** Does nothing for a source without a branch. */
  override reportUserBehavior(from: string | undefined, step: BranchStep): void {
    const setting = BRANCHES.get(from);
    if (!setting) return;
    void attempt('branch report', () => {
      const core = present(this.core, 'The WeChat runtime');
      const branchId = sdkSetting(setting);
      if (step === BranchStep.Followed) core.shareAppMessage({ query: `wxgamebranchid=${branchId}` });
      else core.reportUserBehaviorBranchAnalytics({ branchId, eventType: step });
    });
  }

  override isIconVisible(entrance: MainEnterDefine): boolean {
    return Number(entrance.key) !== PlatformFuncId.AddToDesk && super.isIconVisible(entrance);
  }

  protected override createMock(): MockSdk {
    return new MockSdk('--mock-wechat');
  }

  /**
   * The answer here tells success by `errno`, so one that carries only `code` counts as a failed
   * start.
   */
  protected override async startSdk(sdk: MiniGameSdkObject): Promise<boolean> {
    this.sdk = sdk;
    const { errno } = await sdk.init(this.credentials('wechat', { appid: sdkSetting('wechatAppId') }));
    return errno === SUCCESS;
  }

  /**
   * The operation is `sLogin` with a capital L; `slogin` is a separate one whose data is a bare
   * string, not an object.
   */
  protected override async askLogin(): Promise<LoginData | undefined> {
    return (await this.call('sLogin')).data?.data;
  }

  /**
   * Each step waits for the one before, so a rejected call stops the rest. The values go wrapped
   * in objects here, unlike the bare string that the H5 adapter passes to `setUID`.
   */
  protected override async introduce({ uid, session, openid }: MakersIds): Promise<void> {
    await this.call('setUID', { uid });
    await this.call('setSessionKey', { sessionKey: session });
    await this.call('setOpenID', { openID: openid });
  }

  /**
   * The fields written here come after the common record and so override it.
   */
  protected override pay(payment: Payment): unknown {
    return this.call('userpay', {
      ...this.paymentRecord(payment, payment.product.rechargeId),
      bundleid: sdkSetting('wechatBundleId'),
      gameversion: LaunchManager.instance.version,
      quantify: '1.00',
      clientip: '',
    });
  }

  protected override send(...report: Report): unknown {
    if (report[0] !== 'payment') return super.send(...report);
    // `ext` must be JSON text, or this throws. Only the order number and the amount are passed on;
    // other kinds of report go to the parent unchanged.
    const { thirdOrderID, amount } = JSON.parse(report[1].ext);
    return this.call('receiveReport', { orderid: thirdOrderID, amount });
  }

  /**
   * A source without a branch shares with an empty query.
   */
  protected override share({ title, imgUrl }: ShareEntry, from?: BehaviorFrom): unknown {
    return this.call('shareApp', { title, imgUrl, query: BRANCHES.has(from) ? `from=${from}` : '' });
  }

  protected override askToSubscribe(): unknown {
    return this.call('subscribeMessage', { tmplIds: [sdkSetting('wechatTemplateId')] });
  }
}

registerSdk(PlatformType.Wechat, WechatMiniGameSdk);
