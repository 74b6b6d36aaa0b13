/*
 * Runs login, payment, sharing, text checks and reports through the maker's SDK, held in `sdk`
 * once `init` has started it. Public methods wrap the work in `attempt` and leave the platform's
 * own part to protected methods that a subclass can replace. `call` is the single way to an SDK
 * operation and throws when it is absent, which the attempt turns into a log line. After login,
 * `loginSuccess` passes the gate's ids on to the SDK.
 */
import type { MainEnterDefine } from '@/config/rows/map';
import { type BehaviorFrom, PlatformFuncId } from '@/core/const/login';
import { PlatformType } from '@/core/const/platform';
import { EnvManager } from '@/core/EnvManager';
import { LaunchManager } from '@/core/LaunchManager';
import { MiniGameFiles } from '@/framework/adapter/minigame/MiniGameFiles';
import { PACKAGED_FILES } from '@/framework/adapter/minigame/packagedFiles';
import { page } from '@/framework/adapter/platform/page';
import { type MiniGameApi, type OpenDataContext, outcomeOf } from '@/framework/adapter/platform/runtime';
import { GameManager } from '@/game/GameManager';
import type { LoginData, LoginParam, ServerListReply } from '@/services/login/gate';
import { registerSdk } from '../adapters';
import { MockSdk } from '../MockSdk';
import { type Product, type Report, SdkBase } from '../SdkBase';
import { attempt, logAnswer, present } from '../shared/attempt';
import { Payment } from '../shared/Payment';
import { ownUser } from '../shared/player';
import { sdkSetting } from '../shared/sdkSetting';
import { type MiniGameSdkObject, SUCCESS, type VekCalls } from './api';

const SHARE_TITLE = 'VIP全免费，伙伴合体小妖也要做大王！';
const SHARE_PICTURES = ['share/qq1.png', 'share/qq2.png'];

export type MakersIds = NonNullable<ServerListReply['VEKData']>;

export interface ShareEntry {
  title: string;
  imgUrl: string;
}

/** For the callbacks that the maker's SDKs insist on. */
export function ignore(): void {}

/** The QQ mini-game, through the maker's SDK. WeChat and the maker's H5 channel build on it. */
export class QQMiniGameSdk extends SdkBase {
  readonly adapter = MiniGameFiles.shared;
  /**
   * Stays undefined when a subclass passes a runtime other than the page's `qq`; tower reports
   * then go nowhere.
   */
  protected readonly openDataContext?: OpenDataContext;
  /**
   * Partial, since the mock and some SDKs lack operations: go through `call`, which checks.
   */
  protected sdk?: Partial<VekCalls>;

  constructor(readonly core: MiniGameApi | undefined = page.global('qq')) {
    super();
    const qq = page.global('qq');
    if (core === qq) this.openDataContext = qq?.getOpenDataContext();
  }

  /** The built-in entries, for a deployment that names none of its own. */
  get shareList(): ShareEntry[] {
    // One trailing slash is cut, so a host set with or without it gives the same picture address.
    const host = sdkSetting('sharePictureHost').replace(/\/$/, '');
    return SHARE_PICTURES.map(picture => ({ imgUrl: `${host}/${picture}`, title: SHARE_TITLE }));
  }

  override async init(): Promise<boolean> {
    // The mock skips the runtime's preparation too, so it works outside a mini-game.
    if (EnvManager.getInstance().mockSdk) {
      this.sdk = this.createMock();
      return true;
    }
    // `init` runs again after a restart: without this, a failed second start would leave the
    // former SDK in use.
    this.sdk = undefined;
    const started = await attempt('SDK start', async () => {
      // The runtime is prepared, subpackage included, before the SDK's global is looked up.
      await this.#prepareRuntime();
      const VekSDk = present(page.global('VekSDk'), 'VekSDk');
      return this.startSdk(new VekSDk());
    });
    // `attempt` gives undefined for a failure, which counts as not started.
    return started ?? false;
  }

