import { md5 } from 'js-md5';
import { createView, loader, type Node } from '@/engine';
import { device } from '@/framework/adapter/platform/device';
import { page } from '@/framework/adapter/platform/page';
import { runtime } from '@/framework/adapter/platform/runtime';
import { byName } from './byName';
import { MainCityMapID } from './const/adventure/map';
import { entryErrors } from './const/entryErrors';
import { LangType, OsType, PlatformType } from './const/platform';
import { AlertStyle } from './const/views';
import { EnvManager, type Settings } from './EnvManager';
import { GameHttpRequest } from './GameHttpRequest';
import { LoadError } from './LoadError';
import { Tips } from './Tips';

const env = EnvManager.getInstance();

/** Where and how the client runs, and the plain requests and loads of its start. A restart makes a new one. */
export class LaunchManager {
  static readonly MainCityMapID = MainCityMapID;
  static #instance?: LaunchManager;

  static get instance(): LaunchManager {
    LaunchManager.#instance ??= new LaunchManager();
    return LaunchManager.#instance;
  }

  /** The view last created of each url. */
  readonly viewCaches = new Map<string, Node>();
  readonly mobileDetect = device.userAgent();
  launchParams?: Partial<Settings>;

  get version(): string {
    return env.version || '1.0.0.1';
  }

  /** A `PlatformType`, or whatever other id the settings give. */
  get platform(): string {
    if (env.platform) return env.platform;
    if (runtime.isQQ()) return PlatformType.QQGame;
    if (runtime.isWechat()) return PlatformType.Wechat;
    if (page.hasGlobal('QuickSDK')) return PlatformType.Quick;
    if (page.hasGlobal('veksdk')) return PlatformType.VekH5;
    if (page.hasGlobal('TorvikSDKPreloader')) return PlatformType.Torvik;
    return PlatformType.PCBrowser;
  }

  get device(): OsType {
    const pretended = inDevelopment(env.device);
    if (pretended) return pretended;
    if (device.isIOS()) return OsType.IOS;
    return device.isAndroid() ? OsType.Android : OsType.Other;
  }

  get testItemID(): string | undefined {
    return inDevelopment(env.testItemID);
  }

  get testRMB(): number | undefined {
    return inDevelopment(env.testRMB);
  }

  get langFile(): string {
    return env.lang === LangType.LangTW ? 'lang/lang_tw.json' : 'lang/lang_cn.json';
  }

  /** The gate's address, ending in "/"; the page's own origin when nobody names one. */
  get centerUrl(): string {
    return asFolder(env.centerUrl || this.launchParams?.centerUrl || '');
  }

  /** Where resources lie, for the mini-games only. */
  get basePath(): string | undefined {
    if (this.platform !== PlatformType.QQGame && this.platform !== PlatformType.Wechat) return undefined;
    const path = env.basePath || this.launchParams?.basePath;
    return path ? asFolder(path) : undefined;
  }

  /** Whether WeChat's players may pay on iOS. Nobody may before the launch service has answered, whatever "env.json" says. */
  get rechargeable(): boolean {
    return Boolean(this.launchParams && (env.get('rechargeable') ?? this.launchParams.rechargeable));
  }

  /** Asks the launch service for further settings. The start goes on without them when that fails. */
  async launch(): Promise<void> {
    const { platform, version, device } = this;
    try {
      const url = `${asFolder(env.get('launchUrl') ?? '')}client/launch`;
      const reply: Partial<Settings> = JSON.parse(await this.post(url, { platform, version, device }));
      // The settings keep what they hear first, and paying may have been opened or closed by the next restart.
      const { rechargeable, ...settings } = reply;
      env.parseJson(settings);
      this.launchParams = reply;
    } catch (error) {
      console.error('The launch request failed:', error);
    }
  }

  md5(text: string): string {
    return md5.hex(text);
  }

  /** Builds a new view, which a restart destroys unless its user did. Fails with a `LoadError`. */
  async loadView(url: string, onProgress?: (value: number) => void): Promise<Node> {
    const view = await createView(url, onProgress);
    if (!view) throw new LoadError(url);
    this.viewCaches.set(url, view);
    return view;
  }

  /** Fails with a `LoadError`. */
  async load<T>(url: string, options?: { priority?: number; group?: string }): Promise<T> {
    const resource = await loader.load<T>(url, options);
    if (resource === undefined) throw new LoadError(url);
    return resource;
  }

  post(url: string, body: object): Promise<string> {
    return new GameHttpRequest().post(url, body);
  }

  get(url: string): Promise<string> {
    return new GameHttpRequest().get(url);
  }

  /** Tells the player what a gate's error code means, and completes with that text; with empty text for other codes. */
  async handleServerError(code: string | number | undefined, showAlert = false): Promise<string> {
    const text = entryErrors.get(Number(code));
    if (!text) return '';
    Tips.shared.showTips(text);
    const start = byName('GameManager')?.getInstance().startScrit;
    if (showAlert && start) await new Promise(resolve => start.alert(text, AlertStyle.SingleButton, resolve));
    return text;
  }

  clearAll(): void {
    for (const view of this.viewCaches.values()) view.destroy();
    this.viewCaches.clear();
    LaunchManager.#instance = undefined;
  }
}

function inDevelopment<T>(value: T): T | undefined {
  return env.env === 'dev' ? value : undefined;
}

function asFolder(address: string): string {
  return `${address.replace(/\/$/, '')}/`;
}
