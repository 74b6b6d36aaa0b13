/*
 * Starts the SDK that the host page publishes as `veksdk` and turns login, payment, sharing and
 * role reports into calls on it. Outside mock mode `init` comes first, because it stores the SDK
 * object and the channel that the SDK names. That channel then decides whether texts are checked
 * and which social entrances show, and it goes along with the login parameters and the data
 * reports. What is not overridden here comes from the QQ adapter. Loading the module registers the
 * class for its platform.
 */
import type { MainEnterDefine } from '@/config/rows/map';
import { PlatformFuncId } from '@/core/const/login';
import { PlatformType } from '@/core/const/platform';
import { EnvManager } from '@/core/EnvManager';
import { LaunchManager } from '@/core/LaunchManager';
import { page } from '@/framework/adapter/platform/page';
import type { LoginData, LoginParam } from '@/services/login/gate';
import { registerSdk } from '../adapters';
import type { Report, RoleReport } from '../SdkBase';
import { attempt, logAnswer, present } from '../shared/attempt';
import type { Payment } from '../shared/Payment';
import { ownUser } from '../shared/player';
import { sdkSetting } from '../shared/sdkSetting';
import { ignore, type MakersIds, QQMiniGameSdk } from './QQMiniGameSdk';

/** The one channel with sharing, following and the SVIP service. */
const SOCIAL_CHANNEL = 'brelan';
/** The one channel that wants players' texts checked. */
const CHECKED_CHANNEL = 'qelm';

/** The maker's H5 channels, whose host page provides the SDK. */
export class VekH5Sdk extends QQMiniGameSdk {
  /** Named by the SDK when it has started. */
  channel?: string;
  /**
   * Within this class only `introduce` turns it on, after `checkCPS` has answered 0; until then
   * `isIconVisible` hides the SVIP entrance.
   */
  SVIPVisible = false;

  /**
   * In mock mode the parent does the whole start and `veksdk` is never looked up. Otherwise this
   * resolves only when the SDK runs `initCallback`, so an SDK that never calls back leaves the
   * start pending.
   */
  override async init(): Promise<boolean> {
    if (EnvManager.getInstance().mockSdk) return super.init();
    const sdk = present(page.global('veksdk'), 'veksdk');
    this.sdk = sdk;
    const identity = {
      game: 'pobrh5',
      platform: 'kestravo',
      signkey: sdkSetting('vekH5SignKey'),
      dappid: sdkSetting('vekH5AppId'),
      sandbox: false,
    };
    const { channel } = await new Promise<{ channel: string }>(initCallback =>
      sdk.init({
        ...identity,
        // Arrow functions keep `this` on the adapter when the SDK calls them later.
        pay: () => this.paySuccess(),
        showShare: () => this.doShareSuccess(),
        showFocus: () => this.doSubscribeSuccess(),
        initCallback,
      }),
    );
    this.channel = channel;
    return true;
  }

  override restart(): void {
    page.reload();
  }

  /**
   * `channel` comes after the spread, so it wins over a field of the same name from the parent.
   */
  override handlerParam(data: LoginData): LoginParam {
    return { ...super.handlerParam(data), channel: this.channel };
  }

  /**
   * Takes the first name out of the caller's own array, so a second call with the same array gives
   * the next one. An empty array gives undefined.
   */
  override async pickName(names: string[]): Promise<string | undefined> {
    return names.shift();
  }

  /**
   * Channels other than the checked one pass every text without a request. There, only a reply of
   * exactly `{}` passes; anything else counts as a refusal.
   */
  override async checkString(text: string): Promise<boolean> {
    if (this.channel !== CHECKED_CHANNEL) return true;
    const launch = LaunchManager.instance;
    const reply = await attempt('text check', () => {
      // The hash covers the raw text, while the query carries it encoded: "a b" is hashed as it
      // stands but sent as `a%20b`.
      const sig = launch.md5(sdkSetting('textCheckKey') + text);
      const query = `toCheck=${encodeURIComponent(text)}&byPinyin=true&app=pobr&sig=${sig}`;
      return launch.get(`${sdkSetting('textCheckUrl')}?${query}`);
    });
    return reply === '{}';
  }

  override shareMsg(): void {
    void attempt('share', () => Promise.all([this.call('showShare'), this.doShareSuccess()]));
  }

  override subscribe(): void {
    void attempt('subscription', () => Promise.all([this.call('showFocus'), this.doSubscribeSuccess()]));
  }

  /**
   * Unlike sharing and following, success is told only when the SDK runs the callback handed to
   * it.
   */
  override addToDesktop(): void {
    void attempt('shortcut', () => this.call('desktop', () => this.doAddToDesktopSuccess()));
  }