  override login(): void {
    // `present` turns an answer without data into a failure, so `data` below is empty after every
    // failed login and the game doesn't start.
    const asked = attempt('login', async () => present(await this.askLogin(), 'The login data'));
    // Outside the attempt: a fault on the road that follows is our own, and must reach the error report.
    void asked.then(data => (data ? GameManager.start(data) : undefined));
  }

  override handlerParam(data: LoginData): LoginParam {
    return { ctype: LaunchManager.instance.device, version: EnvManager.getInstance().version, data };
  }

  override loginSuccess({ VEKData }: ServerListReply): void {
    void attempt('loginSuccess', () => this.introduce(present(VEKData, 'VEKData')));
  }

  override recharge(_uid: string, product: Product, order: string): void {
    void attempt('payment', () => this.pay(new Payment(product, order)));
  }

  override async reportData(...report: Report): Promise<void> {
    await attempt(`report ${report[0]}`, () => this.send(...report));
  }

  override async checkString(content: string): Promise<boolean> {
    const answer = await attempt('text check', () => this.call('qzMsgCheck', { content }));
    // Success may stand in either field. A check that fails to run gives no answer and so refuses
    // the text.
    return answer?.code === SUCCESS || answer?.errno === SUCCESS;
  }

  override async pickName(names: string[]): Promise<string | undefined> {
    // The create-role screen takes names out of its list meanwhile.
    for (const name of [...names]) {
      // Asks for one name at a time and stops at the first accepted, so later names cost no call.
      if (await this.checkString(name)) return name;
    }
    return undefined;
  }

  override shareMsg(from?: BehaviorFrom): void {
    void attempt('share', async () => {
      // The reward is asked for only after the share has settled; a rejected one jumps past it to
      // the log.
      await this.share(this.#drawShareEntry(), from);
      this.shareSuccess();
    });
  }

  override addToDesktop(): void {
    void attempt('shortcut', async () => {
      await this.call('saveAppToDesktop');
      this.doAddToDesktopSuccess();
    });
  }

  override subscribe(): void {
    void attempt('subscription', async () => {
      await this.askToSubscribe();
      this.doSubscribeSuccess();
    });
  }

  override isIconVisible(entrance: MainEnterDefine): boolean {
    // Shows what the base class hides, except the SVIP entrance.
    return Number(entrance.key) !== PlatformFuncId.SVIP;
  }

  /** Throws when there is no SDK, or one without this operation. */
  protected call<Name extends keyof VekCalls>(
    name: Name,
    ...given: Parameters<VekCalls[Name]>
  ): ReturnType<VekCalls[Name]> {
    const operation = present<CallableFunction>(this.sdk?.[name], `The SDK's ${name}`);
    // Keeps the SDK as `this`, which a bare call of the extracted function would lose.
    return Reflect.apply(operation, this.sdk, given);
  }

  protected createMock(): MockSdk {
    return new MockSdk();
  }

  /** What the SDK is started with; `own` are the fields of one platform alone. */
  protected credentials(platform: string, own: object = {}): object {
    const signKey = sdkSetting('vekSignKey');
    const secrets = { secretID: sdkSetting('vekSecretID'), secretKey: sdkSetting('vekSecretKey') };
    // Order matters: `own` can replace the fields before it, such as `sandbox`, but not the
    // secrets after it.
    return { game: 'pobrsq', platform, signKey, sandbox: false, ...own, ...secrets };
  }

  protected async startSdk(sdk: MiniGameSdkObject): Promise<boolean> {
    const { code } = await sdk.init(this.credentials('shouq'));
    // An SDK that refuses to start isn't kept, so later calls fail as if there were none.
    if (code === SUCCESS) this.sdk = sdk;
    return code === SUCCESS;
  }

  protected async askLogin(): Promise<LoginData | undefined> {
    return (await this.call('slogin')).data;
  }

  /** Tells the SDK who the gate found the player to be. */
  protected async introduce({ uid, session, openid }: MakersIds): Promise<void> {
    // The three go one after another, and a rejection stops the rest. The colour sign follows them
    // but isn't awaited, so a refusal there doesn't count against the introduction.
    await this.call('setUID', uid);
    await this.call('setSessionKey', session);
    await this.call('setOpendID', openid);
    void attempt('colour sign', () => this.#askForColourSign());
  }

  protected pay(payment: Payment): unknown {
    return this.call('pay', this.paymentRecord(payment, payment.product.itemId));
  }

  /**
   * `ownId` is the product id on this platform, which a test id overrides. The amount is in
   * hundredths: 6 yuan become 600.
   */
  protected paymentRecord(payment: Payment, ownId: string | number): object {
    const { sid, uid, nick } = ownUser();
    return {
      goodsId: payment.goodsId(ownId),
      amount: payment.hundredths,
      goodsNum: 1,
      goodsName: payment.product.name,
      goodsDesc: payment.product.des,
      payExt: payment.ext,
      zoneId: sid,
      roleId: uid,
      roleName: nick,
    };
  }

  protected send(...[kind, info]: Report): unknown {
    // The tower's floor bypasses the maker's SDK and goes to the open data context, or nowhere if
    // there is none.
    if (kind === 'TowerofBabel') {
      return this.openDataContext?.postMessage({ command: 'setTowerofBabel', floor: info });
    }
    return this.sendRole(kind, info);
  }

  /** The three reports that all the maker's SDKs take; other kinds send nothing. */
  protected sendRole(kind: Report[0], info: object): unknown {
    // A copy, so the caller's record gets no callbacks. `createRole` is sent the plain record, and
    // entering the game is named `initServer` in the SDK.
    const withCallbacks = { ...info, successFunc: ignore, failFunc: ignore };
    if (kind === 'createRole') return this.call('createRole', info);
    if (kind === 'enterGame') return this.call('initServer', withCallbacks);
    return kind === 'levelup' ? this.call('levelUp', withCallbacks) : undefined;
  }

  protected share({ title, imgUrl }: ShareEntry, _from?: BehaviorFrom): unknown {
    return this.call('shareApp', { title, imgUrl });
  }

  protected askToSubscribe(): unknown {
    return this.call('subscribeAppMsg', { tmplIds: [sdkSetting('qqTemplateId')] });
  }

  async #prepareRuntime(): Promise<void> {
    const core = present(this.core, 'The mini-game runtime');
    this.adapter.enable(PACKAGED_FILES);
    const logOutcome = (answer: unknown) => logAnswer('keep screen on:', answer);
    // Not waited for: either outcome is just logged, and the start goes on.
    core.setKeepScreenOn({ keepScreenOn: true, success: logOutcome, fail: logOutcome });
    core.setInnerAudioOption({ mixWithOther: false });
    // A failed load is answered with a restart prompt instead of a rejection, so `init` still goes
    // on to the SDK.
    await outcomeOf(outcome => core.loadSubpackage({ name: 'plugins', ...outcome })).catch(() =>
      GameManager.getInstance().startScrit?.alertRestart('分包加载失败，点击确定重新加载'),
    );
  }

  async #askForColourSign(): Promise<void> {
    const qq = present(page.global('qq'), 'The QQ runtime');
    // A refused permission rejects here, so the sign itself is never asked for.
    await outcomeOf(outcome => qq.authorize({ scope: 'scope.recentColorSign', ...outcome }));
    console.log('colour sign granted');
    logAnswer('colour sign:', await this.call('recentColorSign', {}));
  }

  #drawShareEntry(): ShareEntry {
    const { shareList } = EnvManager.getInstance();
    // An empty list counts as none, which keeps the draw from an empty array. With two entries, a
    // random 0.7 gives floor(1.4), the second.
    const entries = shareList?.length ? shareList : this.shareList;
    return entries[Math.floor(Math.random() * entries.length)];
  }
}

// Takes effect when this module is loaded; before that, `sdkFor` answers with the default adapter.
registerSdk(PlatformType.QQGame, QQMiniGameSdk);