  /**
   * `switch` compares strictly, so the key is made a number first; a key like "3" would otherwise
   * match no case.
   */
  override isIconVisible(entrance: MainEnterDefine): boolean {
    switch (Number(entrance.key)) {
      case PlatformFuncId.AddToDesk:
        return false;
      case PlatformFuncId.Share:
      case PlatformFuncId.Subscribe:
        return this.channel === SOCIAL_CHANNEL;
      case PlatformFuncId.SVIP:
        return this.SVIPVisible;
      default:
        return true;
    }
  }

  protected override openSVIP(): void {
    if (this.channel === SOCIAL_CHANNEL)
      void attempt('SVIP', () => this.call('showSVIP', { callback: ignore }));
  }

  /**
   * This SDK's `login` answers at once, not with a promise. The login data sits two levels deep,
   * and a missing level gives undefined.
   */
  protected override async askLogin(): Promise<LoginData | undefined> {
    return this.call('login').data?.data;
  }

  /**
   * The user must be set before anything else is asked. On the social channel this also waits for
   * the `checkCPS` callback, and a code other than 0 leaves the SVIP entrance as it was.
   */
  protected override async introduce({ uid }: MakersIds): Promise<void> {
    await this.call('setUID', uid);
    if (this.channel !== SOCIAL_CHANNEL) return;
    const code = await new Promise<number>(callback => this.call('checkCPS', { callback }));
    if (code === 0) this.SVIPVisible = true;
  }

  /**
   * Success is ignored here because the `pay` callback given to `init` already leads to
   * `paySuccess`. A failure is only logged.
   */
  protected override pay(payment: Payment): unknown {
    const { sid, nick } = ownUser();
    return this.call('pay', {
      amount: payment.hundredths,
      goodsid: payment.goodsId(payment.product.itemId),
      goodsnum: 1,
      serverid: sid,
      rolename: nick,
      payext: payment.ext,
      successCallback: ignore,
      failCallback: (failure: unknown) => logAnswer('payment failed:', failure),
    });
  }

  /** No step waits for the one before, so two reports in a row never mix. */
  protected override send(...[kind, info]: Report): unknown {
    // Each kind fixes the type of `info`, so the role reports can read its fields. A kind without
    // a case sends nothing.
    switch (kind) {
      case 'active':
        return this.call('logActive', { ...info, ...deviceInfo() });
      case 'createRole':
        return Promise.all([this.sendRole(kind, info), this.#dataReport('register', info)]);
      case 'enterGame':
        return Promise.all([
          this.sendRole(kind, info),
          this.#dataReport('login', info),
          this.#unifiedReport('userinfo', info),
        ]);
      case 'levelup':
        return Promise.all([this.sendRole(kind, info), this.#unifiedReport('levelup', info)]);
      default:
        return undefined;
    }
  }

  /**
   * Device fields are added here, so callers pass the bare report; being spread last, they replace
   * fields of the same name.
   */
  protected override sendRole(kind: Report[0], info: object): unknown {
    return super.sendRole(kind, { ...info, ...deviceInfo() });
  }

  /**
   * `system` is joined without separators: model "Nexus 5", OS name "Android" and build "MRA58N"
   * give "Nexus 5AndroidMRA58N".
   */
  #dataReport(reportype: string, { zoneId, roleLevel }: RoleReport): unknown {
    const { deviceModel, deviceType } = deviceInfo();
    return this.call('dataReport', {
      reportype,
      serverid: zoneId,
      level: roleLevel,
      system: deviceModel + deviceType + androidBuild().version,
      ip: '',
      channelid: this.channel,
      successCallback: ignore,
      failCallback: ignore,
    });
  }

  #unifiedReport(action: string, { zoneId, power, roleName, vip, zoneName, roleLevel }: RoleReport): unknown {
    return this.call('report', {
      action,
      serverid: zoneId,
      power,
      rolename: roleName,
      rolevip: vip,
      servername: zoneName,
      level: roleLevel,
    });
  }
}

/** The classifier knows few Android phones, but they name themselves: "; Nexus 5 Build/MRA58N". */
function androidBuild(): { model: string; version: string } {
  const userAgent = LaunchManager.instance.mobileDetect?.getUA() ?? '';
  // The model may hold no semicolon, so in "; Android 6.0; Nexus 5 Build/MRA58N" the match starts
  // at "Nexus 5". The version is the build name "MRA58N", not 6.0. Without a match both stay empty
  // strings.
  const [, model = '', version = ''] = /; ([^;]+) Build\/([\w.]+)/.exec(userAgent) ?? [];
  return { model, version };
}

/**
 * The user agent is searched for a model only where the classifier gives none at all; an empty
 * string from it would be kept.
 */
function deviceInfo() {
  const { version, mobileDetect } = LaunchManager.instance;
  return {
    gameVersion: version,
    deviceModel: mobileDetect?.getPlatform().model ?? androidBuild().model,
    deviceType: mobileDetect?.getOSName() ?? '',
  };
}

registerSdk(PlatformType.VekH5, VekH5Sdk);
